import type { NewPostState } from '@/features/composer-state';
import type { Account, Version } from '@/foundation/records';
import { AppStrings } from '@/i18n';
import { optionEntries, refusalOf } from './options';
import { account, status } from '../testing';

const post = (more: Partial<NewPostState>, ...accounts: Account[]) =>
  ({
    customizations: { default: status },
    customizingProvider: accounts.length === 1 ? accounts[0]?.provider : 'default',
    selectedAccounts: accounts,
    selectedProviders: accounts.map(({ provider }) => provider),
    ...more,
  }) as NewPostState;
const [facebook, instagram] = [account(1, 'facebook'), account(2, 'instagram')];
const story: Version = { type: 'photo', details: { type: 'story' } };
const stories = { customizations: { default: story, facebook: story, instagram: story } };

test('a hidden option keeps its place, and a published post has few', () => {
  const inRow = optionEntries(post({}), 6).filter(({ isInRow }) => isInRow);
  expect(inRow.map(({ name }) => name)).toEqual(['aiAssist', 'hashtag', 'labels', 'mediaOptions']);
  const published = post({ editMode: true, customizations: { default: { ...status, state: 'published' } } }, facebook);
  expect(optionEntries(published, 6).map(({ name }) => name)).toEqual(['aiAssist', 'hashtag', 'labels', 'location']);
});

test.each([
  ['signature', post({}, account(1, 'bluesky'), account(2, 'twitter')), 'NEW_POST_SIGNATURES_NOT_SUPPORTED'],
  ['signature', post({}, account(1, 'twitter', { premium: true })), undefined],
  ['mediaOptions', post({}, facebook), 'NEW_POST_UPLOAD_MEDIA_FIRST'],
  ['delayBetweenAccounts', post({}, facebook), 'NEW_POST_TWO_OR_MORE_ACCOUNTS_SELECTED'],
  ['autoShare', post(stories, facebook), 'NEW_POST_AUTOSHARE_DOES_NOT_SUPPORT_FACEBOOK'],
  ['autoShare', post(stories, facebook, instagram), undefined],
  ['autoDelete', post({}), 'NEW_POST_AT_LEAST_ONE_ACCOUNT_SELECTED'],
] as const)('refusal %#: %s', (name, state, refusal) => {
  expect(refusalOf(name, state)).toBe(refusal && AppStrings[refusal]);
});
