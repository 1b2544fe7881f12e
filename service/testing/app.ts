import { signIn } from '@/core/actions/session';
import { createAppStore } from '@/shell/root/createAppStore';
import { baseUrl } from '@/foundation/config';

import type { Service } from '..';
import { cast, password } from '../seed/users';

/** Sends the app's call to the service at `url`, and puts `baseUrl` back into the `location` of its answer. */
async function call(realFetch: typeof fetch, url: string, address: string, init?: RequestInit) {
  const response = await realFetch(address.replace(baseUrl, url), init);
  const location = response.headers.get('location');
  if (!location) return response;
  const headers = new Headers(response.headers);
  headers.set('location', location.replace(url, baseUrl));
  return new Response(response.body, { status: response.status, headers });
}

/** The app's own store, signed in as the demo user. It spies on `fetch`: restore the mocks after the test. */
export async function signedInStore({ url }: Service) {
  const realFetch = fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementation((address, init) => call(realFetch, url, address as string, init));
  const { store, persistor } = createAppStore();
  await persistor.rehydrated;
  await store.dispatch(signIn({ email: cast.demo.email, password, deviceId: 'phone', userAgent: 'agent' }));
  return store;
}
