import { WORKSPACE_LEFT } from '@/core/actionTypes';
import type { RootState } from '@/core/store/types';
import type { Account, TikTokPrivacy } from '@/foundation/records';
import {
  clearSelectedAccounts,
  hasContent,
  newPostAddPoll,
  newPostAddTagsForMedia,
  newPostClear,
  newPostClearContent,
  newPostEditLink,
  newPostRemoveLink,
  newPostResetLocations,
  newPostSelectAccounts,
  newPostSetAutoDelete,
  newPostSetAutoshareOptions,
  newPostSetCustomizing,
  newPostSetCustomizingProvider,
  newPostSetFailures,
  newPostSetFollowUpComments,
  newPostSetLabels,
  newPostSetLocations,
  newPostSetMediaStart,
  newPostSetMediaUpload,
  newPostSetMediaUploadError,
  newPostSetText,
  newPostUnselectAccounts,
  newPostUpdateDetail,
  newPostUpdateDetailsType,
  newPostUpdateGoogleDetails,
  newPostUpdateInstagramStory,
  newPostUpdateTitle,
  newPostUseMedia,
  locationSetCustomizing,
  prepareEditPost,
  reusePost,
  updateTikTokOptions,
} from '..';
import {
  account,
  after,
  attach,
  card,
  composed,
  facebook,
  instagram,
  inVersions,
  itemAt,
  items,
  kinds,
  linkedin,
  page,
  photo,
  savedPost,
  secondPage,
  tap,
  texts,
  types,
  upload,
  video,
  x,
  type Step,
} from '../testing';

const verifiedX = account(13, 'twitter', { verified: 'verified' });
const threads = account(14, 'threads');
const berlin = { name: 'Berlin' };
const wait = { duration: 1, unit: 'Hour' };

test.each<[string, Step[], string, boolean, string[]]>([
  ['one network', [tap(facebook, secondPage)], 'facebook', false, ['facebook']],
  ['two networks', [tap(x, facebook)], 'default', false, ['twitter', 'facebook']],
  [
    'a page turn without Customize',
    [tap(x, facebook), newPostSetCustomizingProvider('twitter')],
    'default',
    false,
    ['twitter', 'facebook'],
  ],
  [
    'a selection while customizing',
    [tap(x, facebook), page('facebook'), tap(linkedin)],
    'facebook',
    true,
    ['twitter', 'facebook', 'linkedin'],
  ],
  [
    'an unselection while customizing',
    [tap(x, facebook, linkedin), page('facebook'), tap(linkedin)],
    'twitter',
    true,
    ['twitter', 'facebook'],
  ],
  ['one network left', [tap(x, facebook), page('twitter'), tap(x)], 'facebook', false, ['facebook']],
  ['one of two pages left', [tap(facebook, x, secondPage, facebook)], 'default', false, ['twitter', 'facebook']],
  [
    'Customize off',
    [tap(x, facebook), page('facebook'), newPostSetCustomizing(false)],
    'default',
    false,
    ['twitter', 'facebook'],
  ],
  [
    'a partial failure',
    [tap(x, facebook, linkedin), newPostUnselectAccounts([3, 99])],
    'default',
    false,
    ['facebook', 'linkedin'],
  ],
  ['nothing left', [tap(x, facebook), page('facebook'), clearSelectedAccounts()], 'default', false, []],
])('the edited version after %s', (_name, steps, customizingProvider, customizing, selectedProviders) => {
  const state = composed(steps);
  expect(state).toMatchObject({ customizingProvider, customizing, selectedProviders });
  expect(Object.keys(state.customizations).sort()).toEqual(['default', ...selectedProviders].sort());
});

test.each<[Account, number, string]>([
  [verifiedX, 281, 'long_post'],
  [verifiedX, 280, 'post'],
  [account(15, 'twitter'), 281, 'post'],
])('a second X account replaces the first, and decides the kind (%#)', (second, length, kind) => {
  const state = composed(tap(x), newPostSetText('a'.repeat(length)), tap(second));
  expect(state.selectedAccounts).toEqual([second]);
  expect(kinds(state).twitter).toBe(kind);
  expect(state.textWarnings).toEqual(length > 280 && kind === 'post' ? ['twitter'] : []);
});

