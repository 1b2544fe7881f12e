// What a post can be tied to besides people: the communities of X, and the products of an Instagram shop.
import type { Community, ProductCatalog } from '@/foundation/records';

import { is } from '../http/is';
import { find, refuse } from '../http/reply';
import { route } from '../http/route';
import { accountsOf } from '../state/rights';

const communities: [name: string, members: number][] = [
  ['Slow Travel', 48_200],
  ['Travel Photography', 131_000],
  ['Nordic Outdoors', 9_400],
  ['Night Trains of Europe', 12_700],
  ['Travel Marketers and Independent Tour Operators of Northern Europe', 860],
];

/** By the account's name. Any other account has a shop without products. */
const shops: Partial<Record<string, Record<string, string[]>>> = {
  'northlight.travel': {
    'Summer tours': ['Midnight sun kayak tour', 'Fjord cruise, 3 days', 'Lofoten hiking tour'],
    'autumn tours': ['Northern lights tour', 'Aurora photo workshop'],
    'Winter tours': [],
    Vouchers: ['Gift voucher 50', 'Gift voucher 100'],
  },
  'northlight.gear': {
    Backpacks: ['Touring pack 45 l', 'Daypack 18 l'],
    Clothing: ['Merino beanie', 'Rain shell', 'Touring gloves'],
  },
};

const holds = (text: string, term: string) => text.toLowerCase().includes(term.trim().toLowerCase());

export const taggingRoutes = [
  route.workspace('GET /api/v1/mentions/twitter_communities', { query: { q: is.filled } }, ({ query }): Community[] =>
    communities
      .map(([name, member_count], index) => ({
        id: `149344683721418${index}`,
        name,
        info: `${member_count.toLocaleString('en')} members`,
        member_count,
      }))
      .filter(({ name }) => holds(name, query.q)),
  ),

  route.workspace(
    'GET /api/v1/mentions/instagram_products',
    { query: { account_id: is.id, query: is.filled } },
    ({ workspace, member, query }): ProductCatalog[] => {
      const account = find(accountsOf(workspace, member), query.account_id, 'Account');
      if (account.provider !== 'instagram' || account.instagram_api) refuse(422, 'This account has no shop.');

      // A catalog is listed even if nothing in it fits. A product's id is its SKU.
      return Object.entries(shops[account.name] ?? {}).map(([catalog_name, names], catalog) => ({
        catalog_name,
        products: names
          .map((product_name, index) => ({ product_id: `${account.id}-${catalog}${index}`, product_name }))
          .filter(({ product_id, product_name }) => holds(product_name, query.query) || product_id === query.query),
      }));
    },
  ),
];
