import { updateSelectedGroup } from '@/core/actions/groups';
import { getUserProfile } from '@/core/actions/profile';
import { failed, isUncertain } from '@/core/request';
import { exchange, launchSignedIn, pass, switchWorkspace, type TestApp } from '@/core/testing';
import { tusService } from '@/core/tusService';
import { currentBanner } from '@/foundation/banners';
import type { AccountGroup, Bulk, Media, Post } from '@/foundation/records';
import {
  editPost,
  explainRefusal,
  generatePostParams,
  getAutoScheduleOptions,
  hasChanges,
  newPostAddLink,
  newPostAddMediaOptions,
  newPostAddTagsForMedia,
  newPostClear,
  newPostClearContent,
  newPostCorrectDetails,
  newPostEditAutoDelete,
  newPostEditMediaOptions,
  newPostSelectAccount,
  newPostSetAutoDelete,
  newPostSetAutoshareOptions,
  newPostSetLabels,
  newPostSetLocations,
  newPostSetMediaCaption,
  newPostSetMediaCover,
  newPostSetMediaRemove,
  newPostSetText,
  newPostUpdateDetail,
  newPostUseMedia,
  prepareEditPost,
  saveEditedPost,
  submitPost,
  syncTikTokInfo,
  togglePostDelay,
  updateDelay,
  validateMedia,
} from '.';
import {
  account,
  after,
  card,
  composed,
  facebook,
  instagram,
  itemAt,
  linkedin,
  page,
  photo,
  playSave,
  savedPost,
  tap,
  texts,
  video,
  x,
  type Step,
} from './testing';

const wait = { duration: 2, unit: 'Hour' };
const berlin = { name: 'Berlin' };
const asSent = (value: unknown): unknown => JSON.parse(JSON.stringify(value));

let app: TestApp;
const post = () => app.state().newPost;

beforeEach(async () => {
  app = await launchSignedIn();
});

test.each<[() => Promise<unknown>, string, unknown?]>([
  [
    () => app.dispatch(getAutoScheduleOptions([{ id: 12 }, { id: 34 }])),
    'GET /api/v1/timeslot_labels?accounts[]=12&accounts[]=34',
  ],
  [() => app.dispatch(validateMedia([4, 5])), 'GET /api/v1/media?ids[]=4&ids[]=5'],
  [() => app.dispatch(syncTikTokInfo('twitter', 7)), 'PUT /api/v1/accounts/twitter/7/sync_info', { silent: true }],
  [() => app.dispatch(syncTikTokInfo('facebook', 7)), 'PUT /api/v1/accounts/tiktok/7/sync_info', { silent: true }],
  [
    () => app.dispatch(editPost({ id: 5, type: 'status', location: berlin, album_id: 3 })),
    'PUT /api/v1/posts/5',
    { post: { id: 5, type: 'status' } },
  ],
  [() => app.dispatch(newPostEditAutoDelete(5, 7)), 'PUT /api/v1/callbacks/5/delete', { id: 7 }],
  [
    () => app.dispatch(newPostEditAutoDelete(5, 7, { delay: wait, hide: true })),
    'PUT /api/v1/callbacks/5/delete',
    { id: 7, delete: { delay: wait, hide: true, account_id: 7 } },
  ],
])('request %# is put together as the service wants it', async (...[send, line, body]) => {
  void send();
  const call = await app.service.next();
  expect([decodeURI(call.line), call.body]).toEqual([line, body]);
});

test("the builder gives each account its own options, and no other's", () => {
  const state = composed(
    tap({ ...facebook, selectedSignature: 9, selectedAlbumId: 8 }, x),
    newPostSetLocations({ 1: berlin }, {}),
    newPostSetAutoshareOptions([{ selectedAccount: x, selectedToShare: [linkedin], text: 'Look', delay: wait }]),
    [togglePostDelay(true), updateDelay(2, 'Hour')],
  );
  const scheduled_at = '2026-03-05T10:30:00+01:00';
  const params = generatePostParams(state, { scheduledAt: scheduled_at });
  expect(asSent({ ...params, id: undefined, networks: undefined })).toEqual({
    accounts: [
      { id: 1, scheduled_at, signature: 9, album_id: 8, location: berlin },
      {
        id: 3,
        scheduled_at,
        share: { account_ids: [4], after: { duration: 0, unit: 'Minute' }, delay: wait, text: 'Look' },
      },
    ],
    delay: wait,
    labels: [],
  });
  expect(generatePostParams(state).id).not.toBe(params.id);
  expect(generatePostParams({ ...state, selectedAccounts: [x] }).delay).toBeUndefined();
  expect(asSent(generatePostParams(state, { accounts: [{ ...linkedin, labelsToSend: [''] }] }).accounts)).toEqual([
    { id: 4, labels: [''] },
  ]);
});

