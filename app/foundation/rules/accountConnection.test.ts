import type { AccountType, Network } from '../records';
import {
  getParametersForNewAccount,
  getSocialUrlNewAccount,
  redirectUrlProviderFromAccount,
  redirectUrlTypeFromAccount,
  type OfferedAccount,
} from './accountConnection';

const offered = (social_id: string, fields?: Partial<OfferedAccount>): OfferedAccount => ({
  social_id,
  name: social_id,
  type: 'fb_page',
  provider: 'facebook',
  picture: { data: { url: `${social_id}.png` } },
  access_token: `access-${social_id}`,
  token: `plain-${social_id}`,
  ...fields,
});

test('a group goes with those who run it, the chosen one as default, and all pictures as addresses', () => {
  const group = offered('group', { type: 'fb_group', user: { picture: { data: { url: 'me.png' } } } });
  const chosen = offered('c', { accounts: [offered('other'), group] });
  const shown = [
    offered('a', { accounts: [group] }),
    offered('b', { accounts: [offered('other')] }),
    chosen,
    offered('d'),
  ];

  expect(getParametersForNewAccount(group, 'fb_group', shown, chosen)).toEqual({
    ...group,
    token: 'access-group',
    picture: 'group.png',
    user: { picture: 'me.png' },
    admins: [
      { id: 'a', name: 'a', token: 'access-a', default: false, picture: 'a.png', type: 'fb_page' },
      { id: 'c', name: 'c', token: 'access-c', default: true, picture: 'c.png', type: 'fb_page' },
    ],
  });
});

test.each<[AccountType, boolean, string]>([
  ['fb_page', false, 'access-a'],
  ['ig_business', false, 'access-a'],
  ['instagram', true, 'plain-a'],
  ['threads', false, 'plain-a'],
  ['in_page', false, 'access-a'],
])('adding %s with instagram_api %s sends the token %s and no admins', (kind, instagram_api, token) => {
  const parameters = getParametersForNewAccount(offered('a', { instagram_api }), kind);
  expect(parameters).toMatchObject({ token, picture: 'a.png' });
  expect(parameters).not.toHaveProperty('admins');
});

test.each<[Network, AccountType, boolean, Network, AccountType]>([
  ['instagram', 'ig_business', false, 'facebook', 'ig_business'],
  ['instagram', 'ig_business', true, 'instagram', 'instagram'],
  ['linkedin', 'in_page', false, 'linkedin', 'in_page'],
])(
  '%s %s with instagram_api %s is added and reconnected through %s, as %s',
  (provider, type, instagram_api, through, as) => {
    const account = { provider, type, instagram_api };
    expect(getSocialUrlNewAccount(account)).toBe(through);
    expect(redirectUrlProviderFromAccount(account)).toBe(through);
    expect(redirectUrlTypeFromAccount(account)).toBe(as);
  },
);
