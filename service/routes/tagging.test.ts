import type { ProductCatalog } from '@/foundation/records';

import { objectionTo } from '../state/postContent';
import { first, withService } from '../testing/client';

const { workspace, as } = withService();

const named = (name: string) => first(workspace().accounts, account => account.name === name);
const search = (name: string, who: 'demo' | 'client' = 'demo') =>
  as(who)<ProductCatalog[]>(`GET mentions/instagram_products?account_id=${named(name).id}&query=TOUR`);

test('each shop has its own catalogs, and is closed to those who lack its account', async () => {
  const sizes = async (name: string) => (await search(name)).body.map(({ products }) => products.length);
  expect(await sizes('northlight.travel')).toEqual([2, 1, 0, 0]);
  expect(await sizes('northlight.gear')).toEqual([1, 1]);
  expect((await search('maya.outside')).status).toBe(422);
  expect((await search('northlight.gear', 'client')).status).toBe(404);
});

test.each([
  ['Northlight Store Berlin-Mitte', { type: 'event', title: ' ', start: 'a', end: 'b' }, /title/],
  ['Northlight Store Berlin-Mitte', { type: 'offer', title: 'Sale', start: 'a' }, /end date/],
  ['northlight.clips', { privacy: 'MUTUAL_FOLLOW_FRIENDS' }, /privacy level/],
] as const)('the network of %s refuses %j', (name, details, reason) => {
  expect(objectionTo(named(name), { type: 'status', details })).toMatch(reason);
});