test('a second account of a network keeps what was written for it while customizing', () => {
  const customized = composed(
    tap(facebook, x),
    page('facebook'),
    [newPostSetText('Mine'), newPostUpdateTitle('Title'), newPostUpdateDetailsType('story', 'facebook')],
    page('twitter'),
    newPostSetText('Last'),
  );
  const kept = { title: 'Title', details: { type: 'story' } };
  expect(after(customized, tap(secondPage)).customizations.facebook).toMatchObject({ ...kept, text: 'Mine' });
  expect(after(customized, newPostSetCustomizing(false), tap(secondPage)).customizations.facebook).toMatchObject({
    ...kept,
    text: 'Last',
  });
});

test('a further account gets the shortcodes, and those of the same network the mentions too', () => {
  const code = '@shortcode[{{code}}](code)';
  const state = composed(tap(facebook), newPostSetText(`Hi @mention[Jane](1), use ${code}`), tap(secondPage, x));
  expect(texts(state)).toEqual({
    default: 'Hi Jane, use {{code}}',
    facebook: `Hi @mention[Jane](1), use ${code}`,
    twitter: `Hi Jane, use ${code}`,
  });
});

test('what was chosen for an account waits for it, and no other takes it over, but for a privacy that it offers', () => {
  const offering = (...privacy_level_options: TikTokPrivacy[]) => ({
    creator_info: { privacy_level_options, comment_disabled: false, duet_disabled: false, stitch_disabled: false },
  });
  const [first, second] = [account(8, 'tiktok'), account(9, 'tiktok', offering('SELF_ONLY'))];
  const third = account(10, 'tiktok', offering('PUBLIC_TO_EVERYONE'));
  const chosen = { privacy: 'SELF_ONLY', comment: false };
  const state = composed(
    tap(first),
    [updateTikTokOptions('SELF_ONLY', 'privacy'), updateTikTokOptions(false, 'comment')],
    updateTikTokOptions(true, 'auto_add_music'),
  );
  for (const leave of [[], tap(first), clearSelectedAccounts()]) {
    const next = after(state, leave, tap(second));
    expect(next.customizations.tiktok?.details).toEqual({ privacy: 'SELF_ONLY', comment: true, auto_add_music: true });
    const last = after(next, tap(third));
    expect(last.customizations.tiktok?.details).toEqual({ comment: true, auto_add_music: true });
    const back = after(last, updateTikTokOptions('PUBLIC_TO_EVERYONE', 'privacy'), tap(first));
    expect(back.customizations.tiktok?.details).toMatchObject(chosen);
  }
});

test('a sponsor comes back with its page, also beside another one', () => {
  const sponsor = { id: '1', name: 'Gear', boost: true };
  const left = composed(tap(facebook), newPostUpdateDetail('sponsor', sponsor), clearSelectedAccounts());
  const second = after(left, tap(secondPage));
  expect(second.customizations.facebook?.details?.sponsor).toBeUndefined();
  expect(after(second, tap(facebook)).customizations.facebook?.details?.sponsor).toEqual(sponsor);
});

test('a poll reaches the networks that have polls, with a duration that they offer', () => {
  const poll = { options: ['a', 'b'], duration: '14' };
  const state = composed(tap(linkedin), newPostAddPoll({ default: poll, linkedin: poll }, false), tap(x, threads));
  expect(types(state)).toEqual({ default: 'poll', linkedin: 'poll', twitter: 'poll', threads: 'status' });
  expect(inVersions(state, ({ duration }) => duration)).toMatchObject({ linkedin: '14', twitter: '1' });
});

test('a video makes a reel of a new version, but never of a story', () => {
  const reel = composed(newPostUseMedia([video(1)]), tap(instagram));
  expect(kinds(reel)).toEqual({ default: 'reel', instagram: 'reel' });
  expect(
    kinds(after(reel, newPostUpdateDetailsType('story', 'instagram'), tap(account(9, 'instagram')))).instagram,
  ).toBe('story');
});

test("tags never pass from one network's version to another's", () => {
  const tagged =
    (provider: 'instagram' | 'twitter', username: string): Step =>
    state =>
      newPostAddTagsForMedia(itemAt(state, provider, 0), provider, [{ username }], [], []);
  const state = composed(
    tap(instagram, x),
    newPostUseMedia([photo(1)]),
    tagged('instagram', 'ida'),
    tagged('twitter', 'xaver'),
    tap(account(9, 'instagram'), facebook),
  );
  expect(inVersions(state, ({ media }) => media?.[0]?.user_tags)).toMatchObject({
    instagram: [{ username: 'ida' }],
    twitter: [{ username: 'xaver' }],
    facebook: [],
  });
});

