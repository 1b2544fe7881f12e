import { baseUrl } from '@/foundation/config';

/** In the order of the sign-in buttons. */
export const socialLoginType = {
  facebook: 'facebook',
  twitter: 'twitter',
  linkedin: 'linkedin',
  google: 'google',
  apple: 'apple',
} as const;

export type SocialLoginType = keyof typeof socialLoginType;

/** A `socialLoginType` completes the address. */
export const socialLoginUrl = { generic: `${baseUrl}/api/v1/oauth/login-url?provider=` } as const;
