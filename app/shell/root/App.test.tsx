import '@/device/testing/wholeApp';
import { render, screen, userEvent } from '@testing-library/react-native';
import { automaticSignIn } from '@/core/actions/session';
import { navigationRef } from '@/kit';
import { App } from './App';
import { store } from './store';

const answers: Record<string, unknown> = {
  '/api/v1/workspaces': [{ id: 1, name: 'Studio' }],
  '/api/v1/users/me': { id: 7, workspace: 1, post_actions: true, settings: {} },
};

// The browser's bundle has its own versions of the navigators, the gestures and the overlay host.
test('the phones’ own modules carry a launch up to the tabs and a modal route', async () => {
  jest.useFakeTimers();
  store.dispatch(automaticSignIn('token', 1));
  globalThis.fetch = (async (address: string) => {
    const body = answers[address.replace(/^.*(?=\/api)/, '')];
    return { status: body ? 200 : 404, headers: new Headers(), text: async () => JSON.stringify(body ?? {}) };
  }) as typeof fetch;

  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  render(<App />);
  await user.press(await screen.findByRole('tab', { name: 'Analytics' }));
  expect(await screen.findByRole('heading', { name: 'Analytics' })).toBeTruthy();

  await user.press(screen.getByRole('button', { name: 'Create post' }));
  expect(await screen.findByRole('heading', { name: 'New Post' })).toBeTruthy();
  expect(navigationRef.getCurrentRoute()?.name).toBe('NewPostScreen');
}, 120_000);
