// The app's own store and requests against the service: the two were written apart, and here they have to agree.
import * as accounts from '@/core/actions/accounts';
import * as ai from '@/core/actions/ai';
import * as labels from '@/core/actions/labels';
import * as members from '@/core/actions/members';
import * as notes from '@/core/actions/notes';
import * as posts from '@/core/actions/posts';
import * as profile from '@/core/actions/profile';
import * as session from '@/core/actions/session';
import * as settings from '@/core/actions/socialAccountSettings';
import * as workspaces from '@/core/actions/workspaces';
import type { Network, PostState, Recurring } from '@/foundation/records';

import { cast, password } from '../seed/users';
import { signedInStore } from '../testing/app';
import { first, withService } from '../testing/client';

/**
 * The getters hand out the service's own records, so a test can compare an object that it took
 * before the requests with what they made of it.
 */
const { service, user, workspace } = withService();

const signedInApp = async () => (await signedInStore(service())).dispatch;

afterEach(() => {
  jest.restoreAllMocks();
  // Looks at the service's own record of requests, so a refusal that an action merely reports in
  // its result still fails the test. A request without a status counts as 0 and therefore as
  // refused.
  const refused = service()
    .requests()
    .filter(({ status = 0 }) => status < 200 || status > 299);
  // Compares texts instead of a count, so a failure shows the status and route of what was
  // refused.
  expect(refused.map(({ route, status }) => `${status} ${route}`)).toEqual([]);
});

test('profile, workspace and members', async () => {
  const dispatch = await signedInApp();
  const [demo, editor, { id }] = [user('demo'), user('editor'), workspace()];
  // The picture comes from the service itself, so the upload needs no other host.
  const picture = { uri: `${service().url}/verified.png` };
  // Feedback with stars and otherwise empty answers has to be accepted.
  const texts = { source: '', best_thing: '', worst_thing: '', killer_feature: '', payment: '', comment: '' };

  await dispatch(profile.updateUserProfile(demo.id, { persona: { role: 'a', source: 'b', goal: 'c' } }));
  await dispatch(profile.updateUserInformation(picture));
  await dispatch(profile.updateProfile({ open_ai_key: '' }));
  await dispatch(profile.updateUserTimezone({ ...demo.settings, timezone: 'Asia/Kolkata' }));
  // The same store goes on afterwards, so a change of password must not end the session.
  await dispatch(profile.changeUserPassword(password, 'another one', 'another one'));
  await dispatch(profile.changeUserEmail('maya@example.com'));
  // Confirming again and cancelling both refer to the change of email just above, so they have to
  // follow it.
  await dispatch(profile.reconfirmEmail());
  await dispatch(profile.cancelEmailChange());
  await dispatch(profile.resetPassword());
  await dispatch(profile.sendFeedback({ stars: 5, ...texts }));
  // The address under /files/ shows that the picture was uploaded and stored, not merely linked.
  expect(demo).toMatchObject({ picture: expect.stringContaining('/files/'), password: 'another one' });

  await dispatch(workspaces.getThingsToDo());
  await dispatch(members.addMember(id, { email: 'a@example.com', role: 'client', accounts: [] }, ['post_actions']));
  // The invited person's id is not known here, so it is found by the email that the invitation
  // used.
  await dispatch(members.resendInvitation(first(service().db.users, one => one.email === 'a@example.com').id));
  await dispatch(members.editMember(id, editor.id, { email: editor.email, role: 'admin', accounts: [] }));
  // Comes after the edit, which needs the editor still to be a member.
  await dispatch(members.removeMember(id, editor.id));
  await dispatch(session.updateWorkspaceId(demo.id, String(workspace('empty').id)));
  await dispatch(workspaces.createWorkspace('Studio', 'Agentur', picture));
  // Has to be the last request, since it deletes the user who is signed in.
  await dispatch(profile.deleteUserProfile('', '', ''));
  // The deletion reaches other users too: admin is left without a current workspace.
  expect(user('admin').workspace).toBeNull();
});

