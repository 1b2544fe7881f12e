import { StyleSheet } from 'react-native';
import { signInWithTwoFactorAuth } from '@/core/actions/session';
import { useAppDispatch } from '@/core/hooks';
import { succeeded } from '@/core/request';
import { getDeviceUserAgent } from '@/device/deviceInfo';
import { sendPushToken } from '@/features/notifications';
import { showError } from '@/foundation/banners';
import { FormScreen, PopUp, Text, Touchable, useOverlay, type RouteProps } from '@/foundation/kit';
import { radii, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { CodeStep } from '../components/twoFactor/CodeStep';
import { EnterBackupCodesModal } from '../components/twoFactor/EnterBackupCodesModal';
import { framed } from '../components/twoFactor/ModalFrame';
import { refusalText } from '../refusalText';

/** The second step of a sign-in: the first one's request again, now with a code. */
export function TwoFAScreen({ route }: RouteProps<'TwoFAScreen'>) {
  const { email = '', password, deviceId } = route.params;
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const backup = useOverlay();

  async function send(code: string, rememberDevice: boolean) {
    const userAgent = await getDeviceUserAgent();
    return dispatch(signInWithTwoFactorAuth({ email, password, code, rememberDevice, deviceId, userAgent }));
  }

  async function signInWithCode(code: string, rememberDevice: boolean) {
    const result = await send(code, rememberDevice);
    if (succeeded(result)) void dispatch(sendPushToken());
    else showError(refusalText(result, AppStrings.AUTHENTICATION_THE_CODE_YOU_ENTERED_IS_INVALID));
  }

  // The device may be a borrowed one: it is neither saved nor registered for push messages.
  async function signInWithBackupCode(backupCode: string) {
    const result = await send(backupCode, false);
    if (!succeeded(result)) showError(refusalText(result, AppStrings.SETTINGS_INVALID_CODE));
  }

  return (
    <FormScreen
      footer={
        <Touchable feedback="highlight" onPress={() => backup.open()} style={styles.backup}>
          <Text color="textMuted" align="center">
            {translate(AppStrings.AUTHENTICATION_DONT_HAVE_ACCESS_TO_AUTHENTICATOR)}
          </Text>
          <Text variant="button" color="link" align="center">
            {translate(AppStrings.AUTHENTICATION_USE_BACKUP_CODE)}
          </Text>
        </Touchable>
      }
    >
      <CodeStep
        text={AppStrings.AUTHENTICATION_ENTER_6_DIGIT_CODE}
        buttonTitle={AppStrings.PLACEHOLDERS_SIGN_IN}
        onConfirm={signInWithCode}
      />
      <PopUp {...backup.props} {...framed} label={translate(AppStrings.SETTINGS_CONFIRM_ITS_YOU)}>
        <EnterBackupCodesModal onSignIn={signInWithBackupCode} onCancel={backup.hide} />
      </PopUp>
    </FormScreen>
  );
}

const styles = StyleSheet.create({ backup: { gap: spacing.xxs, padding: spacing.xs, borderRadius: radii.md } });
