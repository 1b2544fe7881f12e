import type { Account, Label, Network } from '@/foundation/records';

/** A small picture that needs no service. */
export const samplePicture = (hue: number) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><path d="M0 0h8v8H0z" fill="hsl(${hue} 60% 75%)"/>` +
      `<circle cx="6" cy="2.4" r="1" fill="#fff"/><path d="M0 8V6l3-3 5 5z" fill="hsl(${hue} 45% 35%)"/></svg>`,
  )}`;

const account = (id: number, name: string, provider: Network, more?: Partial<Account>) => ({
  id,
  name,
  provider,
  picture: samplePicture(id * 47),
  permissions: { can_access: true },
  ...more,
});

export const sampleAccounts = [
  account(1, 'Northlight', 'facebook'),
  account(2, '@northlight', 'twitter'),
  account(3, 'Northlight Outlet Kundenservice Deutschland und Österreich', 'facebook', { picture: '' }),
  account(4, 'Maya Smith', 'linkedin', { permissions: { can_access: false } }),
  account(5, 'Old shop', 'pinterest', { locked: true, permissions: { can_access: false } }),
  account(6, 'northlight.studio', 'instagram'),
  account(7, 'Northlight TV', 'youtube'),
  account(8, 'northlight', 'bluesky'),
];

export const sampleLabels: Label[] = [
  { id: 1, name: 'Launch', color: '#FDDF79' },
  { id: 2, name: 'Night', color: '#22304A' },
  { id: 3, name: 'Evergreen', color: '#84FFBF' },
  { id: 4, name: 'Kundengeschichten', color: '#F6BBD6' },
  { id: 5, name: 'Sale', color: '#B6DCF9' },
];

export const samplePostText =
  'Thanks @mention[Jane Doe](123) for #launch day! All about it at www.example.com/spring, prices at https://example.com/#prices.';

export const toggled = (ids: readonly number[], id: number) =>
  ids.includes(id) ? ids.filter(other => other !== id) : [...ids, id];
