import type { Account, Customizations, Version } from '../records';

import {
  extractUrls,
  getTextWarnings,
  getTwitterOrMastodonTextLength,
  markupToPlainText,
  mentionMarkup,
  parseMarkup,
  parsePostText,
  weightedLength,
} from '.';

describe('markup', () => {
  const stored = 'Hi @MENTION[Jane Doe](123), use @shortcode[{{code}}](code) [a](b)';

  test('parts have positions in the plain form and keep their markup', () => {
    const plain = markupToPlainText(stored);
    const parts = parseMarkup(stored);
    expect(plain).toBe('Hi Jane Doe, use {{code}} [a](b)');
    expect(parts.map(({ position }) => plain.slice(position.start, position.end))).toEqual(parts.map(p => p.text));
    expect(parts.map(part => part.data?.original ?? part.text).join('')).toBe(stored);
    expect(parts.flatMap(part => part.data ?? [])).toMatchObject([
      { trigger: '@', name: 'Jane Doe', id: '123' },
      { trigger: '{{', name: '{{code}}', id: 'code' },
    ]);
  });

  test.each([
    ['@mention[A](1)@mention[B](2)', 'AB'],
    ['@mention[A](1) see b](c)', 'A see b](c)'],
    ['@mention[A](1^2)', '@mention[A](1^2)'],
    [mentionMarkup({ id: 7, name: 'Shop [Official]' }), 'Shop (Official)'],
    [undefined, ''],
  ])('plain form of %s', (text, plain) => expect(markupToPlainText(text)).toBe(plain));

  test.each([
    ['#launch (#two) a#no #tag2 #tag_x #amp; #café', ['hashtag #launch', 'hashtag #two', 'hashtag #caf']],
    [
      'See www.example.com/a, or https://example.com/#prices.',
      ['link www.example.com/a', 'link https://example.com/#prices'],
    ],
    ['@mention[#one www.a.com](1) #two', ['mention #one www.a.com', 'hashtag #two']],
  ])('marked parts of %s', (text, marked) => {
    const parts = parsePostText(text);
    const plain = markupToPlainText(text);
    expect(parts.filter(part => part.partType).map(part => `${part.partType} ${part.text}`)).toEqual(marked);
    expect(parts.map(({ position }) => plain.slice(position.start, position.end)).join('')).toBe(plain);
  });

  test('hashtags after the most that are wanted are one plain text with what stands between them', () => {
    const parts = parsePostText('#a #b @mention[M](1) #c #d #e', 3);
    expect(parts.map(part => part.text)).toEqual(['#a', ' ', '#b', ' ', 'M', ' ', '#c', ' #d #e']);
  });
});

test.each([
  ['Go to example.com. Or (foo.co.uk/a?b=1)!', ['example.com', 'foo.co.uk/a?b=1']],
  [
    'HTTP://Example.com:8080/A, https://en.wikipedia.org/wiki/A_(b).',
    ['HTTP://Example.com:8080/A', 'https://en.wikipedia.org/wiki/A_(b)'],
  ],
  ['詳細はexample.comまで https://пример.рф/путь', ['example.com', 'https://пример.рф/путь']],
  ['https://a.com/?next=https://b.com/c', ['https://a.com/?next=https://b.com/c']],
  ['me@mail.com @jo@sub.mastodon.social #a.com notes.txt v1.2 wait...so a_b.com /etc/a.sh', []],
])('links in %s', (text, links) => expect(extractUrls(text)).toEqual(links));

describe('length', () => {
  // X, Mastodon, Threads, Bluesky
  test.each([
    ['Grüße “so”', [10, 10, 10, 10]],
    ['日本語…', [8, 4, 4, 4]],
    ['e\u0301', [1, 1, 1, 1]],
    ['😀𝗮', [4, 2, 2, 2]],
    ['👨‍👩‍👧‍👦', [2, 1, 7, 1]],
    ['👍🏽🇩🇪🇮🇹1️⃣❤️', [10, 5, 11, 5]],
    ['a https://example.com/a/very/long/path/indeed b.co', [49, 49, 50, 50]],
  ])('of %s', (text, lengths) => {
    const networks = ['twitter', 'mastodon', 'threads', 'bluesky'] as const;
    expect(networks.map(network => weightedLength(network, text))).toEqual(lengths);
  });

  test.each(['a.', 'a-', 'https://a.com/(', '@mention[', 'www.', '👍\u200d'])('a flood of %s does not hang', piece => {
    const text = piece.repeat(20_000);
    // CPU time: on a busy machine, a clock would count other processes too.
    const started = process.cpuUsage();
    weightedLength('twitter', `${text}.com`);
    parsePostText(text);
    expect(process.cpuUsage(started).user).toBeLessThan(2_000_000);
  });

  test('an attached link counts on X and Mastodon only', () => {
    const version: Version = { type: 'link', link: { url: 'https://example.com' } };
    const versions = { twitter: version, mastodon: version, bluesky: version };
    const networks = ['twitter', 'mastodon', 'bluesky'] as const;
    expect(networks.map(network => getTwitterOrMastodonTextLength(network, 'abc', versions))).toEqual([27, 27, 3]);
  });

  test("Mastodon doesn't count the server of a remote account", () => {
    const text = '@mention[@jo@example.social](1) @mention[@al](2)';
    const versions = { mastodon: { type: 'status', text } } as const;
    expect(getTwitterOrMastodonTextLength('mastodon', markupToPlainText(text), versions)).toBe('@jo @al'.length);
  });
});

describe('warnings', () => {
  const of = (length: number, more: Partial<Version> = {}): Version => ({
    type: 'status',
    text: 'a'.repeat(length),
    ...more,
  });
  const mention = `${'a'.repeat(279)}@mention[b](123456)`;

  test.each<[string, Partial<Customizations>, string[]]>([
    ['at the limit', { twitter: of(280), threads: of(500), pinterest: of(500) }, []],
    ['one over', { threads: of(501), twitter: of(281), pinterest: of(501) }, ['threads', 'twitter', 'pinterest']],
    ['a long post', { twitter: of(281, { details: { type: 'long_post' } }) }, []],
    ['a mention counts by its name on X', { twitter: of(0, { text: mention }) }, []],
    ['and by its markup elsewhere', { pinterest: of(0, { text: mention.padEnd(501) }) }, ['pinterest']],
    ['no caption limit, none for WordPress', { telegram: of(2000, { type: 'photo' }), wordpress_basic: of(1e5) }, []],
  ])('%s', (_, versions, warned) => {
    expect(getTextWarnings({ default: of(0, { type: 'photo' }), ...versions }, 'default', [])).toEqual(warned);
  });

  test('the strictest selected Mastodon server sets the limit', () => {
    const accounts = [5000, 1000].map((characters): Pick<Account, 'provider' | 'characters'> => ({
      provider: 'mastodon',
      characters,
    }));
    const warned = (length: number) => getTextWarnings({ default: of(0), mastodon: of(length) }, 'default', accounts);
    expect([warned(1000), warned(1001)]).toEqual([[], ['mastodon']]);
  });

  test('while X is edited, networks that count plainly are not judged', () => {
    const versions = { default: of(0), facebook: of(12_000), twitter: of(1) };
    expect(getTextWarnings(versions, 'twitter', [])).toEqual([]);
    expect(getTextWarnings(versions, 'facebook', [])).toEqual(['facebook']);
  });
});
