import type { Provider } from '@/foundation/records';
import {
  newPostAddPoll,
  newPostAddTagsForMedia,
  newPostChangeMediaOrder,
  newPostSetCustomizing,
  newPostSetMediaCaption,
  newPostSetMediaCover,
  newPostSetMediaProgress,
  newPostSetMediaRemove,
  newPostSetMediaStart,
  newPostSetMediaUpload,
  newPostSetMediaUploadError,
  newPostSetText,
  newPostUpdateDetail,
  newPostUpdateDetailsType,
  newPostUseMedia,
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
  tap,
  texts,
  types,
  upload,
  video,
  x,
  type Step,
} from '../testing';

const common = newPostSetCustomizing(false);
const add = (...ids: number[]) => newPostUseMedia(ids.map(id => photo(id)));
const remove =
  (provider: Provider, position: number): Step =>
  state =>
    newPostSetMediaRemove(itemAt(state, provider, position));
const start = (name: string, provider?: Provider) => newPostSetMediaStart(upload(name, provider));
const report = (name: string, provider?: Provider) =>
  newPostSetMediaProgress(40, upload(name, provider, { progress: 40 }));
const answer = (name: string, response: Parameters<typeof newPostSetMediaUpload>[0], provider?: Provider) =>
  newPostSetMediaUpload(response, upload(name, provider, { progress: 100, uploaded: true }));

describe('uploads', () => {
  test.each<[string, Step[], Record<string, string>]>([
    ['begin in all versions', [start('a')], { default: 'a', facebook: 'a', twitter: 'a' }],
    ['begin on their own page', [page('twitter'), start('a', 'twitter')], { default: '', facebook: '', twitter: 'a' }],
    [
      'join the common version with a report',
      [page('twitter'), start('a', 'twitter'), page('facebook'), report('a', 'twitter')],
      { default: 'a', facebook: '', twitter: 'a' },
    ],
    [
      'keep their order',
      [start('a'), start('b'), answer('b', photo(2)), answer('a', photo(1)), report('a')],
      { default: '1 2', facebook: '1 2', twitter: '1 2' },
    ],
    [
      'may become several items',
      [start('a'), add(9), answer('a', [photo(1), photo(2)])],
      { default: '1 2 9', facebook: '1 2 9', twitter: '1 2 9' },
    ],
    [
      'leave when they fail',
      [add(9), start('a'), newPostSetMediaUploadError(upload('a'))],
      { default: '9', facebook: '9', twitter: '9' },
    ],
    [
      'may replace an item',
      [add(8, 9), newPostSetMediaStart(upload('a'), 0)],
      { default: 'a 9', facebook: 'a 9', twitter: 'a 9' },
    ],
    [
      'end in a network selected meanwhile',
      [page('twitter'), start('a', 'twitter'), report('a', 'twitter'), tap(linkedin), answer('a', photo(1), 'twitter')],
      { default: '1', facebook: '', twitter: '1', linkedin: '1' },
    ],
    [
      'bring back no network that was unselected',
      [
        tap(linkedin),
        page('twitter'),
        start('a', 'twitter'),
        tap(x),
        report('a', 'twitter'),
        answer('a', photo(1), 'twitter'),
      ],
      { default: '1', facebook: '', linkedin: '' },
    ],
  ])('%s', (_name, steps, expected) => {
    expect(items(composed(tap(facebook, x), steps))).toEqual(expected);
  });

  test('pass polls and text backgrounds by, as finished items do', () => {
    const poll = { options: ['a', 'b'], duration: '1' };
    const before = composed(
      tap(facebook, linkedin, x),
      newPostAddPoll({ default: poll, linkedin: poll }, false),
      page('facebook'),
      newPostUpdateDetail('text_format_preset_id', '7'),
      common,
    );
    const state = after(before, start('a'), add(1), newPostChangeMediaOrder([photo(1), { uploadInfo: upload('a') }]));
    expect(items(state)).toEqual({ default: '1 a', twitter: '1 a', facebook: '', linkedin: '' });
    expect(types(after(before, start('a'), newPostSetMediaUploadError(upload('a'))))).toMatchObject({
      linkedin: 'poll',
      twitter: 'status',
    });
  });

  test('show their progress until the answer, and are counted', () => {
    const progress = (...steps: Step[]) =>
      composed(start('a'), steps).customizations.default.media?.[0]?.uploadInfo?.progress;
    expect([progress(report('a')), progress(answer('a', photo(1)), report('a'))]).toEqual([40, 100]);
    expect(composed(start('a'), answer('a', photo(1)), answer('b', undefined)).processingMedia.pending).toBe(2);
  });

  test('are finished and told apart also when the service gives their records no id', () => {
    const unnamed = (id: number) => ({ ...photo(id), id: undefined });
    const state = composed(tap(x), start('a'), start('b'), answer('a', unnamed(1)), answer('b', unnamed(2)));
    const [first, second] = state.customizations.default.media ?? [];
    const paths = (...steps: Step[]) =>
      inVersions(after(state, steps), ({ media }) => media?.map(({ path, caption }) => caption ?? path).join(' '));
    expect(paths(newPostSetMediaRemove(second!))).toEqual({ default: photo(1).path, twitter: photo(1).path });
    expect(paths(newPostSetMediaCaption(first!, 'First')).twitter).toBe(`First ${photo(2).path}`);
  });

  test.each<[string, Step[], string]>([
    ['a reel', [tap(instagram), start('a', 'instagram')], 'reel'],
    [
      'no reel of a story',
      [tap(instagram), newPostUpdateDetailsType('story', 'instagram'), start('a', 'instagram')],
      'story',
    ],
    [
      "no reel on a page that hasn't got it",
      [tap(x, instagram), page('twitter'), start('a', 'twitter'), page('instagram')],
      'post',
    ],
  ])('of a video make %s', (_name, steps, kind) => {
    expect(kinds(composed(steps, answer('a', video(1)))).instagram).toBe(kind);
  });
});

