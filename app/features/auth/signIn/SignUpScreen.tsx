import { useRef, useState } from 'react';
import { Keyboard, type TextInput as NativeTextInput } from 'react-native';
import { signUp } from '@/core/actions/session';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { firstError, needsEmailConfirmation, succeeded } from '@/core/request';
import { Captcha } from '@/device/captcha';
import { getDeviceId } from '@/device/deviceInfo';
import { showError } from '@/foundation/banners';
import { captchaScriptUrl, RECAPTCHA_SITE_KEY, webSiteUrl } from '@/foundation/config';
import { exactly, validationPatterns } from '@/foundation/rules/validationPatterns';
import { keyOfLocale } from '@/foundation/tables/interfaceLanguages';
import { AppStrings, useTranslation } from '@/i18n';
import { Button, CheckboxWithText, TextInput, type RouteProps, type TextInputHandle } from '@/kit';
import { Heading } from '../Heading';
import { CredentialsScreen } from './CredentialsScreen';
import { EmailField } from './EmailField';
import { PasswordField } from './PasswordField';

export function SignUpScreen({ navigation }: RouteProps<'SignUpScreen'>) {
  const dispatch = useAppDispatch();
  const { translate, language } = useTranslation();
  const signUpLoading = useAppSelector(state => state.auth.signUpLoading);
  const [name, setName] = useState<string | null>(null);
  const [typedEmail, setTypedEmail] = useState<string | null>(null);
  const [password, setPassword] = useState<string | null>(null);
  const [confirmation, setConfirmation] = useState('');
  const [marketingConsent, setMarketingConsent] = useState(true);
  const [isCaptchaOpen, setIsCaptchaOpen] = useState(false);
  const emailInput = useRef<NativeTextInput>(null);
  const passwordInput = useRef<NativeTextInput>(null);
  const confirmationInput = useRef<NativeTextInput>(null);
  const confirmationField = useRef<TextInputHandle>(null);

  // The service judges the other fields, but it never sees the confirmation.
  function openCaptcha() {
    const isConfirmed = confirmation === (password ?? '');
    confirmationField.current?.setIsValid(isConfirmed);
    if (!isConfirmed || signUpLoading) return;
    Keyboard.dismiss();
    setIsCaptchaOpen(true);
  }

  async function send(recaptcha: string) {
    const deviceId = await getDeviceId();
    setIsCaptchaOpen(false);
    const email = typedEmail && typedEmail.trim();
    const result = await dispatch(
      signUp({ name, email, password, deviceId, marketingConsent, language: keyOfLocale(language), recaptcha }),
    );
    if (!succeeded(result) && !needsEmailConfirmation(result)) showError(firstError(result));
    else if (navigation.isFocused()) navigation.navigate('EmailConfirmationScreen', { email: email ?? '' });
  }

  return (
    <>
      <CredentialsScreen
        signIn={false}
        heading={
          <Heading
            title={AppStrings.AUTHENTICATION_SCHEDLING_POSTS_WAS_NEVER_EASIER}
            text={AppStrings.AUTHENTICATION_SIGN_UP_TAKES_2_MINUTES}
          />
        }
      >
        <TextInput
          title={AppStrings.WELCOME_NAME}
          value={name}
          onChangeText={setName}
          pattern={validationPatterns.fieldNotEmpty}
          errorMessage={translate(AppStrings.SETTINGS_THIS_FIELD_IS_REQUIRED)}
          autoCapitalize="words"
          autoComplete="name"
          returnKeyType="next"
          onSubmitEditing={() => emailInput.current?.focus()}
        />
        <EmailField
          title={AppStrings.WELCOME_EMAIL}
          value={typedEmail}
          onChangeText={setTypedEmail}
          inputRef={emailInput}
          onSubmitEditing={() => passwordInput.current?.focus()}
        />
        <PasswordField
          title={AppStrings.WELCOME_PASSWORD}
          value={password}
          onChangeText={setPassword}
          autoComplete="new-password"
          returnKeyType="next"
          inputRef={passwordInput}
          onSubmitEditing={() => confirmationInput.current?.focus()}
        />
        <PasswordField
          title={AppStrings.WELCOME_CONFIRM_PASSWORD}
          value={confirmation}
          onChangeText={setConfirmation}
          pattern={exactly(password ?? '')}
          errorMessage={translate(AppStrings.WELCOME_PASSWORDS_DO_NO_MATCH)}
          autoComplete="new-password"
          inputRef={confirmationInput}
          childRef={confirmationField}
          onSubmitEditing={openCaptcha}
        />
        <CheckboxWithText
          text={AppStrings.AUTHENTICATION_AGREE_TO_RECEIVE_EMAILS}
          checked={marketingConsent}
          onPress={() => setMarketingConsent(!marketingConsent)}
        />
        <Button
          buttonType="secondary"
          title={AppStrings.AUTHENTICATION_SIGN_UP}
          isLoading={isCaptchaOpen || signUpLoading}
          onPress={openCaptcha}
        />
      </CredentialsScreen>
      {isCaptchaOpen && (
        <Captcha
          siteKey={RECAPTCHA_SITE_KEY}
          scriptUrl={captchaScriptUrl}
          baseUrl={webSiteUrl}
          title={translate(AppStrings.AUTHENTICATION_CAPTCHA)}
          onVerify={send}
          onClose={() => setIsCaptchaOpen(false)}
          onError={() => {
            setIsCaptchaOpen(false);
            showError(translate(AppStrings.APP_REQUEST_FAILED));
          }}
        />
      )}
    </>
  );
}