describe('a network selected for a link post', () => {
  const titles = (state: ReturnType<typeof composed>) => inVersions(state, ({ link }) => link?.title);

  test('gets the card as far as it can show it', () => {
    const edited = composed(attach(card('shop')), state =>
      newPostEditLink('default', { ...card('shop'), ...state.customizations.default.link, title: 'Edited' }),
    );
    const state = after(edited, tap(linkedin, x, instagram));
    expect(types(state)).toEqual({ default: 'link', linkedin: 'link', twitter: 'link', instagram: 'photo' });
    expect(titles(state)).toMatchObject({ linkedin: 'Edited', twitter: 'shop' });
    expect(items(state).instagram).toBe('external-0');
    expect(types(composed(attach(card('bare', { images: undefined })), tap(instagram))).instagram).toBe('status');
  });

  test('leaves the carousel to Facebook', () => {
    const state = composed(tap(facebook), attach(card('one')), attach(card('two')), tap(x, secondPage));
    expect(types(state)).toEqual({ default: 'link', facebook: 'carousel', twitter: 'link' });
    expect(titles(state)).toEqual({ default: 'one', facebook: undefined, twitter: 'one' });
    expect(inVersions(state, ({ sublinks }) => sublinks?.length)).toEqual({
      default: 2,
      facebook: 2,
      twitter: undefined,
    });
  });

  test('brings back no card that was removed while customizing', () => {
    const state = composed(tap(facebook, x), attach(card('shop')), page('twitter'), newPostRemoveLink(), tap(linkedin));
    expect(types(state)).toMatchObject({ twitter: 'status', linkedin: 'link' });
    expect(types(after(state, tap(linkedin, facebook))).twitter).toBe('status');
  });
});

describe('a network that comes back while customizing', () => {
  const customized = composed(
    [tap(facebook, x), page('facebook'), newPostSetText('Long'), newPostUpdateDetailsType('story', 'facebook')],
    [page('twitter'), newPostSetText('Short')],
  );
  const leaveWorkspace = { type: WORKSPACE_LEFT, payload: { entered: 2, left: 1 } };

  test.each<[string, Step[]]>([
    ['a tap', [tap(facebook, facebook)]],
    ['taps on all', [tap(facebook, x, x, facebook)]],
    [
      'an edit of the one that is left',
      [tap(facebook), newPostSetText('Brief'), newPostSetText('Short'), tap(facebook)],
    ],
    ['another network in its place', [tap(facebook, linkedin, facebook, linkedin)]],
    ['"Clear All"', [clearSelectedAccounts(), newPostSelectAccounts([facebook, x])]],
    ['the loss of its page', [newPostUnselectAccounts([facebook.id]), tap(secondPage)]],
    ['another workspace', [leaveWorkspace, tap(secondPage, x)]],
  ])('has its own version after %s, and Customize is on', (_name, steps) => {
    const state = after(customized, steps);
    expect(state).toMatchObject({ customizing: true, setAside: {} });
    expect(texts(state)).toMatchObject({ facebook: 'Long', twitter: 'Short' });
    expect(kinds(state).facebook).toBe('story');
  });

  test('shows its page when it comes alone, and with others the first one', () => {
    expect(after(customized, tap(facebook, facebook)).customizingProvider).toBe('facebook');
    const cleared = after(customized, clearSelectedAccounts());
    expect(after(cleared, newPostSelectAccounts([x, facebook])).customizingProvider).toBe('twitter');
  });

  test('takes over what was written for all meanwhile', () => {
    const cleared = after(customized, clearSelectedAccounts(), newPostUseMedia([photo(1)]), tap(x, facebook));
    expect([texts(cleared).facebook, items(cleared).facebook]).toEqual(['Long', '1']);

    const forAll = [newPostSetCustomizing(false), newPostSetText('All')];
    const rewritten = after(customized, tap(linkedin, facebook), forAll, newPostSetCustomizing(true), tap(facebook));
    expect(texts(rewritten)).toEqual({ default: 'All', twitter: 'All', linkedin: 'All', facebook: 'All' });
  });

  test('gets the next text once its own has gone out, whether it comes back before that is written or after', () => {
    const sponsor = newPostUpdateDetail('sponsor', { id: '1', name: 'Gear', boost: true });
    const served = after(customized, page('facebook'), sponsor, newPostUnselectAccounts([facebook.id], true));
    const write = newPostSetText('Next');
    for (const next of [after(served, write, tap(facebook)), after(served, tap(facebook), write)]) {
      expect(texts(next)).toEqual({ default: 'Next', twitter: 'Next', facebook: 'Next' });
      expect(next.customizations.facebook?.details?.sponsor).toBeUndefined();
    }
  });

  test('gets the common version once Customize was switched off', () => {
    const state = after(customized, tap(linkedin, facebook), newPostSetCustomizing(false), tap(facebook));
    expect(state.customizing).toBe(false);
    expect(texts(state).facebook).toBe('Short');
  });

  test('is still published by hand after "Clear All"', () => {
    const byHand = after(customized, page('facebook'), newPostUpdateInstagramStory(true));
    const back = after(byHand, clearSelectedAccounts(), tap(x, facebook));
    expect(back.customizations.facebook?.details).toEqual({ type: 'story', reminder: true });
  });

  test('has its files, also those that have been uploaded meanwhile, and none that failed', () => {
    const [done, failed] = [upload('done', 'facebook'), upload('failed', 'facebook')];
    const uploading = after(
      customized,
      page('facebook'),
      newPostSetMediaStart(done, null),
      newPostSetMediaStart(failed, null),
    );
    expect(items(after(uploading, tap(facebook, facebook))).facebook).toBe('done failed');
    const answers = [newPostSetMediaUpload(photo(1), { ...done, uploaded: true }), newPostSetMediaUploadError(failed)];
    expect(items(after(uploading, tap(facebook), answers, tap(facebook))).facebook).toBe('1');
  });
});