describe('finished items', () => {
  const described = photo(1, { caption: 'A lake' });

  test('leave each version its text; a single caption fills an empty one', () => {
    const own = composed(
      tap(facebook, x),
      page('twitter'),
      newPostSetText('@mention[Jane](1)'),
      common,
      newPostUseMedia([described]),
    );
    expect(texts(own)).toEqual({ default: 'Jane', twitter: '@mention[Jane](1)', facebook: 'A lake' });
    expect(texts(composed(newPostUseMedia([described, photo(2)]))).default).toBe('');
    expect(texts(composed(add(2), newPostUseMedia([described], 0))).default).toBe('');
  });

  test.each([
    [instagram, 'reel'],
    [facebook, 'post'],
    [account(9, 'youtube'), 'short'],
  ])('decide the kind of a video (%#)', (only, kind) => {
    const upright = video(1, { validity: { facebook: { reel: true }, youtube: { short: true } } });
    expect(kinds(composed(tap(only), newPostUseMedia([upright])))[only.provider]).toBe(kind);
  });

  test('bring their problems, and take them along', () => {
    const state = composed(tap(x), add(1, 2, 3, 4), newPostUseMedia([photo(5, { validity: { twitter: false } })]));
    expect(state).toMatchObject({ mediaFailures: ['twitter'], mediaWarnings: ['twitter'] });
    expect(after(state, remove('twitter', 4))).toMatchObject({ mediaFailures: [], mediaWarnings: [] });
  });
});

