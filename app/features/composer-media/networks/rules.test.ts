import { offersReminder } from '@/features/composer-state';
import type { Account, CreatorInfo, PostDetails, PostKind, Provider, Version } from '@/foundation/records';
import { isKindClosed, shownKind } from '../kinds/kinds';
import { account, photos, postOf } from '../testing';
import { boundsOf } from './google/eventDates';
import { linkInBioReach, offersDocument } from './optionRules';
import { correctionsOf } from './tiktok/tikTokRules';

const ofKind = (type?: PostKind): Version => ({ type: 'status', details: { type } });

test.each<[Provider, PostKind | undefined, PostKind | undefined]>([
  ['twitter', 'automatic_long_post', 'post'],
  ['youtube', undefined, 'video'],
  ['google', undefined, 'update'],
  ['facebook', 'story', 'story'],
  ['default', 'reel', undefined],
])('%s with the kind %s shows the tab %s', (provider, stored, shown) => {
  expect(shownKind(provider, ofKind(stored))).toBe(shown);
});

test.each<[Provider, PostKind, Version['type'], boolean]>([
  ['instagram', 'post', 'video', true],
  ['instagram', 'story', 'video', false],
  ['facebook', 'reel', 'link', true],
  ['facebook', 'story', 'carousel', true],
  ['facebook', 'post', 'link', false],
  ['google', 'event', 'link', false],
])('on %s the tab %s of a %s is closed: %s', (provider, kind, type, isClosed) => {
  expect(isKindClosed(provider, kind, { type }, true)).toBe(isClosed);
});

test.each<[Provider, PostKind | undefined, Account['type'][], boolean]>([
  ['instagram', 'post', [], false],
  ['instagram', 'story', [], true],
  ['youtube', 'short', [], true],
  ['tiktok', undefined, [], true],
  ['default', 'reel', [], false],
  ['facebook', 'reel', [], true],
  ['facebook', 'reel', ['fb_page', 'fb_group'], true],
  ['facebook', 'reel', ['fb_group'], false],
  ['facebook', 'story', ['fb_page', 'fb_profile'], false],
])('%s offers a reminder for a %s to %j: %s', (provider, kind, types, isOffered) => {
  const accounts = types.map(type => account('facebook', { type }));
  expect(offersReminder(provider, ofKind(kind), accounts)).toBe(isOffered);
});

test.each<[Partial<Version>, boolean]>([
  [{}, false],
  [photos(1), true],
  [{ ...photos(1), type: 'gif' }, false],
  [{ ...photos(1), state: 'scheduled' }, true],
  [{ ...photos(1), state: 'published' }, false],
])('LinkedIn offers a document, case %#', (version, isOffered) => {
  expect(offersDocument(postOf('linkedin', version))).toBe(isOffered);
});

test.each<[Provider, Version, boolean[], string]>([
  ['pinterest', { type: 'video' }, [], 'all'],
  ['pinterest', { type: 'status' }, [], 'none'],
  ['instagram', { type: 'photo' }, [true, false], 'some'],
  ['instagram', { type: 'photo' }, [false], 'none'],
  ['instagram', { type: 'photo', details: { reminder: true } }, [true], 'none'],
])('the address of %s with %j and bios %j reaches %s', (provider, version, bios, reach) => {
  const accounts = bios.map(link_in_bio => account('instagram', { link_in_bio }));
  expect(linkInBioReach(provider, version, accounts)).toBe(reach);
});

const info: CreatorInfo = {
  privacy_level_options: ['FOLLOWER_OF_CREATOR', 'SELF_ONLY'],
  comment_disabled: false,
  duet_disabled: true,
  stitch_disabled: false,
};
const chosen: PostDetails = { privacy: 'SELF_ONLY', comment: false };

test.each<[PostDetails, CreatorInfo | undefined, boolean, PostDetails]>([
  [{}, info, false, { privacy: 'FOLLOWER_OF_CREATOR', comment: true }],
  [{ reminder: true }, info, true, {}],
  [{ privacy: 'PUBLIC_TO_EVERYONE' }, info, true, { privacy: 'FOLLOWER_OF_CREATOR' }],
  [chosen, info, false, {}],
  [chosen, undefined, false, {}],
  [{ privacy: 'SELF_ONLY' }, { ...info, comment_disabled: true }, false, {}],
  [{ ...chosen, duet: true, stitch: true }, info, true, { duet: false }],
  [{ ...chosen, paid: true }, info, false, { paid: undefined }],
  [{ ...chosen, paid: true, hasDiscloseVideoContent: true }, info, false, {}],
])("TikTok's %j is corrected, case %#", (details, creator, editMode, corrections) => {
  expect(correctionsOf(details, creator, editMode)).toStrictEqual(corrections);
});

test("an event's start and end keep five minutes from each other and from now", () => {
  const at = (clock: string) => Date.parse(`2026-03-05T${clock}:00Z`);
  const details = { start: '2026-03-05T11:00:00+01:00', end: '2026-03-05T18:00:00Z' };
  expect(boundsOf('start', details, at('08:00'))).toEqual({ minimumDate: at('08:05'), maximumDate: at('17:55') });
  expect(boundsOf('end', details, at('08:00'))).toEqual({ minimumDate: at('10:05') });
  expect(boundsOf('end', {}, at('08:00'))).toEqual({ minimumDate: at('08:05') });
});
