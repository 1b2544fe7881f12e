import type { Id } from '@/foundation/records';

export type AuthStackRoutes = {
  WelcomeAndToolsScreen: undefined;
  SignInScreen: undefined;
  EmailConfirmationScreen: { email: string; isSocialLogin?: false } | { isSocialLogin: true; id?: Id; email?: string };
  SignUpScreen: undefined;
  ForgotPasswordScreen: undefined;
  /** A social sign-in has no password. Parameters stay in memory: never in an address, a report or the storage. */
  TwoFAScreen: { email?: string; password?: string; deviceId: string };
};

/** In the app's root stack. */
export type AuthRoutes = {
  MustEnableTwoFAScreen: {
    mustEnable: true;
    /** The route closes once two-factor sign-in isn't demanded any more, unless the screen has set this before. */
    showsBackupCodes?: boolean;
  };
};

/** In the settings' stack. */
export type TwoFactorRoutes = {
  TwoFactorAuthScreen: undefined;
  EnableTwoFAScreen: undefined;
};
