import type { Network } from '../records';
import { themeColors } from '../theme/palettes';
import { logos } from './logos';

/** The layouts of the shared account list. */
export const socialAccountOrientations = { horizontal: 'horizontal', vertical: 'vertical', drawer: 'drawer' } as const;

interface AccountProviderChip {
  name: Network | 'all';
  color: string;
  /** Shown untranslated, but for "All". */
  title: string;
  image: string;
}

/** The filter chips over the list of accounts. */
export const accountProviders: readonly [AccountProviderChip, ...AccountProviderChip[]] = [
  // This grey is the same in every palette.
  { name: 'all', color: themeColors.light.disabled, title: 'All', image: '' },
  { name: 'facebook', color: '#3b5998', title: 'Facebook', image: logos.facebook.square },
  { name: 'instagram', color: '#D1006E', title: 'Instagram', image: logos.instagram.square },
  { name: 'twitter', color: '#1da1f2', title: 'Twitter', image: logos.twitter.square },
  { name: 'linkedin', color: '#0077b5', title: 'LinkedIn', image: logos.linkedin.square },
  { name: 'pinterest', color: '#E60023', title: 'Pinterest', image: logos.pinterest.square },
  { name: 'google', color: '#518ef8', title: 'Google', image: logos.google.square },
  { name: 'youtube', color: '#ED1C23', title: 'YouTube', image: logos.youtube.square },
];

/** The menu of an account in the drawer. */
export const drawerSocialAccountOptionsStates = {
  reauthorize: 'reauthorize',
  delete: 'delete',
  settings: 'settings',
} as const;

export type DrawerAccountAction = keyof typeof drawerSocialAccountOptionsStates;
