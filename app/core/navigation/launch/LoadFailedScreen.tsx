import { logOut } from '@/core/actions/session';
import { useAppDispatch } from '@/core/hooks';
import { fcmService, removeFcmToken } from '@/features/notifications';
import { Button, MessageScreen, Screen } from '@/foundation/kit';
import { AppStrings } from '@/i18n';
import { withinTime } from './withinTime';

const FAREWELL_TIME_LIMIT = 2000;

/** Signed in, but without the list of workspaces. */
export function LoadFailedScreen({ onRetry }: { onRetry: () => Promise<void> }) {
  const dispatch = useAppDispatch();

  // The service may be out of reach, and that must not keep the user from leaving.
  async function signOut() {
    const forgetDevice = fcmService.getToken().then(token => (token ? dispatch(removeFcmToken(token)) : undefined));
    await withinTime(FAREWELL_TIME_LIMIT, forgetDevice);
    dispatch(logOut());
  }

  return (
    <Screen edges={['top', 'bottom']}>
      <MessageScreen icon="cloudOff" title={AppStrings.APP_WORKSPACES_FAILED} text={AppStrings.APP_KEEPS_TRYING}>
        <Button buttonType="secondary" title={AppStrings.APP_TRY_AGAIN} onPress={onRetry} />
        <Button buttonType="cancel" title={AppStrings.SETTINGS_LOGOUT} onPress={signOut} />
      </MessageScreen>
    </Screen>
  );
}
