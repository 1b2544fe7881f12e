import { deleteAccount } from '@/core/actions/accounts';
import { editMember, loadMembers } from '@/core/actions/members';
import { putMembersForSocialAccount } from '@/core/actions/socialAccountSettings';
import { exchange, launchSignedIn, pass, switchWorkspace } from '@/core/testing';
import { currentBanner } from '@/foundation/banners';
import { openDialogs } from '@/foundation/dialogs';
import type { Account, Member, Members, Role } from '@/foundation/records';
import { askAndLeaveWorkspace, askAndRemoveMember } from './actions';
import { assignableRoles, findCurrentMember, rightsOver } from './rights';

const member = (id: number, role: Role, pending_invitation = false): Member => ({
  user: { id, role, pending_invitation, email: `${id}@example.com` },
  accounts: [],
});

const ids = { owner: 1, admin: 2, otherAdmin: 3, editor: 4, client: 5, invitedAdmin: 6, outsider: 9 };
type Who = keyof typeof ids;

const record: Members = {
  owner: { id: ids.owner, name: 'Ada', email: 'ada@example.com' },
  members: [
    member(ids.admin, 'admin'),
    member(ids.otherAdmin, 'admin'),
    member(ids.editor, 'editor'),
    member(ids.client, 'client'),
    member(ids.invitedAdmin, 'admin', true),
  ],
};

const signedInAs = (who: Who) => findCurrentMember(record, String(ids[who]));

test.each<[Who, Who, string[]]>([
  ['owner', 'admin', ['canEditAndRemove', 'canCopyEmail']],
  ['owner', 'invitedAdmin', ['canEditAndRemove', 'canResend', 'canCopyEmail']],
  ['admin', 'otherAdmin', ['canCopyEmail']],
  ['admin', 'invitedAdmin', ['canResend', 'canCopyEmail']],
  ['admin', 'editor', ['canEditAndRemove', 'canCopyEmail']],
  ['admin', 'client', ['canEditAndRemove', 'canCopyEmail']],
  ['admin', 'admin', ['canCopyEmail', 'canLeave']],
  ['editor', 'client', []],
  ['editor', 'invitedAdmin', []],
  ['client', 'client', ['canLeave']],
  ['outsider', 'client', []],
])('what the %s may do about the %s', (who, whom, expected) => {
  const { user } = record.members.find(one => one.user.id === ids[whom])!;
  const granted = Object.entries(rightsOver(user, signedInAs(who))).filter(([, isGranted]) => isGranted);
  expect(granted.map(([right]) => right)).toEqual(expected);
});

test.each<Who>(['editor', 'client', 'outsider'])('the %s is offered only the role of a client', who => {
  expect(assignableRoles(signedInAs(who)?.role)).toEqual(['client']);
});

async function launchWithMembers() {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(loadMembers()), record);
  return app;
}

const agree = () => openDialogs.get().at(-1)?.settle(1);

test('the members go with their workspace, and a late answer does not bring them back', async () => {
  const app = await launchWithMembers();
  void app.dispatch(loadMembers());
  const late = await app.service.next();

  await switchWorkspace(app, 2);
  expect(app.state().members).toEqual({});
  await late.answer(record);
  expect(app.state().members.members).toBeUndefined();
});

test.each([
  [{ member_id: String(ids.editor) }, [2, 3, 5, 6]],
  [{ member_id: ids.outsider }, [2, 3, 4, 5, 6]],
  ['', [2, 3, 4, 5, 6]],
])('a removal that is answered with %j leaves %j', async (answer, left) => {
  const app = await launchWithMembers();
  const removal = app.dispatch(askAndRemoveMember(ids.editor));
  agree();
  expect(await exchange(app, removal, answer)).toBe(true);
  expect(app.state().members.members?.members.map(({ user }) => user.id)).toEqual(left);
});

test('nobody is removed when the workspace has changed under the question', async () => {
  const app = await launchWithMembers();
  void app.dispatch(askAndRemoveMember(ids.editor));
  await switchWorkspace(app, 2);
  agree();
  expect(await app.service.untaken()).toEqual([]);
});

test('leaving ends when the profile and the workspaces have been asked for, whatever comes of it', async () => {
  const app = await launchWithMembers();
  const onEnd = jest.fn();
  void app.dispatch(askAndLeaveWorkspace(ids.client)).then(onEnd);
  agree();
  await (await app.service.next()).answer({ member_id: ids.client });

  const reloads = [await app.service.next(), await app.service.next()];
  expect(reloads.map(({ line }) => line)).toEqual(['GET /api/v1/users/me', 'GET /api/v1/workspaces']);
  await reloads[0]?.lose();
  expect(onEnd).not.toHaveBeenCalled();
  await reloads[1]?.answer([]);
  await pass();
  expect(onEnd).toHaveBeenCalledWith(true);
});

test('what was saved is what a form opens with, also before the next load', async () => {
  const app = await launchWithMembers();
  const editor = () => app.state().members.members?.members.find(({ user }) => user.id === ids.editor);
  const [page, group] = [7, 8].map(id => ({ id, name: `account ${id}`, provider: 'facebook' }) as Account);
  const access = { id: page!.id, name: page!.name, provider: page!.provider, approval_needed: false };

  const terms = { email: 'new@example.com', role: 'client' as const, accounts: [access] };
  await exchange(app, app.dispatch(editMember(1, String(ids.editor), terms, ['require_2fa'], ['post_actions'])), '');
  expect(editor()).toMatchObject({
    user: { id: ids.editor, email: terms.email, role: 'client', require_2fa: true, post_actions: false },
    accounts: [access],
  });

  const rights = { ...editor()!.user, approval_needed: true };
  await exchange(app, app.dispatch(putMembersForSocialAccount(1, group!, [rights])), '');
  expect(editor()?.accounts).toMatchObject([access, { id: group!.id, provider: 'facebook', approval_needed: true }]);
  await exchange(app, app.dispatch(putMembersForSocialAccount(1, group!, [])), '');
  expect(editor()?.accounts).toEqual([access]);
  await exchange(app, app.dispatch(deleteAccount(page!)), '');
  expect(editor()?.accounts).toEqual([]);
});

test('leaving without an answer has the list loaded too, so that a workspace that was left does not stay in it', async () => {
  const app = await launchWithMembers();
  void app.dispatch(askAndLeaveWorkspace(ids.client));
  agree();
  await (await app.service.next()).lose();
  expect(await app.service.untaken()).toEqual(['GET /api/v1/users/me', 'GET /api/v1/workspaces']);
});

test('a removal without an answer says that it may have gone through, and looks', async () => {
  const app = await launchWithMembers();
  const removal = app.dispatch(askAndRemoveMember(ids.editor));
  agree();
  await (await app.service.next()).lose();
  expect(await removal).toBe(false);
  expect(currentBanner.get()?.message).toMatch('may have gone through');
  expect(await app.service.untaken()).toEqual(['GET /api/v1/workspaces/1/members']);
});