describe('where the lists differ', () => {
  // Facebook holds 1 2, X holds 3 2, and the common version all that was added.
  const differing = composed(tap(facebook, x), page('facebook'), add(1), page('twitter'), add(3), common, add(2));

  test.each<[string, Step[], Record<string, string>]>([
    ['a replacement for all', [newPostUseMedia([photo(9)], 1)], { default: '1 9 2', facebook: '1 2', twitter: '9 2' }],
    [
      'a replacement on a page',
      [page('twitter'), newPostUseMedia([photo(9)], 1)],
      { default: '1 3 9', facebook: '1 2', twitter: '3 9' },
    ],
    [
      'an order for all',
      [newPostChangeMediaOrder([photo(2), photo(3), photo(1)])],
      { default: '2 3 1', facebook: '2 1', twitter: '2 3' },
    ],
    [
      'an order on a page',
      [page('twitter'), newPostChangeMediaOrder([photo(2), photo(3)])],
      { default: '1 2 3', facebook: '1 2', twitter: '2 3' },
    ],
    ['a removal for all', [remove('default', 2)], { default: '1 3', facebook: '1', twitter: '3' }],
    ['a removal on a page', [page('twitter'), remove('twitter', 1)], { default: '1 3', facebook: '1 2', twitter: '3' }],
  ])('%s finds its item in each', (_name, steps, expected) => {
    expect(items(after(differing, steps))).toEqual(expected);
  });

  test('an edited photo keeps the tags that it has on each network', () => {
    const tagged = (provider: Provider, name: string): Step => [
      page(provider),
      state => newPostAddTagsForMedia(itemAt(state, provider, 0), provider, [{ name }], [], []),
    ];
    const state = composed(
      tap(facebook, x),
      add(1),
      tagged('facebook', 'Ada'),
      tagged('twitter', 'Bea'),
      common,
      newPostUseMedia([photo(9)], 0),
    );
    expect(inVersions(state, ({ media }) => media?.[0])).toMatchObject({
      facebook: { id: 9, user_tags: [{ name: 'Ada' }] },
      twitter: { id: 9, user_tags: [{ name: 'Bea' }] },
    });
  });

  test('a caption and a cover change only their own fields', () => {
    const stale = photo(2, { path: 'stale' });
    const state = after(
      differing,
      newPostSetMediaCaption(stale, 'Two'),
      page('twitter'),
      newPostSetMediaCover(stale, { default_thumbnail: 1 }),
    );
    const described = photo(2, { caption: 'Two' });
    expect(inVersions(state, ({ media }) => media?.at(-1))).toEqual({
      default: { ...described, default_thumbnail: 1 },
      twitter: { ...described, default_thumbnail: 1 },
      facebook: described,
    });
  });
});

test('of a picture that is used twice, only the chosen one changes', () => {
  const same = photo(1);
  const twice = composed(tap(facebook, x), newPostUseMedia([same, photo(2), same]));
  const described = after(twice, newPostSetMediaCaption(itemAt(twice, 'default', 2), 'Second'));
  const captions = (...steps: Step[]) =>
    after(described, steps)
      .customizations.twitter?.media?.map(({ caption }) => caption ?? '-')
      .join(' ');

  expect(captions()).toBe('- - Second');
  expect(captions(newPostChangeMediaOrder([2, 0, 1].map(place => itemAt(described, 'default', place))))).toBe(
    'Second - -',
  );
  expect(captions(remove('default', 2))).toBe('- -');
  expect(items(after(twice, newPostUseMedia([photo(9)], 2))).twitter).toBe('1 2 9');
});

test('two GIFs are two items, though they share their id', () => {
  const gifs = ['cat', 'dog'].map(path => photo('external', { type: 'gif', path }));
  const state = composed(tap(facebook, x), page('twitter'), newPostUseMedia(gifs), remove('twitter', 0));
  expect(state.customizations.twitter?.media).toEqual([gifs[1]]);
});

test("the last item takes LinkedIn's document along, and a link's picture its card", () => {
  const document = composed(
    tap(linkedin),
    add(1),
    newPostUpdateDetailsType('document', 'linkedin'),
    remove('linkedin', 0),
  );
  expect([types(document).linkedin, kinds(document).linkedin]).toEqual(['status', undefined]);

  const link = composed(tap(instagram), attach(card('shop')), remove('instagram', 0));
  expect(link.customizations.default).toMatchObject({ type: 'status', link: undefined });
});