test('without Customize, a network that comes back knows no mention that was written for another meanwhile', () => {
  const state = composed(tap(facebook, x, facebook), newPostSetText('Hi @mention[Jane](1)'), tap(facebook));
  expect(texts(state)).toEqual({ default: 'Hi Jane', facebook: 'Hi Jane', twitter: 'Hi @mention[Jane](1)' });
});

test('without Customize, a network that comes back has its own fields again, and the common text', () => {
  const google = account(20, 'google');
  const offer = [newPostUpdateGoogleDetails('title', 'Sale'), newPostUpdateGoogleDetails('coupon', 'SAVE', true)];
  const alone = composed(tap(google), newPostSetText('Old'), offer);
  for (const meanwhile of [[], tap(x), [tap(x), newPostUseMedia([photo(1)])]]) {
    const back = after(alone, tap(google), meanwhile, newPostSetText('New'), tap(google));
    expect(back.customizations.google).toMatchObject({ title: 'Sale', details: { coupon: 'SAVE' }, text: 'New' });
    expect(items(back).google).toBe(items(back).default);
    expect(hasContent({ newPost: after(back, tap(google), newPostSetText('')) } as RootState)).toBe(
      items(back).default !== '',
    );
  }
});

test('without Customize, a network that comes back has its title again, in the first post and in the next', () => {
  const pinterest = account(21, 'pinterest');
  for (const earlier of [[], newPostClearContent()]) {
    const back = composed(tap(pinterest), earlier, newPostUpdateTitle('Spring'), tap(pinterest, pinterest));
    expect(back.customizations.pinterest?.title).toBe('Spring');
  }
});

test('another post has nothing of the versions that were set aside', () => {
  const left = composed(tap(facebook, x), page('facebook'), newPostSetText('Long'), tap(facebook));
  for (const next of [newPostClearContent(), newPostClear(), reusePost(savedPost())]) {
    const state = after(left, next, clearSelectedAccounts(), tap(facebook, x));
    expect([state.customizing, texts(state).facebook]).toEqual([false, state.customizations.default.text]);
  }
});

test("the last post's kinds stay for its accounts, but not for those that are selected instead", () => {
  const [studio, otherStudio] = [account(7, 'google'), account(8, 'google')];
  const story = newPostUpdateDetailsType('story', 'instagram');
  const photoOfStudio = [newPostUpdateDetailsType('photo', 'google'), newPostUpdateGoogleDetails('title', 'LOGO')];
  const next = composed(tap(instagram, studio), story, photoOfStudio, newPostClearContent(), newPostSetText('Next'));
  expect(kinds(next)).toMatchObject({ instagram: 'story', google: 'photo' });

  const others: Step = [clearSelectedAccounts(), tap(account(9, 'instagram'), otherStudio)];
  for (const customizing of [false, true]) {
    const { instagram: post, google: update } = after(next, newPostSetCustomizing(customizing), others).customizations;
    expect([post?.details, update?.details, update?.title]).toEqual([
      { type: 'post', reminder: false },
      undefined,
      undefined,
    ]);
  }
  expect(kinds(after(next, story, photoOfStudio, others))).toMatchObject({ instagram: 'story', google: 'photo' });
});

