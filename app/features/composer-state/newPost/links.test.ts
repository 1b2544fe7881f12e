import type { Provider } from '@/foundation/records';
import {
  newPostAddPoll,
  newPostAddLink,
  newPostAddSublink,
  newPostClear,
  newPostClearContent,
  newPostEditLink,
  newPostRemoveLink,
  newPostSetCustomizing,
  newPostSetMediaRemove,
  newPostSetMediaStart,
  newPostSetText,
  newPostUpdateDetail,
  newPostUpdateTitle,
  newPostUseMedia,
  prepareEditPost,
  type NewPostState,
} from '..';
import {
  account,
  after,
  askForCard,
  attach,
  card,
  cardArrives,
  composed,
  facebook,
  instagram,
  inVersions,
  itemAt,
  items,
  linkedin,
  page,
  photo,
  savedPost,
  secondPage,
  tap,
  texts,
  types,
  upload,
  x,
  type Step,
} from '../testing';

const shop = card('shop');
const poll = { options: ['a', 'b'], duration: '1' };

/** The titles of each version's cards: its own, and behind the bar those of the carousel. */
const cards = (state: NewPostState) =>
  inVersions(state, ({ link, sublinks }) =>
    [link?.title ?? '', ...(sublinks ? [sublinks.map(({ title }) => title).join(' ')] : [])].join('|'),
  );

const retitle = (provider: Provider, index?: number) => newPostEditLink(provider, card('edited'), index);

describe('a card that arrives', () => {
  test.each<[string, Step[], string]>([
    ['reaches all versions', [attach(shop)], 'link link link photo'],
    [
      'reaches the page that asked',
      [page('twitter'), askForCard, page('facebook'), cardArrives(shop)],
      'status status link status',
    ],
    [
      'reaches all when the common page asked',
      [askForCard, page('twitter'), cardArrives(shop)],
      'link link link photo',
    ],
    [
      'skips who has gained media',
      [askForCard, page('twitter'), newPostUseMedia([photo(1)]), cardArrives(shop)],
      'photo link photo photo',
    ],
    [
      'skips who has had media before',
      [page('twitter'), newPostUseMedia([photo(1)]), newPostSetCustomizing(false), attach(shop)],
      'photo link photo photo',
    ],
    ['skips polls', [newPostAddPoll({ default: poll, twitter: poll }, false), attach(shop)], 'link link poll photo'],
    ['may be unreadable', [attach(card('shop', { type: 'error' }))], 'status status status status'],
    [
      'is void for the next post',
      [askForCard, newPostClearContent(), cardArrives(shop)],
      'status status status status',
    ],
  ])('%s', (_name, steps, expected) => {
    const state = composed(tap(facebook, x, instagram), steps);
    expect(Object.values(types(state)).join(' ')).toBe(expected);
    expect(state).toMatchObject({
      shouldGetLink: false,
      addLinkLoading: false,
      processingMedia: { selected: 0, pending: 0 },
    });
  });

  test.each([
    [x, 'See'],
    [facebook, 'See shop.com '],
  ])('takes its address off the end of the text where the network adds it (%#)', (only, text) => {
    expect(texts(composed(tap(only), newPostSetText('See shop.com '), attach(shop)))[only.provider]).toBe(text);
  });

  test('leaves each version its own text', () => {
    const state = composed(
      tap(facebook, x),
      page('twitter'),
      newPostSetText('@mention[Jane](1)'),
      newPostSetCustomizing(false),
      attach(shop),
    );
    expect(texts(state)).toEqual({ default: 'Jane', facebook: '', twitter: '@mention[Jane](1)' });
  });
});

test.each<[string, string, string]>([
  ['is deleted from the text', 'See ', 'status'],
  ['is written on', 'See shop.com/sale', 'status'],
  ['stays', 'See shop.com and buy', 'link'],
])('the card for an address that %s meanwhile', (_name, text, type) => {
  const written = composed(tap(facebook), newPostSetText('See shop.com '), newPostAddLink('shop.com', true));
  expect(types(after(written, newPostSetText(text), cardArrives(shop))).facebook).toBe(type);
});

