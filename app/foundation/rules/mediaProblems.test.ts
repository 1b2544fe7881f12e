import { AppStrings } from '@/i18n';
import type { AccountType, Customizations, Media, Network, PostDetails, PostType, Version } from '../records';
import {
  getMediaFailure,
  getMediaFailures,
  getMediaWarning,
  getMediaWarnings,
  mediaWarningMessage,
} from './mediaProblems';

const item = (validity?: Media['validity']): Media => ({ id: 1, type: 'photo', path: 'a.jpg', validity });
const items = (count: number) => Array.from({ length: count }, () => item());
const post = (versions: Partial<Customizations>): Customizations => ({ default: { type: 'status' }, ...versions });

describe('failures', () => {
  const noReel = { facebook: { post: true, reel: false } };

  test('a refusing network is listed once, a verdict by kind for each item, and only under its own version', () => {
    const media = [item({ ...noReel, twitter: false, threads: false }), item({ ...noReel, twitter: false }), item()];
    const versions = post({ twitter: { type: 'photo', media }, facebook: { type: 'photo', media } });
    expect(getMediaFailures(versions)).toEqual(['twitter', noReel, noReel]);
  });

  test.each<[string, Network, PostType, PostDetails['type'], Media['validity'][], unknown]>([
    [
      'a kind that is refused',
      'facebook',
      'photo',
      'reel',
      [noReel],
      { key: AppStrings.MEDIA_PHOTO_FACEBOOK_REEL_ERROR },
    ],
    ['a kind that is accepted', 'facebook', 'photo', 'post', [noReel], undefined],
    [
      'a kind that is not named',
      'facebook',
      'photo',
      'story',
      [noReel],
      { key: AppStrings.MEDIA_PHOTO_FACEBOOK_STORY_ERROR },
    ],
    ['no kind chosen yet', 'facebook', 'photo', undefined, [noReel], undefined],
    [
      'only the second item refused',
      'facebook',
      'photo',
      'post',
      [noReel, { facebook: { post: false } }],
      { key: AppStrings.MEDIA_PHOTO_FACEBOOK_POST_ERROR },
    ],
    [
      'a network that refuses',
      'twitter',
      'video',
      'post',
      [{ twitter: false }],
      { key: AppStrings.MEDIA_VIDEO_TWITTER_ERROR },
    ],
    [
      'a network with kinds that refuses them all',
      'instagram',
      'gif',
      'story',
      [{ instagram: false }],
      { key: AppStrings.MEDIA_GIF_INSTAGRAM_STORY_ERROR },
    ],
    ['a refusal without a message', 'linkedin', 'photo', undefined, [{ linkedin: false }], { key: undefined }],
    ['a network that is not named', 'threads', 'photo', undefined, [{ twitter: false }], undefined],
  ])('%s', (_case, network, type, kind, verdicts, expected) => {
    const failures = getMediaFailures(post({ [network]: { type, media: verdicts.map(item) } }));
    expect(getMediaFailure(failures, network, type, { type: kind })).toStrictEqual(expected);
  });

  test('the failures of one network leave the others alone', () => {
    expect(getMediaFailure(['twitter', noReel], 'instagram', 'photo', { type: 'reel' })).toBeUndefined();
  });
});

describe('warnings', () => {
  test.each<[Network, string, boolean, Version]>([
    ['twitter', 'four photos', false, { type: 'photo', media: items(4) }],
    ['twitter', 'five photos', true, { type: 'photo', media: items(5) }],
    ['twitter', 'five videos', false, { type: 'video', media: items(5) }],
    ['telegram', 'too many photos, but no message', false, { type: 'photo', media: items(11) }],
    ['linkedin', 'ten photos', true, { type: 'photo', media: items(10) }],
    ['linkedin', 'a document of 100', false, { type: 'photo', media: items(100), details: { type: 'document' } }],
    ['linkedin', 'a document of 101', true, { type: 'photo', media: items(101), details: { type: 'document' } }],
    ['facebook', 'a post of 200', false, { type: 'photo', media: items(200), details: { type: 'post' } }],
    ['facebook', 'a story of two', true, { type: 'photo', media: items(2), details: { type: 'story' } }],
    [
      'facebook',
      'a reminder story of two',
      false,
      { type: 'photo', media: items(2), details: { type: 'story', reminder: true } },
    ],
    ['linkedin', 'an option of 31', true, { type: 'poll', options: ['a', 'x'.repeat(31)] }],
    ['twitter', 'an option of 25', false, { type: 'poll', options: ['x'.repeat(25)] }],
    ['twitter', 'the options of a former poll', false, { type: 'status', options: ['x'.repeat(26)] }],
  ])('%s with %s: %s', (network, _case, warned, version) => {
    expect(getMediaWarnings(post({ [network]: version }))).toEqual(warned ? [network] : []);
  });

  test("LinkedIn's document does not raise the limit of another network", () => {
    const version: Version = { type: 'photo', media: items(20), details: { type: 'document' } };
    expect(getMediaWarnings(post({ default: version, linkedin: version, twitter: version }))).toEqual(['twitter']);
  });

  test.each<[AccountType[] | undefined, boolean]>([
    [['fb_page', 'fb_group'], true],
    [['fb_profile', 'fb_page'], true],
    [['fb_page', 'fb_page'], false],
    [['fb_group'], false],
    [undefined, false],
  ])('a text background for %j: %s', (types, warned) => {
    const versions = post({ facebook: { type: 'status', details: { text_format_preset_id: '106018623298955' } } });
    expect(
      getMediaWarnings(
        versions,
        types?.map(type => ({ type })),
      ),
    ).toEqual(warned ? ['facebook'] : []);
  });

  test.each<[Network, PostType, string | undefined, boolean]>([
    ['facebook', 'photo', AppStrings.MEDIA_PHOTO_FACEBOOK_WARNING, true],
    ['facebook', 'status', AppStrings.MEDIA_BACKGROUNDS_FACEBOOK_WARNING, false],
    ['twitter', 'poll', AppStrings.MEDIA_POLLS_TWITTER_WARNING, false],
    ['twitter', 'video', undefined, false],
  ])('the message for a %s %s', (network, type, message, isAboutMedia) => {
    expect(mediaWarningMessage(network, type)).toBe(message);
    expect(getMediaWarning([network], network, type)).toBe(isAboutMedia ? message : undefined);
    expect(getMediaWarning([], network, type)).toBeUndefined();
  });
});
