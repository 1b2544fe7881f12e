import { AppStrings } from '@/i18n';
import { lazyRoute, type RouteTable } from '@/kit';
import type { TwoFactorRoutes } from './routes';

/** For the settings' stack. */
export const twoFactorRoutes: RouteTable<TwoFactorRoutes> = {
  TwoFactorAuthScreen: lazyRoute(
    () => import('./twoFactor/TwoFactorAuthScreen'),
    AppStrings.NAVIGATION_TWO_FACTOR_AUTH,
  ),
  EnableTwoFAScreen: lazyRoute(() => import('./twoFactor/EnableTwoFAScreen'), AppStrings.NAVIGATION_ENABLE_2FA),
};
