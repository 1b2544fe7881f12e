/*
 * Checks who may reach what: routes without a token, workspaces against each other, and the roles
 * within one workspace. Requests go out through send without a token or through as for a named
 * user, whose optional second argument picks the workspace. Many cases also look at the stored
 * rows afterwards, because a refusing status alone does not show that nothing was changed.
 */
import type { Account, Members, Post, Workspace } from '@/foundation/records';

import { routes } from '.';
import type { Who } from '../seed/users';
import { startJob } from '../state/jobs';
import { first, withService } from '../testing/client';

const { service, user, workspace, send, as } = withService();

test('only the ways in answer without a token', async () => {
  const open = [];
  // The list comes from the route table itself, so a newly added API route is checked without
  // touching this test.
  for (const { name } of routes.filter(route => /\/api\/|\/upload(\/:|$)/.test(route.name))) {
    // Parameters are filled with 1 and no body is sent. A route that checked its input before the
    // token would answer something other than 401 and be reported.
    const { status } = await send(name.replace(/:\w+/g, '1'));
    // The lookahead keeps the fcm_token routes among those that must demand a token, although they
    // lie under auth/mobile like the open sign-in routes.
    if (status !== 401 && !/auth\/mobile\/(?!fcm)|oauth\/|mobile\/releases/.test(name)) open.push(name);
  }
  expect(open).toEqual([]);
});

test("a free tool's job can be followed without a token, a user's job only by that user", async () => {
  const free = await send<{ job_id: string }>('POST /tools/media', { url: 'https://example.com/a', macOS: false });
  expect((await send(`GET job_status/${free.body.job_id}`)).status).toBe(200);

  // The job is started directly in the state, so that it belongs to demo without going through a
  // route.
  const poll = `GET job_status/${startJob(service().db, user('demo'), () => ({})).job_id}`;
  const answers = [await send(poll), await as('admin')(poll), await as('demo')(poll)];
  // Without a token the answer is 401. Another user gets 404, as if the job did not exist, even
  // though admin works in the same workspace.
  expect(answers.map(({ status }) => status)).toEqual([401, 404, 200]);
});

describe('workspaces are kept apart', () => {
  test("a stranger's workspace opens neither by the header nor by the path", async () => {
    expect((await as('demo', 'foreign')('GET accounts')).status).toBe(403);
    expect((await as('demo')(`GET workspaces/${workspace('foreign').id}/members`)).status).toBe(403);
    const choice = { workspace_id: workspace('foreign').id };
    // Here the workspace is named in the body and searched among the user's own, hence 404 and not
    // the 403 given for header and path.
    expect((await as('demo')(`PUT users/${user('demo').id}/default_workspace`, choice)).status).toBe(404);
  });

  test("ids of another workspace are unknown, even when it is the user's too", async () => {
    // The demo user is a member of this workspace too, but the requests below are sent under the
    // default one. Membership alone must not make its ids known there.
    const other = workspace('asAdmin');
    const [post, account, label] = [first(other.posts).id, first(other.accounts).id, first(other.labels).id];
    const [here, ownAccount] = [`workspaces/${workspace().id}`, first(workspace().accounts).id];
    // A snapshot as text, since the rows themselves could be changed in place by the requests.
    const before = JSON.stringify(other.posts);
    // The foreign ids turn up in the path, in the query and inside bodies, also next to an id that
    // does belong to the current workspace.
    const attempts: [string, object?][] = [
      [`GET posts/${post}`],
      [`GET posts?account_ids[]=${account}`],
      [`GET notes/?post_ids[]=${post}`],
      [`POST posts/${post}/publish_now`],
      [`PUT labels/${label}`, { name: 'Mine', color: '#000000' }],
      [`DELETE ${here}/accounts/${account}`],
      [`POST ${here}/accounts/${ownAccount}/copy_settings`, { accounts: [account] }],
      [`POST ${here}/members`, { member: { email: 'a@example.com', role: 'editor', accounts: [{ id: account }] } }],
    ];
    for (const [request, body] of attempts) {
      // The request is put on both sides so that a failure shows which one it was.
      expect([request, (await as('demo')(request, body)).status]).toEqual([request, 404]);
    }
    // Deleting several posts at once does not refuse unknown ids but leaves them out of the
    // answer, so the check is an empty list and not a 404.
    expect((await as('demo')(`DELETE posts?post_ids[]=${post}`)).body).toEqual({ deleted_ids: [] });
    expect(JSON.stringify(other.posts)).toBe(before);
  });

  test('a moved account takes its posts along, and only to a workspace that the user manages', async () => {
    const { id } = first(workspace().accounts);
    // Counted before the move, because afterwards these posts are no longer found in this
    // workspace.
    const count = workspace().posts.filter(post => post.account_id === id).length;
    const moveTo = ({ id: target }: { id: number }) =>
      as('demo')(`PUT workspaces/${target}/move_social_account/${id}`, { account_id: id, workspace_id: target });
    // The refused move comes first, while the account is still in its old workspace. The second
    // one then shows that it was the role that mattered.
    expect((await moveTo(workspace('asEditor'))).status).toBe(403);
    expect((await moveTo(workspace('asAdmin'))).status).toBe(200);
    expect((await as('demo', 'asAdmin')(`GET posts?account_ids[]=${id}&page=0`)).body.total).toBe(count);
    expect(workspace().posts.some(post => post.account_id === id)).toBe(false);
  });
});

