import type { Post, Role } from '@/foundation/records';
import { postOf } from '../testing';
import { awaitsApprovalOf, contentOf, hasComments, noteWithReason, showsTitle } from './rules';

test.each<[string, Partial<Post>, boolean]>([
  ['linkedin', { type: 'photo', details: { type: 'document' } }, true],
  ['linkedin', { type: 'photo' }, false],
  ['facebook', { type: 'video' }, true],
  ['facebook', { type: 'video', details: { type: 'reel' } }, false],
  ['pinterest', {}, true],
  ['youtube', { details: { reminder: true } }, false],
  ['tiktok', { type: 'photo' }, true],
  ['tiktok', { type: 'video' }, false],
  ['mastodon', { details: { reminder: true } }, true],
  ['google', {}, false],
])('the title of %s %j shows: %s', (account, fields, expected) => {
  expect(showsTitle(postOf(account, fields))).toBe(expected);
});

test.each<[string, Partial<Post>, fromCard: boolean, byId: boolean]>([
  ['instagram/ig_business', {}, true, true],
  ['instagram/ig_business', { state: 'published_hidden' }, false, false],
  ['google', {}, false, false],
  ['facebook/fb_group', {}, true, false],
  ['tiktok', { details: { reminder: true } }, true, false],
])('a published post of %s %j has comments: %s, by id %s', (account, fields, fromCard, byId) => {
  const post = postOf(account, { state: 'published', ...fields });
  expect([hasComments(post, post), hasComments(post, undefined)]).toEqual([fromCard, byId]);
});

test.each<[Partial<Post>, boolean]>([
  [{ duration: 7 }, true],
  [{ sublinks: [{ url: 'https://example.com/b' }] }, true],
  [{ details: { coupon: 'NORTH15' } }, true],
  [{ details: { community: { name: 'Hikers' } } }, true],
  [{ details: { text_format_preset_id: '9' } }, true],
  [{ media: [{ id: 4, type: 'photo', path: 'https://cdn.test/4.png?until=noon' }] }, false],
  [{ approved_by: ['client'] }, false],
])('after a change to %j, an approver has to see the post again: %s', (change, expected) => {
  const post = postOf('twitter', {
    duration: 1,
    sublinks: [{ url: 'https://example.com/a' }],
    media: [{ id: 4, type: 'photo', path: 'https://cdn.test/4.png' }],
  });
  expect(contentOf({ ...post, ...change }) !== contentOf(post)).toBe(expected);
});

test.each<[Role | undefined, Partial<Parameters<typeof awaitsApprovalOf>[1]>, boolean]>([
  ['owner', {}, true],
  ['admin', { state: 'recycling_declined' }, true],
  ['admin', { approved_by: ['admin'] }, false],
  ['admin', { approval_needed_by: undefined }, false],
  ['admin', { state: 'scheduled' }, false],
  ['editor', {}, false],
  [undefined, {}, false],
  ['client', {}, false],
  ['client', { account: { post_approval: true } }, true],
])('%s is asked about %j: %s', (role, fields, expected) => {
  const post = { state: 'scheduled_pending', approval_needed_by: ['admin', 'client'] } satisfies Partial<Post>;
  expect(awaitsApprovalOf(role, { ...post, ...fields })).toBe(expected);
});

test.each([
  ['', 'Too dear', 'Too dear'],
  ['Nice boat', 'Too dear', 'Nice boat\nToo dear'],
  ['Nice boat\nToo dear', 'Too dear', 'Nice boat\nToo dear'],
  ['Not too dear', 'dear', 'Not too dear\ndear'],
])('the note "%s" with the reason "%s"', (note, reason, expected) => {
  expect(noteWithReason(note, reason)).toBe(expected);
});
