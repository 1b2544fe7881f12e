import { socialSignIn } from '@/core/actions/session';
import type { AppThunk } from '@/core/hooks';
import { failed, firstError, needsEmailConfirmation, succeeded } from '@/core/request';
import { getDeviceId, getDeviceUserAgent } from '@/device/deviceInfo';
import { showError } from '@/foundation/banners';
import { keyOfLocale } from '@/foundation/tables/interfaceLanguages';
import { currentLanguage } from '@/i18n';
import { navigate } from '@/kit';
import type { LoginValues } from './deeplinking';

/** Exchanges the values of a login link for a session. */
export const completeSocialSignIn =
  (values: LoginValues): AppThunk<Promise<void>> =>
  async dispatch => {
    const language = keyOfLocale(currentLanguage());
    const deviceId = await getDeviceId();
    const userAgent = await getDeviceUserAgent();
    const result = await dispatch(socialSignIn({ ...values, deviceId, userAgent, language }));

    if (succeeded(result)) {
      const answer = result.payload.data;
      if (answer?.['2fa']) navigate('TwoFAScreen', { email: answer.email, deviceId });
    } else if (failed(result)) {
      const data = result.payload?.data;
      if (!needsEmailConfirmation(result)) showError(firstError(result));
      else navigate('EmailConfirmationScreen', { isSocialLogin: true, id: data?.id, email: data?.email });
    }
  };
