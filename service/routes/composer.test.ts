import { getAccounts } from '@/core/actions/accounts';
import {
  generatePostParams,
  getSelectedAccountsSelector,
  newPostAddLink,
  newPostSelectAccount,
  newPostSetText,
  prepareEditPost,
  reusePost,
  saveEditedPost,
  submitPost,
} from '@/features/composer-state';
import type { Network, Post, PostLink } from '@/foundation/records';

import type { Who } from '../seed/users';
import { showPost } from '../state/show';
import { signedInStore } from '../testing/app';
import { first, now, withService } from '../testing/client';

const { service, workspace, as } = withService();

const idOf = (provider: Network) => first(workspace().accounts, account => account.provider === provider).id;
const page = () => first(workspace().accounts);
const tomorrow = '2026-03-12T10:30:00+01:00';
const wait = { duration: 2, unit: 'hour' };
const status = (text = 'Hello') => ({ type: 'status', text });
const networks = { default: status(), facebook: status(), instagram: status(), twitter: status() };

beforeEach(() => {
  workspace().posts = [];
});
afterEach(() => jest.restoreAllMocks());

async function submit(method: string, params: object, who: Who = 'demo') {
  const bulk = { state: method === 'publish' ? 'scheduled' : method, posts: [{ id: 'post_1', networks, ...params }] };
  const { status: code, body } = await as(who)<{ job_id?: string }>(
    `POST posts/schedule${method === 'publish' ? '/publish' : ''}`,
    { bulk },
  );
  const job = body.job_id ? await as(who)<{ payload: unknown }>(`GET job_status/${body.job_id}`) : undefined;
  return { code, payload: job?.body.payload, posts: (await as(who)<{ posts: Post[] }>('GET posts')).body.posts };
}

const recurring = {
  repeat: 'weekly',
  repeat_rate: 1,
  days_of_week: [0],
  start_date: tomorrow,
  end_date: '2026-06-01T00:00:00Z',
};
const recycling = { gap: '2', gap_freq: 'Week' };

test.each<[string, Who, object, string | undefined, Partial<Post>]>([
  ['publish', 'demo', {}, undefined, { state: 'published', post_link: expect.any(String) }],
  ['publish', 'editor', {}, undefined, { state: 'scheduled_pending', approval_needed_by: ['admin'] }],
  ['scheduled', 'demo', {}, tomorrow, { state: 'scheduled', scheduled_at: '2026-03-12T09:30:00.000Z' }],
  ['scheduled', 'editor', {}, tomorrow, { state: 'scheduled_pending' }],
  ['draft', 'editor', {}, undefined, { state: 'draft' }],
  ['recurring', 'demo', { recurring }, undefined, { state: 'recurring', details: { repeat: 'weekly' } }],
  ['scheduled', 'demo', { recycling }, undefined, { state: 'recycling', details: { gap: 2 } }],
  ['scheduled', 'editor', { recycling }, undefined, { state: 'recycling_pending' }],
  ['draft_private', 'demo', { accounts: undefined }, undefined, { state: 'draft_private', text: 'Hello' }],
])('%s, sent by %s with %j', async (method, who, params, scheduled_at, expected) => {
  const { posts } = await submit(method, { accounts: [{ id: idOf('facebook'), scheduled_at }], ...params }, who);
  expect(posts).toMatchObject([expected]);
});

test('each account gets its version and its options, one after the other', async () => {
  const medium = {
    id: 'external-0',
    type: 'photo',
    path: 'a.png',
    caption: 'A lake',
    user_tags: [{ username: 'ida', x: 0.5 }],
  };
  const details = { type: 'post', reminder: true, sponsor: { id: 4, name: 'Shop', own: 'field' } };
  const options = {
    location: { id: 1, name: 'Berlin', own: 'field' },
    album_id: page().albums?.[1]?.id,
    signature: page().signature,
    watermark: page().watermark,
    share: { account_ids: [idOf('linkedin')], after: wait, delay: wait, text: 'Look' },
    delete: { delay: wait, hide: true },
    comments: [{ text: 'PS', media: [], delay: wait, language: 'en' }],
  };
  const known = first(workspace().labels);
  const { posts } = await submit('scheduled', {
    networks: {
      default: status(),
      facebook: {
        id: 1,
        state: 'failed',
        type: 'photo',
        text: '',
        media: [{ ...medium, uploadInfo: {} }],
        link: { url: 'old' },
        details: { ...details, gap: 1 },
      },
      twitter: { type: 'poll', text: '@mention[@jane](jane)?', options: ['a', 'b'], duration: '3' },
    },
    accounts: [
      { id: idOf('facebook'), scheduled_at: tomorrow, ...options },
      { id: idOf('twitter'), scheduled_at: tomorrow },
    ],
    labels: [known, { name: 'New', color: '#112233' }, { id: 1, name: 'Deleted', color: '#112233' }],
    delay: wait,
  });

  const shared = {
    id: expect.any(Number),
    user: expect.anything(),
    state: 'scheduled',
    labels: [known, workspace().labels.at(-1)],
  };
  expect(posts).toEqual([
    {
      ...shared,
      account_id: idOf('twitter'),
      account_type: 'twitter',
      scheduled_at: '2026-03-12T11:30:00.000Z',
      type: 'poll',
      text: '@mention[@jane](jane)?',
      options: ['a', 'b'],
      duration: '3',
      details: {},
    },
    {
      ...shared,
      account_id: idOf('facebook'),
      account_type: 'fb_page',
      scheduled_at: '2026-03-12T09:30:00.000Z',
      type: 'photo',
      text: '',
      media: [medium],
      details,
      ...options,
    },
  ]);
  expect(workspace().labels.at(-1)?.name).toBe('New');
});

