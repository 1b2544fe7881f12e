import { useState } from 'react';
import { signIn } from '@/core/actions/session';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { failed, firstError, succeeded } from '@/core/request';
import { getDeviceId, getDeviceUserAgent } from '@/device/deviceInfo';
import { sendPushToken } from '@/features/notifications';
import { showError } from '@/foundation/banners';
import { Button, FormScreen, TextInput, type RouteProps } from '@/foundation/kit';
import { AppStrings } from '@/i18n';

export function SignInScreen({ navigation }: RouteProps<'SignInScreen'>) {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(state => state.auth.signInLoading);
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');

  async function submit() {
    const [deviceId, userAgent] = await Promise.all([getDeviceId(), getDeviceUserAgent()]);
    const result = await dispatch(signIn({ email, password, deviceId, userAgent }));
    if (failed(result)) showError(firstError(result));
    if (!succeeded(result)) return;
    if (result.payload.data?.['2fa']) navigation.navigate('TwoFAScreen', { email, password, deviceId });
    else void dispatch(sendPushToken());
  }

  return (
    <FormScreen>
      <TextInput
        title={AppStrings.SETTINGS_EMAIL}
        value={email}
        onChangeText={setEmail}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
      />
      <TextInput
        title={AppStrings.SETTINGS_PASSWORD}
        value={password}
        onChangeText={setPassword}
        secureTextEntry
        autoCapitalize="none"
        autoComplete="current-password"
      />
      <Button buttonType="secondary" title={AppStrings.NAVIGATION_SIGN_IN} isLoading={isLoading} onPress={submit} />
    </FormScreen>
  );
}
