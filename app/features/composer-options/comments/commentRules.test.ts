import { photo, upload } from '@/features/composer-state/testing';
import type { FollowUpComment } from '@/foundation/records';
import { commentOf, commentsToStore, draftOf, type CommentDraft } from './commentRules';

test.each<[string, Partial<CommentDraft>, Partial<FollowUpComment> | undefined]>([
  ['nothing', { hasDelay: true, duration: '' }, undefined],
  ['a running upload', { text: 'PS', medium: { uploadInfo: upload('a') } }, undefined],
  ['a medium alone', { medium: photo(1) }, { media: photo(1) }],
  ['a delay alone', { duration: '05' }, { delay: { duration: '05', unit: 'Minute' } }],
  ['an emptied delay', { text: 'PS', duration: '' }, { text: 'PS' }],
])('the comment of a draft with %s', (_name, draft, expected) => {
  const blank = { text: '', media: [], delay: { duration: 0, unit: 'Minute' }, language: 'en' };
  expect(commentOf({ ...draftOf(), ...draft })).toEqual(expected && { ...blank, ...expected });
});

test('empty lists are stored only beside a comment', () => {
  const comments = { 1: [], 2: [commentOf({ ...draftOf(), text: 'PS' })!] };
  expect(commentsToStore(comments)).toEqual(comments);
  expect(commentsToStore({ 1: [] })).toBeUndefined();
});
