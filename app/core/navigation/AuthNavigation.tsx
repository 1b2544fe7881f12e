import { useEffect } from 'react';
import type { AuthStackRoutes } from '@/features/auth/routes';
import { lazyScreen, RouteStack, type RouteTable } from '@/foundation/kit';
import { AppStrings } from '@/i18n';

/** The launch preloads it. */
export const WelcomeAndToolsScreen = lazyScreen(
  async () => (await import('@/features/auth/screens/WelcomeAndToolsScreen')).WelcomeAndToolsScreen,
);

const signInScreens = () => import('@/features/auth/screens/signInScreens');
const SignInScreen = lazyScreen(async () => (await signInScreens()).SignInScreen);

const routes: RouteTable<AuthStackRoutes> = {
  WelcomeAndToolsScreen: { screen: WelcomeAndToolsScreen },
  SignInScreen: {
    screen: SignInScreen,
    title: AppStrings.NAVIGATION_SIGN_IN,
    header: 'secondaryHeader',
  },
  EmailConfirmationScreen: {
    screen: lazyScreen(async () => (await signInScreens()).EmailConfirmationScreen),
    title: AppStrings.NAVIGATION_EMAIL_VERIFICATION,
  },
  SignUpScreen: {
    screen: lazyScreen(async () => (await signInScreens()).SignUpScreen),
    title: AppStrings.NAVIGATION_SIGN_UP,
    header: 'secondaryHeader',
  },
  ForgotPasswordScreen: {
    screen: lazyScreen(async () => (await signInScreens()).ForgotPasswordScreen),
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
  // While the user reads the welcome screen.
  useEffect(() => SignInScreen.preload(), []);
  return <RouteStack routes={routes} />;
}
