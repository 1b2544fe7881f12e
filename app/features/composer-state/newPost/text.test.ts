import type { RootState } from '@/core/store/types';
import {
  clearSelectedAccounts,
  generatePostParams,
  getEditedText,
  newPostAddText,
  newPostRemoveLink,
  newPostSetCustomizing,
  newPostSetText,
  newPostUpdateDetailsType,
  newPostUpdateTitle,
  newPostUseMedia,
} from '..';
import {
  account,
  after,
  attach,
  card,
  composed,
  facebook,
  kinds,
  linkedin,
  mastodon,
  page,
  photo,
  secondPage,
  tap,
  texts,
  types,
  x,
  type Step,
} from '../testing';

const marked = 'Hi @mention[Jane](1)';
const code = '@shortcode[{{code}}](code)';

test.each<[string, Step[], string, string, string]>([
  ['on the common page', [newPostSetText(marked)], 'Hi Jane', marked, marked],
  ["on X's page", [page('twitter'), newPostSetText(marked)], 'Hi Jane', marked, 'Old'],
  ['for the page that was left', [page('facebook'), newPostSetText(marked, 'twitter')], 'Hi Jane', marked, 'Old'],
  [
    'for a network that is gone',
    [page('facebook'), newPostSetText('Late', 'linkedin'), newPostAddText('!', 'linkedin')],
    'Old',
    'Old',
    'Old',
  ],
  [
    'for a network that has left',
    [
      page('facebook'),
      newPostSetText('Own'),
      clearSelectedAccounts(),
      newPostSetText('Late', 'facebook'),
      tap(x, facebook),
    ],
    'Own',
    'Old',
    'Own',
  ],
  [
    'and appended for all',
    [page('twitter'), newPostSetText(marked), newPostSetCustomizing(false), newPostAddText('!')],
    'Hi Jane!',
    `${marked}!`,
    'Old!',
  ],
  ['and appended for the page that asked', [page('twitter'), newPostAddText('!', 'facebook')], 'Old!', 'Old', 'Old!'],
  [
    'and appended for the common page, which was left',
    [page('twitter'), newPostAddText('!', 'default')],
    'Old!',
    'Old!',
    'Old!',
  ],
  [
    'behind a shortcode, which the common page knows only by its name',
    [newPostSetText(`${code} `), newPostSetText('{{code}} now')],
    '{{code}} now',
    `${code} now`,
    `${code} now`,
  ],
])('text written %s', (_name, steps, common, twitter, onFacebook) => {
  expect(texts(composed(tap(x, facebook), newPostSetText('Old'), steps))).toEqual({
    default: common,
    twitter,
    facebook: onFacebook,
  });
});

test('markup waits for the account that is chosen later, or in place of the only one', () => {
  const written = composed(newPostSetText(`${code} `), newPostSetText('{{code}} now'), tap(facebook));
  expect(texts(written).facebook).toBe(`${code} now`);
  const swapped = composed(tap(facebook), newPostSetText(`${marked} ${code}`), tap(facebook));
  expect(texts(after(swapped, tap(secondPage))).facebook).toBe(`${marked} ${code}`);
  expect(texts(after(swapped, tap(linkedin))).linkedin).toBe(`Hi Jane ${code}`);

  const customized = composed(tap(facebook, x), page('facebook'), newPostSetText('Own'), page('twitter'));
  const last = after(customized, newPostSetText(`${code} now`), newPostSetCustomizing(false), tap(secondPage));
  expect(texts(last).facebook).toBe(`${code} now`);
});

test("what is styled on the common page has its shortcodes, and nobody else's mentions", () => {
  const editedText = (...steps: Step[]) => getEditedText({ newPost: composed(steps) } as RootState);
  const written = [tap(facebook), newPostSetText(`${marked}, ${code}`)];
  expect(editedText(written)).toBe(`${marked}, ${code}`);
  expect(editedText(written, tap(x))).toBe(`Hi Jane, ${code}`);
});

test('a post without an account is an idea, and keeps its shortcodes for the post that is made of it', () => {
  const versionsSent = (...steps: Step[]) => generatePostParams(composed(steps)).networks;
  expect(versionsSent(newPostSetText(`Use ${code} `))).toEqual({ default: { type: 'status', text: `Use ${code} ` } });
  expect(versionsSent(newPostSetText(code), tap(x))).toMatchObject({ twitter: { text: code } });
});

test('a long common text makes a long post for a verified X account, which a short one does not undo', () => {
  const verified = account(9, 'twitter', { verified: 'verified' });
  const long = newPostSetText('a'.repeat(281));
  expect(kinds(composed(tap(verified, facebook), long, newPostSetText('Short'))).twitter).toBe('long_post');
  expect(kinds(composed(tap(verified, facebook), newPostAddText('a'.repeat(281)))).twitter).toBe('long_post');
  expect(kinds(composed(tap(verified), long)).twitter).toBe('post');
  expect(composed(tap(x, facebook), long).textWarnings).toEqual(['twitter']);
});

test('a key press leaves the lists of problems the same records, so that nobody redraws them', () => {
  const before = composed(tap(x, facebook), newPostSetText('a'.repeat(300)));
  const state = after(before, newPostSetText('a'.repeat(301)));
  for (const list of [
    'textWarnings',
    'mediaWarnings',
    'mediaFailures',
    'selectedProviders',
    'selectedAccounts',
  ] as const) {
    expect(state[list]).toBe(before[list]);
  }
});

test.each<[string, Step[], string, string | false | undefined]>([
  ['a blank ends it', [], 'See shop.com ', 'shop.com'],
  ['a line break ends it', [], 'See shop.com\n', 'shop.com'],
  ['it is still being typed', [], 'See shop.com', undefined],
  ['it is a mention', [], '@mention[jane.bsky.social](7) ', undefined],
  ['the post has media', [newPostUseMedia([photo(1)])], 'shop.com ', undefined],
  ['its card was removed', [attach(card('shop')), newPostRemoveLink()], 'shop.com inn.com ', 'inn.com'],
  ['the post is a reel', [tap(facebook), newPostUpdateDetailsType('reel', 'facebook')], 'shop.com ', false],
  ['Mastodon has a title', [tap(mastodon), newPostUpdateTitle('Spoiler')], 'shop.com ', false],
])('the card for an address when %s', (_name, steps, text, address) => {
  expect(composed(steps, newPostSetText(text)).shouldGetLink).toBe(address);
});

test("a title on Mastodon moves the card's address back into the text", () => {
  const titled = (only: typeof x) =>
    composed(tap(only), newPostSetText('See shop.com '), attach(card('shop')), newPostUpdateTitle('Spoiler'));
  const { default: common, mastodon: own } = titled(mastodon).customizations;
  for (const version of [common, own])
    expect(version).toMatchObject({ type: 'status', text: 'See https://shop.com/', title: 'Spoiler', link: undefined });
  const goesOn = composed(tap(mastodon), newPostSetText('shop.com is open '), attach(card('shop')));
  expect(texts(after(goesOn, newPostUpdateTitle('Spoiler'))).mastodon).toBe('shop.com is open ');
  const withPhoto = composed(tap(mastodon), attach(card('shop')), newPostUseMedia([photo(1)]));
  expect(types(after(withPhoto, newPostUpdateTitle('Spoiler')))).toEqual({ default: 'photo', mastodon: 'photo' });
  expect(titled(linkedin).customizations.linkedin).toMatchObject({ type: 'link', title: 'Spoiler' });
});
