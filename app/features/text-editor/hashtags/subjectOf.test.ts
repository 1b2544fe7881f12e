import type { Version } from '@/foundation/records';
import { subjectOf } from './subjectOf';

const media = [{ id: 1, type: 'photo', path: 'a.png' }];

test.each([
  [undefined, undefined],
  [{ type: 'status', text: '' }, undefined],
  [
    { type: 'photo', media },
    { text: '', image: 'a.png' },
  ],
  [
    { type: 'link', text: 'See', media, link: { title: 'Fjords', description: 'in May' } },
    { text: 'SeeFjords in May' },
  ],
])('hashtags for %j are asked with %j', (version, subject) => {
  expect(subjectOf(version as Version | undefined)).toEqual(subject);
});