describe('roles', () => {
  test('a member sees the given accounts with their posts, and no private ideas of others', async () => {
    const accounts = (await as('client')<Account[]>('GET accounts')).body.map(({ id }) => id);
    const { posts } = (await as('client')<{ posts: Post[] }>('GET posts')).body;
    expect(accounts).toHaveLength(3);
    // Posts without an account are visible as well, which is why undefined belongs to the expected
    // set. Comparing sets also demands that each given account has at least one post in the
    // answer.
    expect(new Set(posts.map(post => post.account_id))).toEqual(new Set([...accounts, undefined]));
    expect(posts.filter(post => post.state === 'draft_private')).toEqual([]);
  });

  test.each<[Who, boolean]>([
    ['demo', true],
    ['admin', true],
    ['editor', false],
    ['client', false],
  ])("%s may invite, change an account and delete the owner's post: %s", async (who, may) => {
    const { id, accounts, posts, owner } = workspace();
    const account = first(accounts).id;
    // The post is the owner's, so for the other roles the answer concerns somebody else's post and
    // not one of their own.
    const post = first(posts, one => one.author === owner && one.account_id === account).id;
    const member = { email: 'a@example.com', role: 'editor', accounts: [] };
    const invited = await as(who)(`POST workspaces/${id}/members`, { member });
    const changed = await as(who)(`PUT accounts/${account}/auto_sync`, { key: 'sync_media', value: true });
    const deleted = await as(who)(`DELETE posts?post_ids[]=${post}`);
    // A forbidden deletion shows as an empty list of deleted ids, unlike the other two requests,
    // which answer 403.
    expect([invited.status, changed.status, deleted.body.deleted_ids]).toEqual(
      may ? [200, 200, [post]] : [403, 403, []],
    );
  });

  test('an invitation opens nothing, and a new role keeps no option of the old one', async () => {
    const members = `workspaces/${workspace().id}/members`;
    await as('demo')(`POST ${members}`, { member: { email: user('stranger').email, role: 'admin', accounts: [] } });
    // Even an invitation as admin gives no access as long as it has not been accepted.
    expect((await as('stranger')('GET accounts')).status).toBe(403);

    const { id, email } = user('admin');
    await as('demo')(`PUT ${members}/${id}`, { member: { email, role: 'editor', accounts: [], require_2fa: true } });
    // Reads the list anew, so the check covers what was stored and not just the answer to the
    // change.
    const listed = (await as('demo')<Members>(`GET ${members}`)).body.members.find(one => one.user.id === id);
    // The request did not mention add_accounts, so its false shows that the admin's option was not
    // carried over, while require_2fa was sent and is kept.
    expect(listed).toMatchObject({ user: { role: 'editor', add_accounts: false, require_2fa: true }, accounts: [] });
  });

  test('only the owner makes, changes or removes an admin', async () => {
    const members = `workspaces/${workspace().id}/members`;
    const { id, email } = user('editor');
    const give = (who: Who, role: string) => as(who)(`PUT ${members}/${id}`, { member: { email, role, accounts: [] } });
    expect((await give('admin', 'admin')).status).toBe(403);
    // The remaining two checks depend on this step: from here on the editor is an admin, whom
    // another admin may neither demote nor remove.
    expect((await give('demo', 'admin')).status).toBe(200);
    expect((await give('admin', 'client')).status).toBe(403);
    expect((await as('admin')(`DELETE ${members}/${id}`)).status).toBe(403);
  });

  test('a changed address moves an open invitation, and is refused for a member who has joined', async () => {
    const members = `workspaces/${workspace().id}/members`;
    const invited = first(workspace().members, one => Boolean(one.pending_invitation));
    const member = { email: 'right@example.com', role: 'editor', accounts: [] };
    // The editor has already joined, so the address belongs to that user and cannot be changed
    // from the member list.
    expect((await as('demo')(`PUT ${members}/${user('editor').id}`, { member })).status).toBe(422);
    await as('demo')(`PUT ${members}/${invited.user.id}`, { member });
    expect(invited.user.email).toBe(member.email);
  });

  test('who has left a workspace still gets the profile and the list under its header', async () => {
    await as('editor')(`DELETE workspaces/${workspace().id}/members/${user('editor').id}`);
    expect((await as('editor')('GET users/me')).body.workspace).toBeNull();
    expect((await as('editor')<Workspace[]>('GET workspaces')).body).toEqual([]);
    // The profile and the list of workspaces still answer, so the app can find out that access is
    // gone. Anything inside the workspace is refused.
    expect((await as('editor')('GET labels')).status).toBe(403);
  });
});

