import type { Customizations, SelectedAccount, Version } from '@/foundation/records';
import type { PostAction } from '@/foundation/tables/postActions';
import { AppStrings, translate, type TextKey } from '@/i18n';
import { validatePost } from './validatePost';

type Accounts = Pick<SelectedAccount, 'provider' | 'selectedAlbumId'>[];

const blank: Version = { type: 'status', text: '' };
const status: Version = { type: 'status', text: 'Hello' };
const photo: Version = { type: 'photo', text: '', media: [{ id: 1, type: 'photo', path: 'a.jpg' }] };
const video: Version = { type: 'video' };
const link: Version = { type: 'link' };
const gif: Version = { type: 'gif' };
const withBoard: Accounts = [{ provider: 'twitter' }, { provider: 'pinterest', selectedAlbumId: 5 }];

const errors = (versions: Partial<Customizations>, accounts = withBoard, action: PostAction = 'schedule') =>
  validatePost({ default: blank, ...versions }, accounts, action, translate);

const BLANK = AppStrings.NEW_POST_STATUS_UPDATES_CANT_BE_BLANK;
const PIN = AppStrings.NEW_POST_PINTEREST_PINS_REQUIRE_MEDIA_AND_BOARD;
const POLL = AppStrings.NEW_POST_ADD_TEXT_FOR_POLLS_ON_MASTODON_TWITTER;
const INSTAGRAM = AppStrings.NEW_POST_UPLOAD_AT_LEAST_ONE_MEDIA_FOR_INSTAGRAM;
const GOOGLE_VIDEO = AppStrings.NEW_POST_GOOGLE_MY_BUSINESS_VIDEOS_NOT_SUPPORTED;

test.each<[PostAction, boolean]>([
  ['publish', true],
  ['schedule', true],
  ['recycling', true],
  ['draft', false],
  ['draft_private', false],
  ['draft_public', false],
])('"%s" needs an account: %s', (action, needsOne) => {
  expect(errors({}, [], action)).toEqual(needsOne ? [translate(AppStrings.NEW_POST_PLEASE_SELECT_AN_ACCOUNT)] : []);
});

test.each<[string, Partial<Customizations>, TextKey[]]>([
  ['texts', { telegram: status, mastodon: status, threads: status, bluesky: status, google: status }, []],
  ['photos', { instagram: photo, tiktok: photo, pinterest: photo, facebook: photo }, []],
  ['videos', { youtube: video, tiktok: video, pinterest: video, instagram: video }, []],
  ['each blank status', { facebook: blank, linkedin: blank }, [BLANK, BLANK]],
  ['a blank status where it is allowed', { google: blank, wordpress_basic: blank }, []],
  ['a status whose text is missing', { facebook: { type: 'status' } }, []],
  ['a blank status on Instagram', { instagram: blank }, [INSTAGRAM]],
  ['a link on Instagram', { instagram: link }, [INSTAGRAM]],
  ['a blank status on TikTok', { tiktok: blank }, [BLANK, AppStrings.NEW_POST_UPLOAD_MEDIA_FOR_TIKTOK]],
  ['a link on YouTube', { youtube: link }, [AppStrings.NEW_POST_UPLOAD_VIDEO_FOR_YOUTUBE]],
  ['a status on Pinterest', { pinterest: status }, [PIN]],
  ['a video on Google', { google: video }, [GOOGLE_VIDEO]],
  ['a Google photo', { google: { ...photo, details: { type: 'photo' } } }, []],
  [
    'a Google photo without one',
    { google: { ...status, media: [], details: { type: 'photo' } } },
    [AppStrings.NEW_POST_UPLOAD_PHOTO_FOR_GMB],
  ],
  ['two polls without text', { twitter: { type: 'poll', text: '' }, mastodon: { type: 'poll' } }, [POLL]],
  [
    'polls that need no more text',
    { twitter: { type: 'poll', text: 'Tea?' }, linkedin: { type: 'poll', text: '' } },
    [],
  ],
  [
    'general errors before those of each network',
    { instagram: blank, facebook: blank, mastodon: { type: 'poll' }, google: video },
    [GOOGLE_VIDEO, POLL, INSTAGRAM, BLANK],
  ],
])('%s', (_case, versions, keys) => {
  expect(errors(versions)).toEqual(keys.map(key => translate(key)));
});

test('a pin needs a board', () => {
  expect(errors({ pinterest: photo }, [{ provider: 'pinterest' }])).toEqual([translate(PIN)]);
});

test('one text names all networks that take no GIF', () => {
  expect(errors({ default: gif, twitter: gif, instagram: gif, pinterest: gif })).toEqual([
    'Gifs are not allowed for the following selected social networks: Instagram, Pinterest',
    translate(PIN),
  ]);
});
