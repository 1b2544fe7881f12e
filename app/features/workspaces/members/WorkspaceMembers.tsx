import { useNavigation } from '@react-navigation/native';
import { loadMembers } from '@/core/actions/members';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { isAdminOrOwner } from '@/core/selectors';
import type { Member } from '@/foundation/records';
import { roles } from '@/foundation/tables/roles';
import { AppStrings } from '@/i18n';
import { useOverlay } from '@/kit';
import { PagedList, usePaging, type Paging } from '@/kit/list';
import { AddLink } from '../drawer/AddLink';
import { MemberActionSheet } from './MemberActionSheet';
import { MemberRow } from './MemberRow';

/** The drawer's members tab. It fills its parent. */
export function WorkspaceMembers() {
  const workspaceId = useAppSelector(state => state.auth.workspaceId);
  // The key closes an open sheet when the user leaves the workspace whose member it shows.
  return <MembersList key={workspaceId} />;
}

function MembersList() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const record = useAppSelector(state => state.members.members);
  const isLoading = useAppSelector(state => state.members.getMembersLoading);
  const canInvite = useAppSelector(isAdminOrOwner);
  const sheet = useOverlay<Member>();
  const ownLoad = usePaging({ load: () => dispatch(loadMembers()) });

  // Other screens load the members too: the list waits for them as well, and what they brought outlasts a failure.
  const paging: Paging = {
    ...ownLoad,
    loading: ownLoad.loading ?? (isLoading ? 'first' : null),
    failed: record || isLoading ? null : ownLoad.failed,
  };
  const owner: Member[] = record?.owner ? [{ user: { ...record.owner, role: roles.owner }, accounts: [] }] : [];

  const addLink = (
    <AddLink
      title={AppStrings.MEMBERS_ADD_MEMBER}
      onPress={() => navigation.navigate('AddMemberNavigation', { screen: 'AddMemberScreen' })}
    />
  );

  return (
    <>
      <PagedList
        items={[...owner, ...(record?.members ?? [])]}
        keyOf={({ user }) => user.id}
        paging={paging}
        action={canInvite && paging.loading !== 'first' && addLink}
        renderItem={member => (
          <MemberRow
            user={member.user}
            onSettingsPress={member.user.role === roles.owner ? undefined : () => sheet.open(member)}
          />
        )}
      />
      <MemberActionSheet sheet={sheet} />
    </>
  );
}
