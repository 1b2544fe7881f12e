import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { launchSignedIn } from '@/core/testing';
import type { Member, MemberAccount } from '@/foundation/records';
import { useMemberForm } from './useMemberForm';

const accounts: MemberAccount[] = [1, 2].map(id => ({ id, name: `${id}`, provider: 'facebook' }));
const member = { user: { id: 7, name: 'Ada', email: 'ada@fjord.org', role: 'editor' }, accounts } as unknown as Member;

test('a second save gives back no account that a colleague has taken away before the first', async () => {
  const { service, store } = await launchSignedIn();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useMemberForm(1, member), { wrapper });
  act(() => result.current.onOptionToggle('add_accounts'));

  async function save() {
    act(() => void result.current.submit());
    const load = await act(() => service.next());
    await act(() => load.answer({ owner: { id: 1 }, members: [{ ...member, accounts: accounts.slice(1) }] }));
    const edit = await act(() => service.next());
    await act(() => edit.answer({ errors: ['Not now'] }, { status: 422 }));
    const reload = await act(() => service.next());
    await act(() => reload.answer({ owner: { id: 1 }, members: [] }));
    return edit.body as { member: { accounts: object } };
  }
  const first = await save();
  expect(Object.values(first.member.accounts)).toMatchObject([{ id: 2 }]);
  expect(await save()).toEqual(first);
});
