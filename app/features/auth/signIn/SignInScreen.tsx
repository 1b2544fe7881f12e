import { useRef, useState } from 'react';
import { StyleSheet, View, type TextInput as NativeTextInput } from 'react-native';
import { signIn } from '@/core/actions/session';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { firstError, needsEmailConfirmation, succeeded } from '@/core/request';
import { getDeviceId, getDeviceUserAgent } from '@/device/deviceInfo';
import { showError } from '@/foundation/banners';
import { webAppUrl } from '@/foundation/config';
import { radii, spacing, TAP_TARGET } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import {
  Button,
  openLink,
  Text,
  Touchable,
  usePressLock,
  type RouteProps,
  type TextInputHandle,
  useColumn,
} from '@/kit';
import { AppMark } from '../AppMark';
import { Heading } from '../Heading';
import { refusalText } from '../refusalText';
import { CredentialsScreen } from './CredentialsScreen';
import { EmailField } from './EmailField';
import { PasswordField } from './PasswordField';

/** On a shorter screen the app's mark would push the only way to the sign-up out of sight. */
const LEAST_HEIGHT_FOR_MARK = 760;

export function SignInScreen({ navigation }: RouteProps<'SignInScreen'>) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const signInLoading = useAppSelector(state => state.auth.signInLoading);
  const { height } = useColumn();
  // Decided once: a browser's window shrinks with its keyboard.
  const [hasMark] = useState(height >= LEAST_HEIGHT_FOR_MARK);
  const [typedEmail, setTypedEmail] = useState('');
  const [password, setPassword] = useState<string | null>(null);
  const emailField = useRef<TextInputHandle>(null);
  const passwordInput = useRef<NativeTextInput>(null);

  const email = typedEmail.trim();

  const submit = usePressLock(async () => {
    const isValid = Boolean(emailField.current?.handleValidation(email));
    emailField.current?.setIsValid(isValid);
    if (!isValid || signInLoading) return;

    const [deviceId, userAgent] = await Promise.all([getDeviceId(), getDeviceUserAgent()]);
    const result = await dispatch(signIn({ email, password, deviceId, userAgent }));
    if (succeeded(result) && !result.payload.data?.['2fa']) return;
    if (!navigation.isFocused()) return;

    if (succeeded(result)) navigation.navigate('TwoFAScreen', { email, password: password ?? undefined, deviceId });
    else if (needsEmailConfirmation(result)) navigation.navigate('EmailConfirmationScreen', { email });
    else showError(firstError(result, refusalText(result, AppStrings.WELCOME_INVALID_EMAIL_OR_PASSWORD)));
  });

  return (
    <CredentialsScreen
      signIn
      heading={
        <View style={styles.heading}>
          {hasMark && <AppMark size={56} />}
          <Heading title={AppStrings.WELCOME_WELCOME_BACK} text={AppStrings.WELCOME_YOUVE_BEEN_MISSED} />
        </View>
      }
    >
      <EmailField
        value={typedEmail}
        onChangeText={setTypedEmail}
        handleErrorOnSubmit
        childRef={emailField}
        onSubmitEditing={() => passwordInput.current?.focus()}
      />
      <View>
        <PasswordField
          value={password}
          onChangeText={setPassword}
          autoComplete="current-password"
          inputRef={passwordInput}
          onSubmitEditing={submit.press}
        />
        <Touchable role="link" onPress={() => openLink(`${webAppUrl}/users/password/new`)} style={styles.forgot}>
          <Text variant="tags" color="link">
            {translate(AppStrings.WELCOME_FORGOT_PASSWORD)}
          </Text>
        </Touchable>
      </View>
      <Button
        buttonType="secondary"
        title={AppStrings.NAVIGATION_SIGN_IN}
        isLoading={submit.isLocked || signInLoading}
        onPress={submit.press}
      />
    </CredentialsScreen>
  );
}

const styles = StyleSheet.create({
  heading: { alignItems: 'center', gap: spacing.lg },
  forgot: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: TAP_TARGET, borderRadius: radii.sm },
});
