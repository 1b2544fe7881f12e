import { characterLimitOf, checkShowTitle, showsReminderNotice, showsText } from './editorRules';
import { account, status } from '../testing';

test.each([
  ['instagram', { type: 'photo', details: { type: 'story' } }, false, false],
  ['instagram', { type: 'photo', details: { type: 'story', reminder: true } }, true, false],
  ['facebook', { type: 'video', details: { type: 'story', reminder: true } }, false, false],
  ['facebook', { type: 'video', details: { type: 'post' } }, true, true],
  ['tiktok', { type: 'video', details: { reminder: true } }, false, false],
  ['tiktok', { type: 'photo', details: { reminder: true } }, true, true],
  ['mastodon', status, true, true],
] as const)('the fields of %s for %j', (provider, version, hasText, hasTitle) => {
  expect([showsText(provider, version), checkShowTitle(provider, version)]).toEqual([hasText, hasTitle]);
});

test('limit and reminder follow the selected accounts', () => {
  const servers = [account(1, 'mastodon', { characters: 5000 }), account(2, 'mastodon', { characters: 700 })];
  expect(characterLimitOf('mastodon', status, servers)).toBe(700);
  const [profile, page] = [account(1, 'facebook', { type: 'fb_profile' }), account(2, 'facebook', { type: 'fb_page' })];
  expect([[profile], [profile, page]].map(chosen => showsReminderNotice('facebook', chosen))).toEqual([true, false]);
});