test('what a network has refused is shown no longer than its account or its post', () => {
  const refused = composed(tap(x), newPostSetFailures([{ account_id: 3, provider: 'twitter', message: 'Too long' }]));
  for (const step of [newPostClearContent(), newPostClear(), reusePost(savedPost()), clearSelectedAccounts()]) {
    expect(after(refused, step).failures).toBeNull();
  }
});

describe('the options of an account', () => {
  const withOptions = composed(
    tap(facebook, instagram),
    newPostSetText('Hello'),
    newPostSetLocations({ 1: berlin, 2: berlin }, { facebook: berlin }),
    newPostSetAutoDelete({ 1: { delay: wait, hide: false }, 2: { delay: wait, hide: true } }),
    newPostSetAutoshareOptions([{ selectedAccount: facebook, selectedToShare: [x], text: '' }]),
    newPostSetFailures([{ account_id: 1, provider: 'facebook', message: 'No' }]),
    newPostSetLabels([{ id: 1, name: 'Offers', color: '#000000' }]),
  );

  test('go when it is unselected, but its comments wait for it', () => {
    const comments = { 1: [{ text: 'PS', delay: wait, language: 'en' }] };
    const state = after(withOptions, newPostSetFollowUpComments(comments), tap(facebook));
    expect(state.followUpComments).toEqual(comments);
    expect(state).toMatchObject({ autoshare: null, failures: [] });
    expect([Object.keys(state.locations), Object.keys(state.autoDelete ?? {})]).toEqual([['2'], ['2']]);
  });

  test("include its group's place, which lasts as long as an account holds it", () => {
    expect(after(withOptions, tap(facebook)).groupedLocations).toEqual({ facebook: berlin });
    expect(after(withOptions, tap(facebook, instagram)).groupedLocations).toEqual({});
    expect(after(withOptions, newPostResetLocations([1, 2])).groupedLocations).toEqual({});
    const moved = newPostSetLocations({ 1: { name: 'Oslo' } }, { facebook: berlin });
    expect(after(withOptions, moved, tap(secondPage)).locations).toEqual({ 1: { name: 'Oslo' } });

    const group = account(20, 'facebook', { type: 'fb_group' });
    expect(Object.keys(after(withOptions, tap(secondPage, group, threads)).locations)).toEqual(['1', '2', '6']);
    expect(Object.keys(after(withOptions, locationSetCustomizing(), tap(secondPage)).locations)).toEqual(['1', '2']);
  });

  test('begin with an empty auto-share entry, and a story on Instagram has none', () => {
    const state = after(withOptions, tap(account(9, 'instagram'), x));
    expect(state.autoshare?.map(({ selectedAccount }) => selectedAccount.id)).toEqual([1, 9, 3]);
    expect(after(state, newPostUpdateDetailsType('story', 'instagram')).autoshare).toHaveLength(2);
    expect(after(state, clearSelectedAccounts(), tap(facebook, x)).autoshare).toEqual(state.autoshare);
  });

  test('stay behind with the workspace, unless a saved post is being edited', () => {
    const leave = { type: WORKSPACE_LEFT, payload: { entered: 2, left: 1 } };
    const state = after(withOptions, leave);
    expect(state).toMatchObject({ selectedAccounts: [], selectedProviders: [], labels: [], autoshare: null });
    expect([state.locations, state.groupedLocations, state.autoDelete]).toEqual([{}, {}, {}]);
    expect(texts(state)).toEqual({ default: 'Hello' });
    const story = after(withOptions, tap(facebook), newPostUpdateDetailsType('story', 'instagram'), leave);
    expect(kinds(after(story, tap(instagram))).instagram).toBe('post');

    const edit = composed(prepareEditPost(savedPost({ account: x })));
    expect(after(edit, leave)).toEqual({ ...edit, workspaceId: 1 });
  });
});
