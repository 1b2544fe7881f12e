import { exchange, launchSignedIn } from '@/core/testing';
import type { Provider } from '@/foundation/records';
import { clearMentions, getMentions, getMentionsForPostMembers } from './actions';
import { getShortcodes, mentionFor } from './rules';

test.each([
  ['twitter', '@jane'],
  ['bluesky', 'jane.example.com'],
  ['facebook', 'Jane Doe'],
] as const)('on %s a mention reads %s', (provider, name) => {
  expect(mentionFor(provider, { id: 'jane', name: 'Jane Doe', username: 'jane.example.com' })).toEqual({
    id: 'jane',
    name,
  });
});

test('shortcodes come from the accounts concerned, once each, the longer name first', () => {
  const facebook = { provider: 'facebook' as const, shortcodes: [{ name: 'Promo' }, { name: 'phone' }] };
  const twitter = { provider: 'twitter' as const, shortcodes: [{ name: 'promo' }, { name: 'promo2' }] };
  const all = [facebook, twitter, { provider: 'google' as const }];
  const names = (keyword: string, provider: Provider, selected: typeof all) =>
    getShortcodes(keyword, provider, selected, all).map(({ id }) => id);

  expect(names('RO', 'default', [])).toEqual(['promo2', 'Promo']);
  expect(names('p', 'default', [facebook])).toEqual(['phone', 'Promo']);
  expect(names('p', 'twitter', all)).toEqual(['promo2', 'promo']);
  expect(names('.', 'default', all)).toEqual([]);
});

test('the slice holds the newest answer, and nothing after a failure', async () => {
  const app = await launchSignedIn();
  void app.dispatch(getMentions('j', 'twitter'));
  void app.dispatch(getMentions('jx', 'twitter', false));
  const [older, newer] = [await app.service.next(), await app.service.next()];
  expect([older.line, newer.line]).toEqual([
    'GET /api/v1/mentions/twitter?q=j',
    'GET /api/v1/mentions/twitter?q=jx&mentioning=false',
  ]);
  await newer.answer([]);
  await older.answer([{ id: 'jane' }]);
  app.dispatch(clearMentions());
  expect(app.state().mentions).toEqual({ mentions: [], noMentions: true, mentionsLoading: false });

  await exchange(app, app.dispatch(getMentionsForPostMembers(4)), [{ id: 1 }]);
  expect(app.state().mentions.membersForPost).toHaveLength(1);
  await exchange(app, app.dispatch(getMentionsForPostMembers(5)), {}, { status: 500 });
  await exchange(app, app.dispatch(getMentions('j', 'twitter')), {}, { status: 500 });
  expect(app.state().mentions).toEqual({ mentions: [], membersForPost: [], mentionsLoading: false });
});
