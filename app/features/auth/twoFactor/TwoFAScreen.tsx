import { StyleSheet } from 'react-native';
import { signInWithTwoFactorAuth } from '@/core/actions/session';
import { useAppDispatch } from '@/core/hooks';
import { succeeded } from '@/core/request';
import { getDeviceUserAgent } from '@/device/deviceInfo';
import { showError } from '@/foundation/banners';
import { radii, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { FormScreen, PopUp, Text, Touchable, useOverlay, type RouteProps } from '@/kit';
import { refusalText } from '../refusalText';
import { CodeStep } from './CodeStep';
import { EnterBackupCodesModal } from './EnterBackupCodesModal';
import { framed } from './ModalFrame';

/** The second step of a sign-in: the first one's request again, now with a code. */
export function TwoFAScreen({ route }: RouteProps<'TwoFAScreen'>) {
  const { email = '', password, deviceId } = route.params;
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const backup = useOverlay();

  async function send(code: string, rememberDevice: boolean, refusal: TextKey) {
    const userAgent = await getDeviceUserAgent();
    const result = await dispatch(
      signInWithTwoFactorAuth({ email, password, code, rememberDevice, deviceId, userAgent }),
    );
    if (!succeeded(result)) showError(refusalText(result, refusal));
  }

  const signInWithCode = (code: string, rememberDevice: boolean) =>
    send(code, rememberDevice, AppStrings.AUTHENTICATION_THE_CODE_YOU_ENTERED_IS_INVALID);

  const signInWithBackupCode = (backupCode: string) => send(backupCode, false, AppStrings.SETTINGS_INVALID_CODE);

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