test('a version goes out in the language of its first account, unless one was chosen, and with no other account’s products', () => {
  const [german, french] = ['DE', 'fr'].map((language, id) => account(20 + id, 'mastodon', { language }));
  const product = { account_id: 2, product_id: 5, product_name: 'Mug', catalog_name: 'Shop' };
  const together = composed(tap(german!, french!, instagram), newPostUseMedia([photo(1)]), state =>
    newPostAddTagsForMedia(itemAt(state, 'instagram', 0), 'instagram', [], [product], []),
  );
  const sent = (...steps: Step[]) => {
    const { mastodon, instagram: version } = generatePostParams(after(together, ...steps)).networks;
    return [mastodon?.details?.language, version?.media?.[0]?.product_tags];
  };
  expect(sent()).toEqual(['de', [product]]);
  expect(sent(tap(german!, account(30, 'instagram'), instagram))).toEqual(['fr', []]);
  expect(sent(page('mastodon'), newPostUpdateDetail('language', 'it'))).toEqual(['it', [product]]);
});

describe('a submission', () => {
  const google = account(9, 'google', { add_to_google_photos: true });
  const failure = { account_id: 3, provider: 'twitter', message: 'Too long' };

  beforeEach(() => {
    for (const one of [google, x]) app.dispatch(newPostSelectAccount(one));
    app.dispatch(newPostSetText('Hello'));
    app.dispatch(newPostAddMediaOptions([{ ...google, selectedAlbumId: false }, x]));
    app.dispatch(newPostSetLocations({ 9: berlin, 3: berlin }, {}));
    app.dispatch(newPostSetAutoDelete({ 9: { delay: wait, hide: false }, 3: { delay: wait, hide: true } }));
  });

  async function submit(url: Bulk['url'], jobOf: (id: string) => object, meanwhile?: () => unknown) {
    const params = generatePostParams(post());
    const submitted = app.dispatch(submitPost({ state: 'scheduled', url, posts: [params] }));
    await (await app.service.next()).answer({ posts: [] });
    const call = await app.service.next();
    await call.answer({ job_id: 'job' });
    const poll = await app.service.next();
    await meanwhile?.();
    await poll.answer({ status: 'complete', ...jobOf(params.id) });
    return { line: call.line, ...(await submitted) };
  }

  test("that succeeds leaves an empty post with the accounts' defaults", async () => {
    expect(await submit(undefined, () => ({ payload: { failures: { another: [failure] } } }))).toMatchObject({
      line: 'POST /api/v1/posts/schedule',
      failures: [],
    });
    expect(texts(post())).toEqual({ default: '', google: '', twitter: '' });
    expect(post()).toMatchObject({
      selectedAccounts: [{ selectedAlbumId: true }, x],
      failures: null,
      needToUpdatePostListForState: ['scheduled'],
    });
    expect(post().locations).toEqual({});
  });

  test('to a chosen group leaves its wait for the next post', async () => {
    app.dispatch(updateSelectedGroup({ id: 1, name: 'Both', accounts: [9, 3], delay: wait } as AccountGroup));
    app.dispatch(updateDelay(5, 'Minute'));
    await submit('publish', () => ({}));
    expect(post()).toMatchObject({ hasDelay: true, delay: wait });
  });

  test.each([
    [undefined, (id: string) => ({ payload: { failures: { [id]: [failure] } } }), 'scheduled'],
    ['publish', () => ({ payload: [{ post: {} }, { failure }] }), 'published'],
  ] as const)('that fails for one account keeps the post for that one (%s)', async (url, jobOf, reloaded) => {
    await submit(url, jobOf);
    expect(texts(post())).toEqual({ default: 'Hello', twitter: 'Hello' });
    expect(post()).toMatchObject({
      selectedAccounts: [x],
      failures: [failure],
      needToUpdatePostListForState: [reloaded],
    });
    const { locations, autoDelete = {}, setAside } = post();
    expect([locations, autoDelete, setAside].map(Object.keys)).toEqual([['3'], ['3'], []]);
  });

  test('that is refused changes nothing', async () => {
    const before = post();
    expect((await submit('publish', () => ({ status: 'failed' }))).result?.type).toBe('CREATE_POST_FAIL');
    expect(post()).toEqual({ ...before, createPostLoading: false });
  });

  test('that names disconnected accounts is refused whole, and leaves them out next time, as share targets too', async () => {
    const share = { selectedAccount: google, selectedToShare: [linkedin, instagram], text: 'Look' };
    app.dispatch(newPostSetAutoshareOptions([share, { ...share, selectedAccount: x }]));
    const { result } = await submit('publish', () => ({ status: 'failed', data: { errors: ['Account not found.'] } }));
    if (!failed(result)) throw new Error('The submission went through');
    const reason = await exchange(app, app.dispatch(explainRefusal(result)), [google, instagram]);
    expect(reason).toBe('twitter 3: Account not found.\nlinkedin 4: Account not found.');
    expect(post()).toMatchObject({
      selectedAccounts: [{ id: 9 }],
      customizations: { default: { text: 'Hello' } },
      setAside: { twitter: { text: 'Hello' } },
      autoshare: [{ ...share, selectedToShare: [instagram] }],
    });
  });

  test.each([
    [undefined, 4],
    ['publish', 10],
  ] as const)('whose answer is lost keeps the post for the account that has got none (%s)', async (url, mostLooks) => {
    const made = savedPost({ account_id: 9, text: 'Hello' });
    const older = { ...made, id: 49 };
    const ofAnother = { ...made, id: 51, account_id: 3, user: { id: 8, name: 'Eve', picture: '' } };
    await exchange(app, app.dispatch(getUserProfile()), { id: 7 });
    const submitted = app.dispatch(submitPost({ state: 'scheduled', url, posts: [generatePostParams(post())] }));

    const before = await app.service.next();
    expect(before.line).toMatch(/^GET \/api\/v1\/posts\?from=.*&account_ids\[\]=9&account_ids\[\]=3&member_id=7$/);
    await before.answer({ posts: [older] });
    await (await app.service.next()).lose();
    for (let looks = 0; looks < mostLooks; looks++) {
      await (await app.service.next()).answer({ posts: [older, made, ofAnother] });
      await pass(3000);
    }
    expect((await submitted).failures).toMatchObject([{ account_id: 3, account_name: 'twitter 3' }]);
    expect(post()).toMatchObject({ selectedAccounts: [x], customizations: { default: { text: 'Hello' } } });
  });

  test('in the words of an earlier one, whose answer was lost, is not taken for that one', async () => {
    await exchange(app, app.dispatch(getUserProfile()), { id: 7 });
    const begin = () => [newPostClearContent(), newPostSetText('Goal!')].forEach(action => app.dispatch(action));
    const publish = () =>
      app.dispatch(submitPost({ state: 'scheduled', url: 'publish', posts: [generatePostParams(post())] }));
    begin();
    const first = publish();
    await (await app.service.next()).answer({ posts: [] });
    for (const _call of ['publish', 'look', 'look']) {
      await (await app.service.next()).lose();
      await pass(3000);
    }
    expect(isUncertain((await first).result)).toBe(true);

    begin();
    const posts = [9, 3].map(id => savedPost({ id: 50 + id, account_id: id, text: 'Goal!' }));
    // The user may only be repeating the first post, and is asked to check, once.
    expect(isUncertain((await exchange(app, publish(), { posts })).result)).toBe(true);
    void publish();
    await (await app.service.next()).answer({ posts });
    expect((await app.service.next()).line).toBe('POST /api/v1/posts/schedule/publish');
  });

  test('spares the post that has taken its place', async () => {
    await submit(
      'publish',
      () => ({}),
      () => [newPostClearContent(), newPostSetText('Shared')].forEach(action => app.dispatch(action)),
    );
    expect(texts(post()).default).toBe('Shared');
  });

  test('brings back no account of a workspace that was left', async () => {
    await submit(
      'publish',
      () => ({}),
      () => switchWorkspace(app, 2),
    );
    expect(post().selectedAccounts).toEqual([]);
    expect(texts(post())).toEqual({ default: '' });
  });
});

