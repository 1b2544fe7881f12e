import { AppStrings, translate } from '@/i18n';
import { badgeOf, messagesOf, type MessageSources } from './messages';
import { account } from '../testing';

const refused = { instagram: { post: true, story: false } };
const post: MessageSources = {
  customizing: false,
  selectedAccounts: [account(1, 'facebook', { type: 'fb_group' })],
  customizations: {
    default: { type: 'photo' },
    facebook: { type: 'photo', details: { type: 'story' } },
    instagram: { type: 'photo', details: { type: 'story' } },
    linkedin: { type: 'photo' },
    twitter: { type: 'photo' },
  },
  failures: [
    { account_id: 1, account_name: 'Shop', provider: 'facebook', message: 'Gone' },
    { account_id: 2, provider: 'twitter', message: 'Duplicate' },
  ],
  mediaFailures: [refused, refused, 'linkedin'],
  mediaWarnings: ['twitter'],
  textWarnings: ['twitter'],
};
const story = `error ${translate(AppStrings.MEDIA_PHOTO_INSTAGRAM_STORY_ERROR)}`;
const twitter = [
  'warning Twitter: Only the first 4 photos will get published',
  'warning Twitter: Text will be truncated',
];

test.each([
  ['default', ['error Shop: Gone', 'error Duplicate', story, ...twitter], undefined],
  ['facebook', ['error Shop: Gone', 'warning The story will be posted as a normal post to the group'], 'error'],
  ['instagram', [story], 'error'],
  ['linkedin', [], 'error'],
  ['twitter', ['error Duplicate', ...twitter], 'warning'],
] as const)('the messages of the page %s', (page, messages, badge) => {
  const listed = messagesOf({ ...post, customizing: page !== 'default' }, page, translate);
  expect(listed.map(({ type, text }) => `${type} ${text}`)).toEqual(messages);
  if (page !== 'default') expect(badgeOf(post, page)).toBe(badge);
});
