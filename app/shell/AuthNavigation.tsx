import { useEffect } from 'react';
import type { AuthStackRoutes } from '@/features/auth/routes';
import { AppStrings } from '@/i18n';
import { lazyRoute, lazyScreen, RouteStack, type RouteTable } from '@/kit';

/** The launch preloads it. */
export const WelcomeAndToolsScreen = lazyScreen(() => import('@/features/auth/welcome/WelcomeAndToolsScreen'));

const SignInScreen = lazyScreen(() => import('@/features/auth/signIn/SignInScreen'));

const routes: RouteTable<AuthStackRoutes> = {
  WelcomeAndToolsScreen: { screen: WelcomeAndToolsScreen },
  SignInScreen: {
    screen: SignInScreen,
    title: AppStrings.NAVIGATION_SIGN_IN,
    header: 'secondaryHeader',
  },
  EmailConfirmationScreen: lazyRoute(
    () => import('@/features/auth/emailConfirmation/EmailConfirmationScreen'),
    AppStrings.NAVIGATION_EMAIL_VERIFICATION,
  ),
  SignUpScreen: lazyRoute(() => import('@/features/auth/signIn/SignUpScreen'), AppStrings.NAVIGATION_SIGN_UP, {
    header: 'secondaryHeader',
  }),
  ForgotPasswordScreen: lazyRoute(
    () => import('@/features/auth/signIn/ForgotPasswordScreen'),
    AppStrings.NAVIGATION_FORGOT_PASSWORD,
    { header: 'secondaryHeader' },
  ),
  TwoFAScreen: lazyRoute(() => import('@/features/auth/twoFactor/TwoFAScreen'), AppStrings.NAVIGATION_TWO_FACTOR_AUTH, {
    header: 'secondaryHeader',
  }),
};

export function AuthNavigation() {
  // While the user reads the welcome screen.
  useEffect(() => SignInScreen.preload(), []);
  return <RouteStack routes={routes} />;
}
