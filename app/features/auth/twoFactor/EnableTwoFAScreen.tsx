import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { getUserProfile } from '@/core/actions/profile';
import { confirmTwoFactorAuth, getTwoFactorSettings } from '@/core/actions/security';
import { updateMustEnableTFA } from '@/core/actions/session';
import { useAppDispatch } from '@/core/hooks';
import { failed, firstError, isUncertain, succeeded } from '@/core/request';
import { onBackButton } from '@/device/backButton';
import { getDeviceUserAgent } from '@/device/deviceInfo';
import { showError } from '@/foundation/banners';
import { AppStrings } from '@/i18n';
import { DoubleTapShield, FormScreen, ScreenLoading, type RouteProps } from '@/kit';
import { refusalText } from '../refusalText';
import { BackupCodesStep } from './BackupCodesStep';
import { CodeStep } from './CodeStep';
import { LogoutHeaderButton } from './LogoutHeaderButton';
import { SecretStep } from './SecretStep';

type Step = { name: 'secret' | 'code' } | { name: 'codes'; backupCodes: string[] };

/** Turns two-factor sign-in on: from the settings, or forced, with no way out but to finish or to sign out. */
export function EnableTwoFAScreen({ navigation, route }: RouteProps<'EnableTwoFAScreen' | 'MustEnableTwoFAScreen'>) {
  const dispatch = useAppDispatch();
  const mustEnable = Boolean(route.params?.mustEnable);
  const [step, setStep] = useState<Step>({ name: 'secret' });
  /** Absent until the first answer, empty after a failure. */
  const [secret, setSecret] = useState<string>();

  useLayoutEffect(() => {
    if (mustEnable) navigation.setOptions({ headerRight: () => <LogoutHeaderButton /> });
  }, [mustEnable, navigation]);

  // Until the last step, the root navigator blocks the way back. The codes show only once: no accident may close them.
  const guardsCodes = mustEnable && step.name === 'codes';
  useEffect(() => (guardsCodes ? onBackButton(() => navigation.isFocused()) : undefined), [guardsCodes, navigation]);

  const loadSecret = () =>
    dispatch(getTwoFactorSettings()).then(result => {
      setSecret((succeeded(result) && result.payload.data.otp_secret) || '');
      if (failed(result)) showError(firstError(result));
    });

  const loadAtFirst = useEffectEvent(loadSecret);
  useEffect(() => void loadAtFirst(), []);

  async function confirm(code: string, rememberDevice: boolean) {
    const result = await dispatch(confirmTwoFactorAuth(code, rememberDevice, await getDeviceUserAgent()));
    if (failed(result)) showError(refusalText(result, AppStrings.AUTHENTICATION_THE_CODE_YOU_ENTERED_IS_INVALID));
    // Without an answer, it may be on all the same. The next code then brings the backup codes.
    if (!succeeded(result) && !isUncertain(result)) return;

    // Otherwise the route would close with the first profile that says so, before the codes have been seen.
    if (mustEnable) navigation.setParams({ showsBackupCodes: true });
    void dispatch(getUserProfile());
    if (!succeeded(result)) return;
    dispatch(updateMustEnableTFA(false));
    setStep({ name: 'codes', backupCodes: result.payload.data.backup_codes });
  }

  if (secret === undefined) return <ScreenLoading />;
  return (
    <FormScreen>
      {step.name === 'secret' && (
        <SecretStep
          secret={secret}
          isDemanded={mustEnable}
          onRetry={loadSecret}
          onNext={() => setStep({ name: 'code' })}
        />
      )}
      {step.name === 'code' && (
        <CodeStep
          text={AppStrings.SETTINGS_ENTER_VERIFICATION_CODE_FROM_APP}
          buttonTitle={AppStrings.PLACEHOLDERS_NEXT}
          onConfirm={confirm}
          onBack={mustEnable ? () => setStep({ name: 'secret' }) : undefined}
        />
      )}
      {step.name === 'codes' && <BackupCodesStep codes={step.backupCodes} onDone={navigation.goBack} />}
      {/* A double tap on one step's button could hit the next step's "Done", and close codes that show only once. */}
      <DoubleTapShield key={step.name} />
    </FormScreen>
  );
}
