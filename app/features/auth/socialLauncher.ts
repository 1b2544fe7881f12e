import { openAuthSession } from '@/device/authSession';
import { showError } from '@/foundation/banners';
import { deeplinkingOptions } from '@/foundation/config';
import { AppStrings, translate } from '@/i18n';
import { socialLoginUrl, type SocialLoginType } from './signIn/socialLogin';

export const socialLauncher = {
  /** Opens the network's consent pages. They end in a login link, with which the root navigator signs the user in. */
  request: (provider: SocialLoginType) =>
    openAuthSession({ kind: 'login' }, socialLoginUrl.generic + provider, deeplinkingOptions.loginSchema).catch(() =>
      showError(translate(AppStrings.APP_REQUEST_FAILED)),
    ),
};
