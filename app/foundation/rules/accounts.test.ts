import type { Account } from '../records';
import {
  accountFromId,
  accountPicture,
  checkIfAllSelected,
  isFbPage,
  isSelectedAccount,
  linkedAccount,
} from './accounts';

test('lookups step over empty entries, and no id finds nothing', () => {
  const accounts = [undefined, { id: 1 }, null, { id: 2 }];
  expect(accountFromId(accounts, 2)).toBe(accounts[3]);
  expect(isSelectedAccount(accounts, 3)).toBe(false);
  expect(isSelectedAccount(accounts, undefined)).toBe(false);
  expect(isSelectedAccount(undefined, 1)).toBe(false);
});

test("a network's numeric id matches the text that the account holds", () => {
  expect(linkedAccount([{ social_id: '123' }], 123)).toBe(true);
  expect(linkedAccount([{ social_id: '123' }], 12)).toBe(false);
});

test('WordPress sites do not keep a selection from being complete', () => {
  expect(checkIfAllSelected([{ provider: 'wordpress_basic' }, { provider: 'twitter', selected: true }])).toBe(true);
  expect(checkIfAllSelected([{ provider: 'wordpress_oauth', selected: true }, { provider: 'twitter' }])).toBe(false);
});

test('a group counts as a page only while a page is its default admin', () => {
  const group = (isDefault: boolean): Pick<Account, 'type' | 'admins'> => ({
    type: 'fb_group',
    admins: [
      { id: 1, name: 'Me', type: 'fb_profile', default: !isDefault },
      { id: 2, name: 'Shop', type: 'fb_page', default: isDefault },
    ],
  });
  expect([group(true), group(false), { type: 'fb_page' as const }].map(isFbPage)).toEqual([true, false, true]);
});

const picture = { data: { url: 'record.png' } };
const cover = { source: 'cover.png' };

test.each<[Parameters<typeof accountPicture>[0], string | undefined]>([
  [{ type: 'fb_event', cover, picture }, 'cover.png'],
  [{ type: 'fb_event', picture }, 'record.png'],
  [{ type: 'fb_page', cover, picture }, 'record.png'],
  [{ type: 'fb_page', picture: 'connected.png' }, 'connected.png'],
  [{ type: 'fb_page' }, undefined],
])('the picture of %j', (account, address) => {
  expect(accountPicture(account)).toBe(address);
});