test.each<[string, number, Who, () => object]>([
  ['a client without the right', 403, 'client', () => ({})],
  ['a time that has passed', 422, 'demo', () => ({ scheduled_at: '2026-03-10T10:30:00+01:00' })],
  ['no time', 422, 'demo', () => ({ scheduled_at: undefined })],
  ["another workspace's account", 404, 'demo', () => ({ id: first(workspace('asAdmin').accounts).id })],
  ['an account without a version', 422, 'demo', () => ({ id: idOf('linkedin') })],
  ['an unknown unit', 422, 'demo', () => ({ delete: { delay: { duration: 1, unit: 'new_post.hour' }, hide: false } })],
  ['a duration that is no number', 422, 'demo', () => ({ delete: { delay: { ...wait, duration: '' }, hide: false } })],
  ["another account's signature", 404, 'demo', () => ({ id: idOf('twitter'), signature: page().signature })],
  ["another account's watermark", 404, 'demo', () => ({ id: idOf('twitter'), watermark: page().watermark })],
  ["another account's album", 404, 'demo', () => ({ id: idOf('twitter'), album_id: page().album_id })],
  [
    'a foreign target',
    404,
    'demo',
    () => ({ share: { account_ids: [first(workspace('asAdmin').accounts).id], after: wait, delay: wait } }),
  ],
])('nothing is created for %s', async (_name, code, who, odd) => {
  const sound = { id: idOf('facebook'), scheduled_at: tomorrow };
  expect(await submit('scheduled', { accounts: [sound, { ...sound, ...odd() }] }, who)).toMatchObject({
    code,
    posts: [],
  });
});

describe('automatic scheduling', () => {
  const auto = async (labels: string[], more?: object, id = idOf('facebook')) => {
    const { payload } = await submit('scheduled', { auto: true, accounts: [{ id, labels }], ...more });
    return JSON.stringify(payload).match(/"message":"(.*?)"/)?.[1] ?? workspace().posts.at(-1)?.scheduled_at;
  };
  const summer = ['Summer campaign', ''];
  const within = (start_date: string | null, end_date: string | null) => ({ range: { start_date, end_date } });

  // It is Wednesday, 10:00 in Berlin.
  test.each<[string, string[], object, string]>([
    ['the next slot without a label', [''], {}, '2026-03-11T11:30:00.000Z'],
    ['the next slot of a label', summer, {}, '2026-03-11T11:00:00.000Z'],
    [
      'a start that is a slot, in summer time',
      [''],
      within('2026-03-30T09:00:00+02:00', null),
      '2026-03-30T07:00:00.000Z',
    ],
    ['an end that is a slot', [''], within(null, '2026-03-11T12:30:00+01:00'), '2026-03-11T11:30:00.000Z'],
    [
      'no slot of the label in the window',
      summer,
      within('2026-03-11T12:10:00+01:00', tomorrow),
      '2026-03-11T11:30:00.000Z',
    ],
    [
      'no slot in the window',
      [''],
      within(null, '2026-03-11T11:00:00+01:00'),
      'There is no free timeslot for this post.',
    ],
  ])('%s', async (_name, labels, more, expected) => {
    expect(await auto(labels, more)).toBe(expected);
  });

  test('posts queue up, and one at the top moves them on', async () => {
    await auto(['']);
    await auto(['']);
    await auto([''], { share_next: true });
    expect(workspace().posts.map(({ scheduled_at }) => scheduled_at)).toEqual([
      '2026-03-11T17:00:00.000Z',
      '2026-03-12T08:00:00.000Z',
      '2026-03-11T11:30:00.000Z',
    ]);
  });

  test('the labels are those of the schedule, and an account without one fails', async () => {
    const query = (['facebook', 'instagram', 'twitter'] as const).map(network => `accounts[]=${idOf(network)}`);
    expect((await as('demo')(`GET timeslot_labels?${query.join('&')}`)).body).toEqual([
      { account_id: idOf('facebook'), labels: ['', 'Summer campaign', 'Evergreen'] },
      { account_id: idOf('instagram'), labels: [''] },
    ]);
    expect(await auto([''], {}, idOf('twitter'))).toBe('This account has no posting schedule.');
  });
});

test('a post without a place gets the default location of its account', async () => {
  page().location = { name: 'Oslo' };
  const { posts } = await submit('draft', { accounts: [{ id: page().id }] });
  expect(posts).toMatchObject([{ location: { name: 'Oslo' } }]);
});