test('a shared link is asked for once, and needs no address in the text', () => {
  const shared = composed(newPostSetText('shop.com '), newPostAddLink('shop.com'));
  expect([shared, after(shared, newPostSetText('shop.com now '))].map(state => state.shouldGetLink)).toEqual([
    false,
    false,
  ]);
  expect(types(after(shared, newPostSetText(''), cardArrives(shop))).default).toBe('link');
});

test.each([newPostUseMedia([photo(1)]), newPostSetMediaStart(upload('a'))])(
  '$type gives the address of a card, which the text had lost to it, back to the text',
  takePlace => {
    const state = composed(tap(x), newPostSetText('See shop.com '), attach(shop));
    expect(texts(state).twitter).toBe('See');
    const { default: common, twitter } = after(state, newPostSetText('See this '), takePlace).customizations;
    for (const version of [common, twitter])
      expect(version).toMatchObject({ type: 'photo', text: 'See this https://shop.com/', link: undefined });
  },
);

test.each([newPostClear(), newPostClearContent()])('$type forgets the address that waits for its card', clear => {
  expect(composed(newPostSetText('shop.com '), askForCard, clear)).toMatchObject({
    shouldGetLink: false,
    addLinkLoading: false,
  });
});

describe("Facebook's carousel", () => {
  const carousel = composed(tap(facebook), attach(card('a')), attach(card('b')), newPostAddSublink(card('c')));

  test.each<[string, Step[], string, string, string]>([
    ['grows', [], 'carousel', '|a b c', 'a|a b c'],
    [
      'takes an edit of one card',
      [retitle('facebook', 1), attach(card('d'))],
      'carousel',
      '|a edited c d',
      'a|a edited c d',
    ],
    ['takes an edit of its first card', [retitle('facebook', 0)], 'carousel', '|edited b c', 'edited|edited b c'],
    ['takes an edit on the common page', [tap(x), retitle('default')], 'carousel', '|edited b c', 'edited|edited b c'],
    ['shrinks', [newPostRemoveLink(1)], 'carousel', '|a c', 'a|a c'],
    ['ends as a link post', [newPostRemoveLink(0), newPostRemoveLink(0)], 'link', 'c', 'c'],
    [
      'keeps its last card when another network comes',
      [newPostRemoveLink(0), newPostRemoveLink(0), tap(linkedin)],
      'link',
      'c',
      'c',
    ],
  ])('%s', (_name, steps, type, own, common) => {
    const state = after(carousel, steps);
    expect(types(state)).toMatchObject({ default: 'link', facebook: type });
    expect(cards(state)).toMatchObject({ default: common, facebook: own });
  });

  test('gets none back that was removed from it', () => {
    const text = newPostSetText('See a.com ');
    const bare = after(composed(tap(facebook), text, attach(card('a')), attach(card('b'))), [
      newPostRemoveLink(0),
      newPostRemoveLink(),
    ]);
    expect(after(bare, newPostSetText('See a.com and ')).shouldGetLink).toBe(false);
  });

  test('of a saved post keeps its cards', () => {
    const saved = savedPost({ account: facebook, type: 'carousel', link: card('a'), sublinks: [card('a'), card('b')] });
    expect(cards(composed(prepareEditPost(saved), attach(card('c')))).facebook).toBe('|a b c');
    expect(cards(composed(prepareEditPost(saved), newPostRemoveLink(0)))).toEqual({ default: 'b', facebook: 'b' });
  });
});

test('an edit reaches the networks that keep edited cards, or only the page it was made on', () => {
  const linked = composed(tap(facebook, linkedin, x), attach(shop));
  expect(cards(after(linked, retitle('default')))).toEqual({
    default: 'edited',
    facebook: 'edited',
    linkedin: 'edited',
    twitter: 'shop',
  });
  expect(cards(after(linked, page('linkedin'), retitle('linkedin')))).toMatchObject({
    facebook: 'shop',
    linkedin: 'edited',
  });
});