describe('an edit', () => {
  const saved = savedPost({ account: facebook, account_id: 1, album_id: 8 });

  test.each([
    ['keeps a location', berlin, { 1: berlin }, berlin],
    ['removes a location', berlin, {}, null],
    ['is silent about a location that never was', undefined, {}, undefined],
  ])('%s', async (_name, location, chosen, sent) => {
    app.dispatch(prepareEditPost({ ...saved, location }));
    app.dispatch(newPostSetText('@mention[Jane](1)'));
    app.dispatch(newPostSetLocations(chosen, {}));
    expect(await playSave(app, app.dispatch(saveEditedPost()), { ...saved, location })).toEqual({
      post: { ...saved, text: '@mention[Jane](1)', labels: [], location: sent },
    });
    expect(post().editedSuccessfully).toBe(true);
  });

  test('keeps the mentions and shortcodes of an idea, which has no account', async () => {
    const text = 'Ask @mention[Jane](1) about @shortcode[{{promo}}](promo)';
    const idea = savedPost({ state: 'draft_public', text });
    app.dispatch(prepareEditPost(idea));
    app.dispatch(newPostSetText(`${text}!`));
    expect(await playSave(app, app.dispatch(saveEditedPost()), idea)).toEqual({
      post: { ...idea, text: `${text}!`, labels: [] },
    });
  });

  test('takes back nothing that a colleague has saved since', async () => {
    const lake = photo(4);
    const shown: Post = { ...saved, type: 'photo', media: [lake], title: 'Ferries', details: { reminder: false } };
    app.dispatch(prepareEditPost(shown));
    for (const step of [newPostSetText('Changed'), newPostUpdateDetail('language', 'it')]) app.dispatch(step);
    const latest: Post = {
      ...shown,
      title: 'Ferries and trains',
      media: [{ ...lake, caption: 'A lake' }],
      details: { reminder: true, type: 'story' },
      location: berlin,
      album_id: 9,
    };
    expect(await playSave(app, app.dispatch(saveEditedPost()), latest)).toEqual({
      post: {
        ...latest,
        text: 'Changed',
        labels: [],
        details: { reminder: true, type: 'story', language: 'it' },
      },
    });
  });

  test('stays a long post on X although a colleague has made it short', async () => {
    const long: Post = {
      ...saved,
      account: x,
      account_id: x.id,
      text: 'x'.repeat(400),
      details: { type: 'long_post' },
    };
    app.dispatch(prepareEditPost(long));
    app.dispatch(newPostSetText(`${long.text}!`));
    const latest: Post = { ...long, text: 'Short', details: { type: 'post' } };
    expect(await playSave(app, app.dispatch(saveEditedPost()), latest)).toMatchObject({
      post: { text: `${long.text}!`, details: { type: 'long_post' } },
    });
  });

  test('keeps a chosen cover although the service gives the frames other addresses each time', async () => {
    const film = (signature: string) => {
      const thumbnails = ['1', '2'].map(frame => ({ small: frame + signature, real: frame + signature }));
      return { ...saved, type: 'video', media: [video(4, { thumbnails, default_thumbnail: 0 })] } as const;
    };
    app.dispatch(prepareEditPost({ ...film('a'), media: [...film('a').media] }));
    const item = itemAt(post(), 'facebook', 0);
    const thumbnails = [...(item.thumbnails ?? []), { small: 'own', real: 'own' }];
    app.dispatch(newPostSetMediaCover(item, { ...item, thumbnails, default_thumbnail: 2 }));
    const latest = { ...film('b'), media: [...film('b').media] };
    expect(await playSave(app, app.dispatch(saveEditedPost()), latest)).toMatchObject({
      post: { media: [{ thumbnails: [{}, {}, { small: 'own' }], default_thumbnail: 2 }] },
    });
  });

  test.each([
    ['have replaced the same one', newPostUseMedia([photo(6)], 0), [7, 5], [6, 5]],
    ['have removed one, and together all', newPostSetMediaRemove(photo(4)), [4], [5]],
  ])('has the photos of its user alone when both %s', async (_what, step, theirs, expected) => {
    const shown: Post = { ...saved, type: 'photo', media: [photo(4), photo(5)] };
    app.dispatch(prepareEditPost(shown));
    app.dispatch(step);
    const latest = { ...shown, media: theirs.map(id => photo(id)) };
    expect(await playSave(app, app.dispatch(saveEditedPost()), latest)).toMatchObject({
      post: { media: expected.map(id => ({ id })) },
    });
  });

  test('holds a photo without an id once, and as it was changed last, also after a lost answer', async () => {
    app.dispatch(prepareEditPost(saved));
    app.dispatch(newPostUseMedia([photo(undefined)]));
    const lost = app.dispatch(saveEditedPost());
    await (await app.service.next()).answer(saved);
    await (await app.service.next()).lose();
    await lost;
    app.dispatch(newPostSetMediaCaption(post().customizations.default.media![0] as Media, 'A hut'));
    const latest: Post = { ...saved, type: 'photo', media: [{ ...photo(undefined), id: 6 }] };
    const sent = await playSave(app, app.dispatch(saveEditedPost()), latest);
    expect((sent as { post: Post }).post.media).toEqual([photo(undefined, { caption: 'A hut' })]);
  });

  test('leaves the text and the labels to a colleague if there were none', async () => {
    app.dispatch(prepareEditPost({ ...saved, text: undefined, type: 'photo', media: [photo(4)] }));
    app.dispatch(newPostSetMediaRemove(photo(4)));
    const theirs = { text: 'Ferries', labels: [{ id: 1, name: 'Offers', color: '' }] };
    expect(await playSave(app, app.dispatch(saveEditedPost()), { ...saved, ...theirs })).toMatchObject({
      post: theirs,
    });
  });

  test.each([
    ['other text', x, newPostSetText('Changed')],
    ['other media', facebook, newPostSetMediaRemove(photo(4))],
  ])('is refused once the post has gone out on a network that then takes no %s', async (_what, account, step) => {
    const shown: Post = { ...saved, account, account_id: account.id, type: 'photo', media: [photo(4), photo(5)] };
    app.dispatch(prepareEditPost(shown));
    app.dispatch(step);
    const saving = app.dispatch(saveEditedPost());
    await (await app.service.next()).answer({ ...shown, state: 'published', post_link: 'https://example.com/1' });
    expect([await saving, await app.service.untaken()]).toEqual([undefined, []]);
    expect(currentBanner.get()?.message).toMatch('does not support editing this post');
  });

  test('takes back what it has sent without an answer', async () => {
    app.dispatch(prepareEditPost(saved));
    app.dispatch(newPostSetText('Changed'));
    const lost = app.dispatch(saveEditedPost());
    await (await app.service.next()).answer(saved);
    await (await app.service.next()).lose();
    await lost;
    app.dispatch(newPostSetText(saved.text ?? ''));
    const latest = { ...saved, text: 'Changed' };
    expect(await playSave(app, app.dispatch(saveEditedPost()), latest)).toMatchObject({ post: { text: saved.text } });
  });

  test('removes at the second try what could not be removed at the first', async () => {
    const label = { id: 1, name: 'Offers', color: '' };
    const shown: Post = { ...saved, type: 'photo', media: [photo(4)], labels: [label], location: berlin };
    app.dispatch(prepareEditPost(shown));
    for (const step of [newPostSetText(''), newPostSetMediaRemove(photo(4)), newPostSetLabels([])]) app.dispatch(step);
    app.dispatch(newPostSetLocations({}, {}));
    const lost = app.dispatch(saveEditedPost());
    await (await app.service.next()).answer(shown);
    await (await app.service.next()).lose();
    await lost;
    expect(hasChanges(app.state())).toBe(true);
    const { post: sent } = (await playSave(app, app.dispatch(saveEditedPost()), shown)) as { post: Post };
    expect(sent).toMatchObject({ type: 'status', text: '', labels: [], location: null });
    expect(sent.media).toBeUndefined();
  });

  test('has the type that its media need, whatever a colleague has made of it', async () => {
    app.dispatch(prepareEditPost({ ...saved, type: 'photo', media: [photo(4)] }));
    app.dispatch(newPostUseMedia([photo(5)]));
    const latest: Post = { ...saved, type: 'video', media: [video(6)] };
    expect(await playSave(app, app.dispatch(saveEditedPost()), latest)).toMatchObject({
      post: { type: 'photo', media: [{ id: 4 }, { id: 5 }] },
    });
  });

  test('is not saved once its user has discarded it', async () => {
    app.dispatch(prepareEditPost(saved));
    app.dispatch(newPostSetText('Changed'));
    const saving = app.dispatch(saveEditedPost());
    const load = await app.service.next();
    app.dispatch(newPostClear());
    await load.answer(saved);
    expect([await saving, await app.service.untaken()]).toEqual([undefined, []]);
  });

  test('sends the details that the app had to set', async () => {
    app.dispatch(prepareEditPost(saved));
    app.dispatch(newPostCorrectDetails({ type: 'long_post' }, 'facebook'));
    expect(await playSave(app, app.dispatch(saveEditedPost()), saved)).toMatchObject({
      post: { details: { type: 'long_post' } },
    });
  });

  test('removes also a location that an earlier save has added', async () => {
    app.dispatch(prepareEditPost(saved));
    app.dispatch(newPostSetLocations({ 1: berlin }, {}));
    await playSave(app, app.dispatch(saveEditedPost()), saved);
    app.dispatch(newPostSetLocations({}, {}));
    expect(await playSave(app, app.dispatch(saveEditedPost()), saved)).toMatchObject({ post: { location: null } });
  });

  test('keeps its unsaved text when the album is changed', async () => {
    app.dispatch(prepareEditPost(saved));
    app.dispatch(newPostSetText('Unsaved'));
    await exchange(app, app.dispatch(newPostEditMediaOptions(saved.id, 1, 9)), { ...saved, album_id: 9 });
    expect(post()).toMatchObject({ customizations: { facebook: { text: 'Unsaved', album_id: 9 } } });
    expect(app.state().posts.shouldRefreshPost).toMatchObject({ album_id: 9 });
    // A colleague has chosen another album since.
    app.dispatch(newPostAddMediaOptions([{ ...facebook, selectedAlbumId: 9 }]));
    const latest = { ...saved, album_id: 10 };
    expect(await playSave(app, app.dispatch(saveEditedPost()), latest)).toMatchObject({
      post: { text: 'Unsaved', album_id: 10 },
    });
  });
});

