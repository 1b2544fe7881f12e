import type { Post } from '@/foundation/records';
import { translate } from '@/i18n';
import { kindLines } from './kindLines';
import { hasThumbnail, thumbnailBadgeOf, thumbnailOf } from './thumbnail';

const one = [{ thumbnail: 'first.jpg' }];
const three = [...one, {}, {}];
const google = { provider: 'google' };

test.each([
  [{ type: 'status' }, [], undefined, undefined],
  [{ type: 'status', details: { text_format_preset_id: '7' } }, ['Background'], /thumbnails\/7\.jpg$/, undefined],
  [{ type: 'poll', media: one }, ['Poll'], undefined, undefined],
  [{ type: 'photo', media: one, details: { type: 'story' } }, ['Story'], /first/, undefined],
  [{ type: 'photo', media: three }, ['Multiple photos'], /first/, undefined],
  [{ type: 'photo', media: three, details: { type: 'document' } }, ['PDF Document'], /first/, undefined],
  [{ type: 'gif', media: one }, [], /first/, 'gif'],
  [{ type: 'gif', media: one, account: google }, [], /first/, undefined],
  [{ type: 'photo', media: one, account: google, details: { type: 'event' } }, [], /first/, 'event'],
  [{ type: 'carousel', sublinks: [{ images: ['card.jpg'] }] }, ['Carousel'], /card/, undefined],
])('the card of %j', (fields, lines, picture, badge) => {
  const post = fields as Post;
  expect(kindLines(post).map(({ text }) => translate(text))).toEqual(lines);
  expect(hasThumbnail(post) ? thumbnailOf(post) : undefined).toEqual(picture && expect.stringMatching(picture));
  expect(thumbnailBadgeOf(post)).toBe(badge);
});
