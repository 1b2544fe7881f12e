import type { Account, Network, Provider, Version } from '@/foundation/records';
import { filePickerActions } from '@/foundation/tables/mediaSources';
import { account, photos, postOf } from '../testing';
import { accessoryState, firstLanguage, shownAccessories, type AccessoryId } from './accessoryRules';
import { mayAddMedia, mediaSourcesOf } from './addMediaRules';

const page = account('facebook', { type: 'fb_page' });
const sponsoring = { ...page, sponsored_content: true };
const one = (network: Network): [Provider, Account[]] => [network, [account(network)]];

test.each<[Provider, Account[], Partial<Version>, string]>([
  ['default', [], {}, ''],
  ['default', [account('twitter'), account('linkedin')], {}, 'polls'],
  ['default', [account('twitter'), page], {}, ''],
  ['facebook', [account('facebook', { type: 'fb_profile' })], {}, ''],
  ['facebook', [page], {}, 'backgrounds'],
  ['facebook', [page, sponsoring], {}, 'backgrounds branded_content'],
  ['facebook', [sponsoring], { details: { type: 'reel' } }, ''],
  ['facebook', [sponsoring], { details: { type: 'story' } }, ''],
  [...one('bluesky'), {}, 'languages'],
  [...one('mastodon'), {}, 'languages polls'],
  [...one('linkedin'), {}, 'polls'],
  [...one('twitter'), {}, 'polls x_communities'],
  [...one('instagram'), {}, ''],
])('the chips of %s, case %#', (provider, accounts, version, chips) => {
  expect(shownAccessories(postOf(provider, version, accounts)).join(' ')).toBe(chips);
});

test.each<[AccessoryId, Partial<Version>, string]>([
  ['polls', {}, ''],
  ['polls', { type: 'photo' }, 'disabled'],
  ['polls', { type: 'poll' }, 'selected'],
  ['polls', { state: 'scheduled' }, 'disabled'],
  ['polls', { type: 'poll', state: 'published' }, 'selected'],
  ['backgrounds', { type: 'photo' }, 'disabled'],
  ['backgrounds', { details: { text_format_preset_id: '1' } }, 'selected'],
  [
    'branded_content',
    { state: 'published', details: { sponsor: { id: '1', name: 'A', boost: true } } },
    'disabled selected',
  ],
  ['branded_content', { state: 'published_deleted' }, ''],
  ['x_communities', { state: 'published', details: { community: { name: 'A' } } }, 'selected'],
])('the chip %s of %j is "%s"', (id, version, marks) => {
  const state = accessoryState(postOf('twitter', version), id);
  expect(state).toEqual({ disabled: marks.includes('disabled'), selected: marks.includes('selected') });
});

test.each<[Provider, Partial<Version>, boolean]>([
  ['twitter', photos(3), true],
  ['twitter', photos(4), false],
  ['google', photos(1), false],
  ['default', photos(200), true],
  ['wordpress_basic', photos(2), true],
  ['linkedin', photos(9), false],
  ['linkedin', { ...photos(99), details: { type: 'document' } }, true],
  ['linkedin', { ...photos(100), details: { type: 'document' } }, false],
  ['facebook', { ...photos(2), details: { type: 'story' } }, true],
  ['facebook', { ...photos(1), details: { type: 'story', reminder: true } }, false],
  ['facebook', { details: { type: 'story', reminder: true } }, true],
  ['facebook', { details: { text_format_preset_id: '1' } }, false],
  ['default', { details: { text_format_preset_id: '1' } }, true],
  ['facebook', { type: 'video' }, false],
  ['facebook', { type: 'gif' }, false],
  ['facebook', { type: 'link' }, false],
  ['facebook', { type: 'carousel' }, false],
  ['mastodon', { type: 'poll' }, false],
  ['facebook', { state: 'scheduled' }, true],
  ['facebook', { state: 'published_hidden' }, false],
  ['facebook', { state: undefined }, false],
])('room for media on %s, case %#', (provider, version, hasRoom) => {
  expect(mayAddMedia(postOf(provider, version))).toBe(hasRoom);
});

test('a common poll leaves room for the media of a network without polls', () => {
  const beside = (other: Account) => mayAddMedia(postOf('default', { type: 'poll' }, [account('twitter'), other]));
  expect([beside(page), beside(account('mastodon'))]).toEqual([true, false]);
});

test.each<[Provider, Partial<Version>, keyof typeof filePickerActions]>([
  ['instagram', {}, 'instagram'],
  ['facebook', { details: { type: 'reel' } }, 'reels'],
  ['default', { details: { type: 'reel' } }, 'default'],
  ['wordpress_oauth', {}, 'default'],
])('the sources of %s with %j are those of %s', (provider, version, entry) => {
  expect(mediaSourcesOf(postOf(provider, version))).toEqual(filePickerActions[entry]);
});

test("only a new post starts in its account's language", () => {
  const accounts = [account('bluesky'), account('mastodon', { language: 'DE' })];
  expect(firstLanguage(postOf('mastodon', {}, accounts))).toBe('de');
  expect(firstLanguage(postOf('bluesky', {}, accounts))).toBe('en');
  expect(firstLanguage(postOf('mastodon', { state: 'scheduled' }, accounts))).toBe('en');
});