test('a synced account keeps what was chosen for it', async () => {
  app.dispatch(newPostSelectAccount({ ...x, selectedSignature: 9 }));
  await exchange(app, app.dispatch(syncTikTokInfo('twitter', x.id)), { ...x, verified: 'verified' });
  await exchange(app, app.dispatch(syncTikTokInfo('twitter', 99)), account(99, 'twitter'));
  expect(post().selectedAccounts).toEqual([{ ...x, selectedSignature: 9, verified: 'verified' }]);
});

test('of two cards that are asked for, the newer is attached', async () => {
  void app.dispatch(newPostAddLink('old.com'));
  const older = await app.service.next();
  const newer = app.dispatch(newPostAddLink('new.com'));
  await older.answer({ link: card('old') });
  await exchange(app, newer, { link: card('new') });
  expect(post().customizations.default.link).toMatchObject({ title: 'new', original_title: 'new' });
});

test.each([newPostClear(), newPostClearContent()])("$type ends the composer's uploads, and no others", clear => {
  const [own, other] = [new AbortController(), new AbortController()];
  tusService.setUpload(own, 'composer');
  tusService.setUpload(other, 'mediaLibrary');
  app.dispatch(clear);
  expect([own.signal.aborted, other.signal.aborted]).toEqual([true, false]);
});