describe('removing the card', () => {
  test('takes its picture along, with the problems that it caused', () => {
    const linked = composed(tap(facebook, instagram), attach(shop));
    expect(linked.mediaFailures).not.toEqual([]);
    const state = after(linked, newPostRemoveLink());
    expect(types(state)).toEqual({ default: 'status', facebook: 'status', instagram: 'status' });
    expect([items(state).instagram, state.mediaFailures]).toEqual(['', []]);
  });

  test.each([
    ['on its page', newPostRemoveLink()],
    ['by its picture', (state: NewPostState) => newPostSetMediaRemove(itemAt(state, 'pinterest', 0))],
    [
      'by its picture among others',
      [tap(x), page('pinterest'), state => newPostSetMediaRemove(itemAt(state, 'pinterest', 0))],
    ],
  ] satisfies [string, Step][])('%s leaves nothing of it on a pin, but what was written there', (_name, remove) => {
    const pinned = composed(tap(account(9, 'pinterest')), attach(shop));
    expect(pinned.customizations.pinterest).toMatchObject({ url: shop.url, title: 'shop' });
    const bare = { type: 'status', url: undefined, title: undefined };
    expect(after(pinned, remove).customizations.pinterest).toMatchObject(bare);
    expect(after(pinned, newPostUpdateTitle('Own'), remove).customizations.pinterest).toMatchObject({
      ...bare,
      title: 'Own',
    });
  });

  test('leaves other media, uploads and polls as they are', () => {
    const state = composed(
      tap(facebook, instagram, x),
      attach(card('bare', { images: [] })),
      newPostAddPoll({ default: poll, twitter: poll }, false),
      page('instagram'),
      newPostSetMediaStart(upload('a', 'instagram')),
      newPostSetCustomizing(false),
      newPostRemoveLink(),
    );
    expect(types(state)).toMatchObject({ facebook: 'status', instagram: 'photo', twitter: 'poll' });
    expect(items(state).instagram).toBe('a');
  });

  test('bars its address, also as it was typed before a redirect', () => {
    const linked = composed(tap(facebook, x), attach(card('shop', { original_url: 'https://sho.rt/1' })));
    expect(after(linked, newPostRemoveLink()).customizations.default.blackListedLinks).toEqual(
      expect.arrayContaining(['https://shop.com/', 'http://shop.com/', 'shop.com/', 'https://sho.rt/1']),
    );
    expect(
      inVersions(after(linked, page('twitter'), newPostRemoveLink()), ({ blackListedLinks }) => blackListedLinks),
    ).toEqual({
      twitter: ['https://shop.com/', 'https://sho.rt/1'],
    });
  });
});

describe('another account brings the common card', () => {
  const linked = [newPostSetText('Hi https://a.com/ '), attach(card('a'))];

  test('neither to a poll or a text background, nor to where it was removed', () => {
    const own = [
      newPostUpdateDetail('text_format_preset_id', '1'),
      tap(x, linkedin),
      newPostAddPoll({ default: poll, twitter: poll }, true),
    ];
    const state = composed(tap(facebook), own, linked, page('linkedin'), newPostRemoveLink(0));
    expect(types(after(state, newPostSetCustomizing(false), tap(account(9, 'threads'), secondPage)))).toEqual({
      default: 'link',
      facebook: 'status',
      twitter: 'poll',
      linkedin: 'status',
      threads: 'link',
    });
  });

  test('to its own network, also when it was removed once', () => {
    const attachedAgain = composed(tap(x), linked, newPostRemoveLink(0), attach(card('a')), tap(instagram));
    expect(types(attachedAgain)).toEqual({ default: 'link', twitter: 'link', instagram: 'photo' });
  });
});
