import { signIn } from '@/core/actions/session';
import { createAppStore } from '@/shell/root/createAppStore';
import { baseUrl } from '@/foundation/config';

import type { Service } from '..';
import { cast, password } from '../seed/users';

/** The app's own store, signed in as the demo user. It spies on `fetch`: restore the mocks after the test. */
export async function signedInStore({ url }: Service) {
  const realFetch = fetch;
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((address, init) => realFetch((address as string).replace(baseUrl, url), init));
  const { store, persistor } = createAppStore();
  await persistor.rehydrated;
  await store.dispatch(signIn({ email: cast.demo.email, password, deviceId: 'phone', userAgent: 'agent' }));
  return store;
}
