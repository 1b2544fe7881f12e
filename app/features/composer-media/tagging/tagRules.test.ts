import type { Media, Network } from '@/foundation/records';
import { account, medium } from '../testing';
import { taggingFeature, type TaggingTab } from './tagging';
import { hasRoom, offeredCatalogs, pointOf, supportingAccounts, withProduct, withUser } from './tagRules';

const tabOf = (network: Network, key: TaggingTab['key']) => taggingFeature[network]!.tabs.find(tab => tab.key === key)!;

test.each<[Network, TaggingTab['key'], Media['type'], number, number, boolean]>([
  ['instagram', 'people', 'photo', 1, 18, true],
  ['instagram', 'people', 'photo', 2, 18, false],
  ['instagram', 'people', 'gif', 0, 0, false],
  ['instagram', 'products', 'photo', 4, 10, true],
  ['instagram', 'products', 'photo', 5, 0, false],
  ['facebook', 'collaborators', 'video', 0, 0, true],
  ['facebook', 'collaborators', 'video', 1, 0, false],
  ['facebook', 'collaborators', 'photo', 0, 0, false],
  ['twitter', 'people', 'photo', 3, 7, false],
])('%s, %s on a %s with %i of its own and %i on other items: room is %s', (network, key, type, own, others, isRoom) => {
  const tab = tabOf(network, key);
  const tagged = (id: number, length: number) =>
    medium({ id, type, [tab.tagsKey]: Array.from({ length }, () => ({})) });
  // The item's saved tags don't count, though the store holds another record of it by now.
  expect(hasRoom(tab, tagged(1, 9), own, [tagged(2, others), tagged(1, 9)])).toBe(isRoom);
});

test('an account connected without Facebook tags only people', () => {
  const accounts = [account('instagram', { instagram_api: true }), account('twitter')];
  const count = (key: TaggingTab['key']) => supportingAccounts(accounts, 'instagram', tabOf('instagram', key)).length;
  expect([count('people'), count('collaborators'), count('products')]).toEqual([1, 0, 0]);
});

test.each([
  [6, 4, undefined],
  [6, 50, { x: 0.03, y: 0.5 }],
  [-3, 101, { x: 0, y: 1 }],
])('a tap at %i, %i places %j', (left, top, point) => {
  expect(pointOf(left, top, { width: 200, height: 100 })).toEqual(point);
});

test('tagging again moves the tag to the end, but typed names add up', () => {
  const tags = [{ id: 'jane', x: 0.1 }, { username: 'tom' }];
  expect(withUser(tags, { id: 'jane', x: 0.9 })).toEqual([{ username: 'tom' }, { id: 'jane', x: 0.9 }]);
  expect(withUser(tags, { username: 'ann' })).toHaveLength(3);

  const product = { account_id: 1, catalog_name: 'Tours', product_id: 5, product_name: 'Kayak' };
  expect(withProduct([product], { ...product, account_id: 2 })).toMatchObject([{ account_id: 2 }]);
});

test('catalogs and products are ordered as in a dictionary, without the empty ones', () => {
  const catalog = (catalog_name: string, ...names: string[]) => ({
    catalog_name,
    products: names.map(name => ({ product_id: name, product_name: name })),
  });
  expect(offeredCatalogs([catalog('Summer', 'Zip', 'éclair'), catalog('Empty'), catalog('autumn', 'Hat')])).toEqual([
    catalog('autumn', 'Hat'),
    catalog('Summer', 'éclair', 'Zip'),
  ]);
});
