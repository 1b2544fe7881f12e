import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { getUserProfile } from '@/core/actions/profile';
import { confirmTwoFactorAuth, getTwoFactorSettings } from '@/core/actions/security';
import { updateMustEnableTFA } from '@/core/actions/session';
import { useAppDispatch } from '@/core/hooks';
import { failed, firstError, isUncertain, succeeded } from '@/core/request';
import { onBackButton } from '@/device/backButton';
import { getDeviceUserAgent } from '@/device/deviceInfo';
import { showError } from '@/foundation/banners';
import { AppStrings, translate } from '@/i18n';
import { DoubleTapShield, FormScreen, ScreenLoading, type RouteProps } from '@/kit';
import { refusalText } from '../refusalText';
import { BackupCodesStep } from './BackupCodesStep';
import { CodeStep } from './CodeStep';
import { LogoutHeaderButton } from './LogoutHeaderButton';
import { offerBackupCodes } from './offerBackupCodes';
import { SecretStep } from './SecretStep';

type Step = { name: 'secret' } | { name: 'code'; isOn?: boolean } | { name: 'codes'; backupCodes: string[] };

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

  /** Otherwise the route would close as soon as two-factor sign-in is on, before the codes have been seen. */
  const keepOpen = (showsBackupCodes: boolean) => mustEnable && navigation.setParams({ showsBackupCodes });

  async function isOnAlready() {
    keepOpen(true);
    const profile = await dispatch(getUserProfile());
    const isOn = succeeded(profile) && profile.payload.data.has_2fa === true;
    if (!isOn) keepOpen(false);
    return isOn;
  }

  async function confirm(code: string, rememberDevice: boolean) {
    const result = await dispatch(confirmTwoFactorAuth(code, rememberDevice, await getDeviceUserAgent()));
    if (failed(result)) {
      // If it is on after all, its backup codes were lost with the answer. The next code then brings new ones.
      if (isUncertain(result) && (await isOnAlready())) {
        setStep({ name: 'code', isOn: true });
        if (!navigation.isFocused()) showError(translate(AppStrings.SETTINGS_2FA_ENABLED_WITHOUT_CODES));
      } else showError(refusalText(result, AppStrings.AUTHENTICATION_THE_CODE_YOU_ENTERED_IS_INVALID));
    }
    if (!succeeded(result)) return;

    keepOpen(true);
    void dispatch(getUserProfile());
    dispatch(updateMustEnableTFA(false));
    const backupCodes = result.payload.data.backup_codes;
    setStep({ name: 'codes', backupCodes });
    if (!navigation.isFocused()) await offerBackupCodes(backupCodes);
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
          key={String(step.isOn)}
          text={
            step.isOn
              ? AppStrings.SETTINGS_2FA_ENABLED_WITHOUT_CODES
              : AppStrings.SETTINGS_ENTER_VERIFICATION_CODE_FROM_APP
          }
          buttonTitle={AppStrings.PLACEHOLDERS_NEXT}
          onConfirm={confirm}
          onBack={step.isOn ? navigation.goBack : mustEnable ? () => setStep({ name: 'secret' }) : undefined}
        />
      )}
      {step.name === 'codes' && <BackupCodesStep codes={step.backupCodes} onDone={navigation.goBack} />}
      {/* A double tap on one step's button could hit the next step's "Done", and close codes that show only once. */}
      <DoubleTapShield key={step.name} />
    </FormScreen>
  );
}