test('the options that a story cannot have are ignored', async () => {
  const options = {
    location: { id: 'bergen', name: 'Bergen' },
    delete: { delay: wait, hide: false },
    comments: [{ text: 'More', delay: wait, media: [], language: 'en' }],
  };
  const { posts } = await submit('draft', {
    networks: { ...networks, facebook: { ...status(), details: { type: 'story' } } },
    accounts: [{ id: page().id, ...options }],
  });
  expect(posts).toHaveLength(1);
  for (const option of Object.keys(options)) expect(posts[0]).not.toHaveProperty(option);
});

test('a locked account fails alone, but may have a draft', async () => {
  const { id, name } = first(workspace().accounts, ({ locked }) => locked === true);
  const accounts = [id, idOf('facebook')].map(one => ({ id: one, scheduled_at: tomorrow }));
  const { payload, posts } = await submit('scheduled', { accounts });
  expect(payload).toMatchObject({
    failures: { post_1: [{ account_id: id, account_name: name, provider: 'instagram' }] },
  });
  expect(posts).toHaveLength(1);
  expect((await submit('draft', { accounts })).posts).toHaveLength(3);
});

test('an edit replaces the content, and leaves what it does not name', async () => {
  const kept = { location: { name: 'Berlin' }, delete: { delay: wait, hide: true } };
  const link = { ...status(), type: 'link', link: { url: 'https://example.com' } };
  const post = first(
    (
      await submit('recurring', {
        recurring,
        networks: { twitter: link },
        accounts: [{ id: idOf('twitter'), ...kept }],
      })
    ).posts,
  );
  const edit = (body: object) => as('demo')<Post>(`PUT posts/${post.id}`, body);

  const { body } = await edit({ post: { ...status('New'), state: 'draft', delete: { delay: wait, hide: false } } });
  expect(body).toEqual({ ...post, ...status('New'), link: undefined });
  expect((await edit({ post: { ...status(), location: null } })).body.location).toBeUndefined();
  expect((await edit(status('Unwrapped'))).body.text).toBe('Unwrapped');
  expect((await edit({ post: status('a'.repeat(281)) })).status).toBe(422);
  expect((await edit({ post: { type: 'photo', media: [{ uploadInfo: {} }] } })).status).toBe(422);
  expect((await as('demo')(`PUT callbacks/${post.id}/delete`, { id: post.account_id })).body.delete).toBeUndefined();
});

test('every seeded post can be saved as it is, and a declined one then waits for approval again', async () => {
  service().reset(now);
  const visible = workspace().posts.filter(({ state }) => state !== 'draft_private');
  const sorts = new Map(visible.map(post => [`${post.state} ${post.type}`, showPost(post)]));
  for (const post of sorts.values()) {
    const { body } = await as('demo')<Post>(`PUT posts/${post.id}`, { post });
    expect(body).toMatchObject(
      JSON.parse(JSON.stringify({ ...post, state: post.state.replace('declined', 'pending') })),
    );
  }
});

test.each<[string, Partial<PostLink>]>([
  [
    'example.com/journal/nordic-summer.html',
    {
      url: 'https://example.com/journal/nordic-summer.html',
      title: 'Nordic summer',
      images: Array(3).fill(expect.any(String)),
    },
  ],
  ['http://www.example.com/plain', { provider_display: 'example.com', images: [] }],
  ['https://example.com/missing', { type: 'error' }],
  ['javascript://example.com', { type: 'error' }],
  ['', { type: 'error' }],
])('the card of "%s"', async (url, link) => {
  expect((await as('demo')('POST posts/links', { url })).body.link).toMatchObject({ original_url: url, ...link });
});

test("with the app's own state: fail, mend, send again, edit, reuse", async () => {
  const { dispatch, getState } = await signedInStore(service());
  await dispatch(getAccounts());
  const select = (provider: Network) =>
    dispatch(newPostSelectAccount(first(getSelectedAccountsSelector(getState()), one => one.provider === provider)));
  const publish = () =>
    dispatch(submitPost({ state: 'scheduled', url: 'publish', posts: [generatePostParams(getState().newPost)] }));
  const saved = () => workspace().posts.map(({ account_id, type, text }) => [account_id, type, text?.slice(0, 6)]);

  (['facebook', 'bluesky', 'instagram'] as const).forEach(select);
  dispatch(newPostSetText('a'.repeat(301)));
  await dispatch(newPostAddLink('example.com'));
  expect((await publish()).failures).toMatchObject([
    { provider: 'bluesky', message: 'The text is longer than 300 characters.' },
  ]);

  dispatch(newPostSetText('Mended'));
  expect((await publish()).failures).toEqual([]);

  dispatch(prepareEditPost(showPost(first(workspace().posts)), workspace().accounts));
  dispatch(newPostSetText('Edited'));
  await dispatch(saveEditedPost());

  dispatch(reusePost(showPost(first(workspace().posts))));
  select('linkedin');
  await publish();

  expect(saved()).toEqual([
    [idOf('facebook'), 'link', 'Edited'],
    [idOf('instagram'), 'photo', 'aaaaaa'],
    [idOf('bluesky'), 'link', 'Mended'],
    [idOf('linkedin'), 'link', 'Edited'],
  ]);
});
