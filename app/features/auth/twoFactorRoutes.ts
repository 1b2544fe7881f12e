import { lazyScreen, type RouteTable } from '@/foundation/kit';
import { AppStrings } from '@/i18n';
import type { TwoFactorRoutes } from './routes';

/** For the settings' stack. */
export const twoFactorRoutes: RouteTable<TwoFactorRoutes> = {
  TwoFactorAuthScreen: {
    screen: lazyScreen(async () => (await import('./screens/TwoFactorAuthScreen')).TwoFactorAuthScreen),
    title: AppStrings.NAVIGATION_TWO_FACTOR_AUTH,
  },
  EnableTwoFAScreen: {
    screen: lazyScreen(async () => (await import('./screens/EnableTwoFAScreen')).EnableTwoFAScreen),
    title: AppStrings.NAVIGATION_ENABLE_2FA,
  },
};
