/*
 * Pins the exact output of the text helpers, and of file sizes and Base64, which come from modules
 * of their own. Most cases sit at an edge: a missing value, a rounding limit, a character outside
 * the accepted range.
 */
import { humanFileSize } from '@/features/tools/fileSize';
import { Base64 } from './base64';
import {
  copyPostText,
  escapeRegExp,
  humanizeSocialNetworkName,
  humanizeString,
  replaceBrWithNewline,
  withoutBlankLines,
} from './text';

// Only the first letter of each word changes, so "CTR" keeps its capitals. Leading dashes vanish
// because words are collected as runs of letters, marks and digits.
test.each([
  ['postInsights', 'Post Insights'],
  ['reach_rate', 'Reach Rate'],
  ['--top10 CTR élan', 'Top10 CTR Élan'],
])('%s is shown as %s', (given, shown) => {
  expect(humanizeString(given)).toBe(shown);
});

test("a network's name is what stands before the underscore", () => {
  expect(['wordpress_oauth', 'tiktok', undefined].map(humanizeSocialNetworkName)).toEqual(['Wordpress', 'Tiktok', '']);
});

test('a copied post has its mentions by name, and its link', () => {
  const link = { url: 'https://a.com' };
  expect(copyPostText({ type: 'link', text: 'Hi @mention[Ada](1)', link })).toBe('Hi Ada\n\nhttps://a.com');
  expect(copyPostText({ type: 'link', text: 'Hi' })).toBe('Hi');
  // A link counts only in a link post, and a missing text gives an empty string.
  expect(copyPostText({ type: 'photo', link })).toBe('');
});

test('lower-case line-break tags become line breaks', () => {
  expect(replaceBrWithNewline('a<br>b<br/>c<br  />d<BR>')).toBe('a\nb\nc\nd<BR>');
});

// A line break swallows all the blanks after it, including further breaks and the braille blank
// U+2800. The break before "Four" has none after it and stays.
test('blank lines close up, whatever they are made of, and other line breaks stay', () => {
  expect(withoutBlankLines('One\n\n \nTwo\n\u2800\nThree\nFour')).toBe('One\nTwo\nThree\nFour');
});

test('an escaped text matches only itself', () => {
  const password = 'a.*+?^${}()|[]\\';
  const pattern = new RegExp(`^${escapeRegExp(password)}$`);
  // If the dot were left unescaped, it would also match the "x" put in its place.
  expect([pattern.test(password), pattern.test(password.replace('.', 'x'))]).toEqual([true, false]);
  expect(escapeRegExp(undefined)).toBeUndefined();
});

test.each([
  [999, true, '999 B'],
  [1000, true, '1.0 kB'],
  [999_949, true, '999.9 kB'],
  [999_950, true, '1.0 MB'],
  [1536, false, '1.5 KiB'],
  [1e27, true, '1000.0 YB'],
  [-2048, true, '-2.0 kB'],
])('%d bytes (si: %s) are %s', (bytes, si, shown) => {
  expect(humanFileSize(bytes, si)).toBe(shown);
});

// "é" is code 233 and fits in one byte, "€" is code 8364 and doesn't. The last input has seven
// characters, which is no multiple of four.
test('Base64 takes Latin-1 only, and skips foreign characters when decoding', () => {
  expect(Base64.btoa('héllo')).toBe('aOlsbG8=');
  expect(Base64.atob('aOls*bG8=')).toBe('héllo');
  expect(() => Base64.btoa('€')).toThrow('outside of the Latin1 range');
  expect(() => Base64.atob('aOlsb==')).toThrow('not correctly encoded');
});
