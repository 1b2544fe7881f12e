import type { Account, Customizations, Version } from '@/foundation/records';
import { isShareSource, takesAutoDelete, takesComments, takesLocation, takesSignature } from './accountOptions';
import { account, facebook, instagram, linkedin, x } from './testing';

const rules = {
  place: takesLocation,
  signature: takesSignature,
  delete: takesAutoDelete,
  comments: takesComments,
  share: isShareSource,
};
const story = { details: { type: 'story' } } as const;
const group = account(7, 'facebook', { type: 'fb_group' });

test.each<[string, Account, Partial<Version>, string]>([
  ['a Facebook page', facebook, {}, 'place signature delete comments share'],
  ['a Facebook story', facebook, story, 'signature'],
  ['a Facebook GIF', facebook, { type: 'gif' }, 'signature delete comments share'],
  ['a Facebook group', group, {}, 'signature share'],
  [
    'a group that a page runs',
    { ...group, admins: [{ id: 1, name: '', default: true, type: 'fb_page' }] },
    {},
    'signature comments share',
  ],
  ['a Facebook profile', { ...group, type: 'fb_profile' }, {}, 'signature share'],
  ['Instagram', instagram, {}, 'place signature comments share'],
  ['an Instagram reel', instagram, { type: 'video', details: { type: 'reel' } }, 'signature comments share'],
  ['an Instagram story', instagram, story, 'signature'],
  ['Threads', account(8, 'threads'), {}, 'place signature comments share'],
  ['X', x, {}, 'delete comments share'],
  ['X with Premium', { ...x, premium: true }, {}, 'signature delete comments share'],
  ['LinkedIn, reusing a story', linkedin, story, 'signature delete comments share'],
  ['Bluesky', account(9, 'bluesky'), {}, 'delete comments share'],
  ['TikTok', account(10, 'tiktok'), {}, 'signature share'],
  ['Pinterest', account(11, 'pinterest'), {}, 'signature delete share'],
  ['Google', account(12, 'google'), {}, 'signature delete share'],
])('the options of %s', (_name, selected, version, expected) => {
  const versions: Customizations = { default: { type: 'status' }, [selected.provider]: { type: 'photo', ...version } };
  const taken = Object.entries(rules).filter(([, takes]) => takes(selected, versions));
  expect(taken.map(([option]) => option).join(' ')).toBe(expected);
});
