import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { getAccounts } from '@/core/actions/accounts';
import { getMembers } from '@/core/actions/members';
import { launchSignedIn, pass, type PlayedCall } from '@/core/testing';
import { TimeProvider } from '@/foundation/time';
import { useDashboardLoads } from './useDashboardLoads';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => true,
}));

test('what is late for the sections below the posts holds up none above, and those below only for a while', async () => {
  const { dispatch, service, store } = await launchSignedIn();
  // Neither is answered. That there are accounts is known by a post.
  for (const load of [getAccounts(), getMembers('1')]) {
    void dispatch(load);
    await service.next();
  }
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
  expect(result.current).toMatchObject({ isLoading: true, isWhole: false });

  await act(async () => drafts?.answer({ posts: [] }));
  expect(result.current).toMatchObject({ isLoading: false, isWhole: false });
  await act(() => pass(1400));
  expect(result.current.isWhole).toBe(true);
});
