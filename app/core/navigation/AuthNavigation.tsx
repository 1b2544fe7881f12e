import type { AuthStackRoutes } from '@/features/auth/routes';
import { lazyScreen, RouteStack, type RouteTable } from '@/foundation/kit';
import { AppStrings } from '@/i18n';

/** The launch preloads it. */
export const WelcomeAndToolsScreen = lazyScreen(
  async () => (await import('@/features/auth/screens/WelcomeAndToolsScreen')).WelcomeAndToolsScreen,
);

const routes: RouteTable<AuthStackRoutes> = {
  WelcomeAndToolsScreen: { screen: WelcomeAndToolsScreen },
  SignInScreen: {
    screen: lazyScreen(async () => (await import('@/features/auth/screens/SignInScreen')).SignInScreen),
    title: AppStrings.NAVIGATION_SIGN_IN,
    header: 'secondaryHeader',
  },
  EmailConfirmationScreen: {
    screen: lazyScreen(
      async () => (await import('@/features/auth/screens/EmailConfirmationScreen')).EmailConfirmationScreen,
    ),
    title: AppStrings.NAVIGATION_EMAIL_VERIFICATION,
  },
  SignUpScreen: {
    screen: lazyScreen(async () => (await import('@/features/auth/screens/SignUpScreen')).SignUpScreen),
    title: AppStrings.NAVIGATION_SIGN_UP,
    header: 'secondaryHeader',
  },
  ForgotPasswordScreen: {
    screen: lazyScreen(async () => (await import('@/features/auth/screens/ForgotPasswordScreen')).ForgotPasswordScreen),
    title: AppStrings.NAVIGATION_FORGOT_PASSWORD,
    header: 'secondaryHeader',
  },
  TwoFAScreen: {
    screen: lazyScreen(async () => (await import('@/features/auth/screens/TwoFAScreen')).TwoFAScreen),
    title: AppStrings.NAVIGATION_TWO_FACTOR_AUTH,
    header: 'secondaryHeader',
  },
};

export function AuthNavigation() {
  return <RouteStack routes={routes} />;
}