// Settings routes refuse with a single message, the others with a list of errors. Some inputs look
// almost right: 2026-02-31 has the form of a date but names a day that does not exist, account_ids
// lacks the brackets of a list, and %E0 alone is no complete UTF-8 character, so the address
// cannot be decoded.
test.each<[string, unknown, number, object]>([
  ['PUT settings', { is_military: 'true' }, 422, { message: 'Is military must be true or false.' }],
  ['PUT settings', { timezone: 'Mars/Olympus' }, 422, { message: 'Timezone is unknown.' }],
  ['PUT settings', [], 422, { message: 'Body must be a record.' }],
  ['PUT users/update_profile', { name: ' ' }, 422, { errors: ["Name can't be blank."] }],
  ['PUT users/update_profile', { picture: { uri: 'file:///a.png' } }, 422, { errors: ['Picture must be a file.'] }],
  ['POST workspaces', { name: 'New', picture: 'null' }, 422, { errors: ["Industry can't be blank."] }],
  ['GET posts?account_ids=1', undefined, 422, { errors: ['Account ids must be a list.'] }],
  ['GET posts?member_id=undefined', undefined, 422, { errors: ['Member id must be a whole number.'] }],
  ['GET posts?from=2026-02-31&to=2026-03-05', undefined, 422, { errors: ['From must be a date.'] }],
  ['GET posts/%E0', undefined, 400, { errors: ['The address cannot be read.'] }],
  ['GET nothing', undefined, 404, { errors: ['The service knows no GET /api/v1/nothing.'] }],
])('refuses %s %j', async (request, body, status, refusal) => {
  expect(await as('demo')(request, body)).toMatchObject({ status, body: refusal });
});