test('the settings of accounts', async () => {
  const dispatch = await signedInApp();
  const { id } = workspace();
  const on = (network: Network) => first(workspace().accounts, ({ provider }) => provider === network);
  const [page, blog, pins] = [on('facebook'), on('wordpress_basic'), on('pinterest')];
  // Sent as the blog's new access and expected back unchanged, so it has the shape that the
  // service shows and not just an id.
  const editor = { id: user('editor').id, email: cast.editor.email, role: 'editor' as const, approval_needed: true };

  await dispatch(settings.syncSocialAccountInfo('facebook', page.id));
  await dispatch(settings.syncSocialAccountPosts('facebook', page.id, '2026-01-01'));
  await dispatch(settings.autoSyncOptions(page.id, { key: 'sync_media', value: true }));
  await dispatch(settings.updateSocialAccountImage({ name: 'Renamed', uri: page.picture }, id, page.id));
  // Runs after sync_media was switched on for the page, so the copy carries true over to the
  // Pinterest account.
  await dispatch(settings.duplicateSocialAccountSettings(id, page.id, [pins.id]));
  // Board 0 stands for no board, so the default is expected to be undefined below.
  await dispatch(settings.putPinterestDefaultBoard(pins.id, 0));
  // Chooses the second admin, which is why the expected marks are false and then true.
  await dispatch(settings.putWordpressDefaultAdmin('wordpress_basic', blog.id, blog.admins?.[1]?.id ?? 0));
  // The account is an Instagram one although the route's path says facebook, so the service has to
  // accept both networks there.
  await dispatch(settings.putFacebookDefaultLocation(on('instagram').id, { id: 7, name: 'Oslo' }));
  await dispatch(settings.putMembersForSocialAccount(id, blog, [editor]));
  expect(await dispatch(settings.getMembersForSocialAccount(id, blog.id))).toMatchObject({
    payload: { data: { members: [editor] } },
  });
  // These are the stored records, so the expectation sees what the requests changed and not what
  // they answered.
  expect([pins, blog, on('instagram')]).toMatchObject([
    { sync_media: true, default_board: undefined },
    { admins: [{ default: false }, { default: true }] },
    { location: { id: 7, name: 'Oslo' } },
  ]);

  // Has to come before the move: the remaining posts travel with the account, and the target
  // workspace is then searched for scheduled ones.
  await dispatch(settings.deleteScheduledPosts(id, page.id));
  await dispatch(settings.moveWorkspace(workspace('empty').id, page.id));
  await dispatch(accounts.deleteAccount(blog));
  expect(workspace('empty').posts.map(({ state }) => state)).not.toContain('scheduled');
  expect(workspace().accounts).not.toContain(blog);
});

test('posts, notes, labels and AI', async () => {
  const dispatch = await signedInApp();
  // Searches anew at each call, so a later step finds a post that is in the wanted state at that
  // moment.
  const postIn = (wanted: PostState) => first(workspace().posts, ({ state }) => state === wanted);
  const [post, label] = [postIn('scheduled'), first(workspace().labels)];
  // The ampersand would split the query string if the app did not escape it.
  const march = { from: '2026-03-01', to: '2026-03-31', query: 'a & b' };

  await dispatch(posts.getPosts({ state: '', postType: 'reel', labelIds: [label.id], accountIds: [], page: 1 }));
  await dispatch(posts.getPostsByDate({ ...march, memberId: user('admin').id }));
  await dispatch(posts.getRecyclePredictionsPostsByDate(march));
  // The post goes back to draft, gets a new date and is scheduled again, so both directions of the
  // change are tried on one post.
  await dispatch(posts.updateDraftState(post.id, 'draft'));
  await dispatch(posts.reschedulePost(post.id, '2026-04-01T10:00:00+02:00'));
  await dispatch(posts.updateDraftState(post.id, 'scheduled'));
  await dispatch(notes.addNote(post.id, 'Looks good'));
  // The note's id is read from the stored post after the note was added, because the service
  // assigns it.
  await dispatch(notes.deleteNote(post.id, first(post.notes).id));
  // Publishing answers with the changed post inside a list, and the state is read from there.
  expect(await dispatch(posts.postNow(post.id))).toMatchObject({
    payload: { payload: [{ post: { state: 'published' } }] },
  });
  await dispatch(posts.destroyPost(post.id));
  // From here on, each step takes a post that is already in the state its action starts from.
  await dispatch(posts.declinePost(postIn('scheduled_pending').id, 'Too long'));
  await dispatch(posts.updateDraftState(postIn('draft_private').id, 'draft_public'));
  await dispatch(posts.updateRecurringSettings(postIn('recurring').id, postIn('recurring').details as Recurring));
  // Picks a published post that has no link yet, so a link found afterwards must come from the
  // change of state.
  const due = first(workspace().posts, ({ state, post_link }) => state === 'published' && !post_link);
  await dispatch(posts.changePostState(due.id, 'published'));
  expect(due.post_link).toBeTruthy();

  await dispatch(labels.getLabelsForType('medium'));
  await dispatch(labels.getLabelsForDate(march.from, march.to));
  await dispatch(labels.editLabel({ ...label, name: 'Renamed' }));
  await dispatch(labels.deleteLabel(label.id, 'medium'));
  // Deleting a label has to take it off the posts as well as out of the workspace's list.
  expect(workspace().posts.flatMap(one => one.labels)).not.toContain(label);

  // An empty prompt here and an empty query below must be accepted; the check after the test would
  // report a refusal.
  await dispatch(ai.generateAIText('', ['facebook'], 'complete'));
  await dispatch(ai.generateAIImages(''));
});
