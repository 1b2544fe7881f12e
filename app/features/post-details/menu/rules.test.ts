import type { Media, Post } from '@/foundation/records';
import { isEditable } from '@/foundation/rules/postState';
import { postOf } from '../testing';
import { isDeletable, isPostedByHand } from './rules';

const out = { state: 'published', post_link: 'https://example.com/1' } as const;
const photo: Media = { id: 1, type: 'photo', path: '' };

test.each<[string, Partial<Post>, editable: boolean, deletable: boolean]>([
  ['instagram', {}, true, true],
  ['wordpress_basic', { state: 'draft' }, false, true],
  ['facebook/fb_page', out, true, true],
  ['facebook/fb_page', { ...out, details: { type: 'reel' } }, false, true],
  ['facebook/fb_page', { state: 'published_hidden' }, true, true],
  ['facebook/fb_page', { state: 'published_deleted' }, false, true],
  ['facebook/fb_group', { state: 'published' }, false, false],
  ['twitter', out, false, true],
  ['instagram', out, false, false],
  ['threads', out, false, false],
  ['threads', { state: 'published' }, true, false],
  ['tiktok', { state: 'published' }, false, false],
  ['telegram', { ...out, media: [photo] }, true, true],
  ['telegram', { ...out, media: [photo, photo] }, false, true],
  ['telegram', { ...out, details: { type: 'photo' } }, false, true],
])('%s %j: editable %s, deletable %s', (account, fields, editable, deletable) => {
  const post = postOf(account, fields);
  expect([isEditable(post), isDeletable(post)]).toEqual([editable, deletable]);
});

test.each([
  ['instagram', true, true],
  ['instagram', false, false],
  ['tiktok', true, false],
  ['facebook/fb_profile', false, true],
  ['facebook/fb_group', false, true],
])('%s with reminder %s is posted by hand: %s', (account, reminder, expected) => {
  expect(isPostedByHand(postOf(account, { details: { reminder } }))).toBe(expected);
});
