/*
 * Runs the link helpers on fixed texts and compares their exact results. Picking an address,
 * validating one and listing its other forms are pure calls. The preview case passes a mock
 * callback and reads its recorded calls, so both the address and the number of calls count.
 */
import type { Version } from '../records';
import { checkLink, extractUrl, getUrlOptions, handleLinkPreview, validateUrl } from './links';

/**
 * The full stop after the second address must not become part of it.
 */
const text = 'See https://one.com/a and https://two.com.';

test('the first link that is not excluded, and the last of all', () => {
  expect(checkLink(text)).toBe('https://one.com/a');
  expect(checkLink(text, ['https://one.com/a'])).toBe('https://two.com');
  expect(checkLink(text, ['https://one.com/a', 'https://two.com'])).toBeUndefined();
  expect(extractUrl(text)).toBe('https://two.com');
});

// A lone surrogate half would make `encodeURI` throw, so the last row expects a plain false
// instead. The text with "see" in front fails because the address found in it is shorter than the
// whole.
test.each([
  ['https://example.com/a?b=c#d', true],
  ['https://example.com/caffè', true],
  ['example.com', true],
  ['', false],
  ['hello', false],
  ['see https://example.com', false],
  ['https://example.com/\ud83d', false],
])('validateUrl(%j) is %s', (given, valid) => {
  expect(validateUrl(given)).toBe(valid);
});

test.each([
  ['www.a.com', ['https://www.a.com', 'http://www.a.com']],
  ['http://www.a.com', ['www.a.com', 'https://www.a.com']],
  ['https://a.com/?u=https://b.com', ['a.com/?u=https://b.com', 'http://a.com/?u=https://b.com']],
  ['a.com', []],
])('the other forms of %s', (url, forms) => {
  expect(getUrlOptions(url)).toEqual([url, ...forms]);
});

// With the first address excluded, the next one is offered; a photo post never reaches `onLink`.
test.each<[Version, string[][]]>([
  [{ type: 'status' }, [['https://one.com/a']]],
  [{ type: 'status', blackListedLinks: ['https://one.com/a'] }, [['https://two.com']]],
  [{ type: 'photo' }, []],
])('the link to preview for %j', (twitter, calls) => {
  const onLink = jest.fn();
  handleLinkPreview(text, { default: { type: 'status' }, twitter }, 'twitter', onLink);
  expect(onLink.mock.calls).toEqual(calls);
});
