import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { getAccounts } from '@/core/actions/accounts';
import { launchSignedIn, pass, type PlayedCall } from '@/core/testing';
import { TimeProvider } from '@/foundation/time';
import { useDashboardLoads } from './useDashboardLoads';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => true,
}));

test.each([
  ['until they have come', async (drafts: PlayedCall | undefined) => drafts?.answer({ posts: [] })],
  ['but only for a while', () => pass(1400)],
])('the home waits for the ideas at its top, %s', async (_how, happen) => {
  const { dispatch, service, store } = await launchSignedIn();
  // They get no answer. That there are accounts is known by a post.
  void dispatch(getAccounts());
  await service.next();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <TimeProvider language="en">{children}</TimeProvider>
    </Provider>
  );
  const { result } = renderHook(useDashboardLoads, { wrapper });
  let drafts: PlayedCall | undefined;
  while ((await service.untaken()).length > 0) {
    const call = await service.next();
    if (call.line.includes('draft_ideas')) drafts = call;
    else await act(() => call.answer(call.line.includes('charts') ? [] : { posts: [{ id: 1 }] }));
  }
  await act(() => pass(100));
  expect(result.current.isLoading).toBe(true);
  await act(async () => {
    await happen(drafts);
  });
  expect(result.current.isLoading).toBe(false);
});
