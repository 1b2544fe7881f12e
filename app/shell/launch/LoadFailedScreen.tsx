import { leave, stopPushMessages } from '@/core/actions/signOut';
import { useAppDispatch } from '@/core/hooks';
import { withinTime } from '@/foundation/utils/withinTime';
import { AppStrings } from '@/i18n';
import { Button, MessageScreen, Screen } from '@/kit';

const FAREWELL_TIME_LIMIT = 2000;

/** Signed in, but without the list of workspaces. */
export function LoadFailedScreen({ onRetry }: { onRetry: () => Promise<void> }) {
  const dispatch = useAppDispatch();

  // The service may be out of reach, and that must not keep the user from leaving.
  async function signOut() {
    await withinTime(FAREWELL_TIME_LIMIT, dispatch(stopPushMessages()));
    dispatch(leave());
  }

  return (
    <Screen edges={['top', 'bottom']}>
      <MessageScreen
        icon="cloudOff"
        tone="error"
        title={AppStrings.APP_WORKSPACES_FAILED}
        text={AppStrings.APP_KEEPS_TRYING}
      >
        <Button buttonType="tertiary" icon="refreshCw" title={AppStrings.APP_TRY_AGAIN} onPress={onRetry} />
        <Button buttonType="cancel" title={AppStrings.SETTINGS_LOGOUT} onPress={signOut} />
      </MessageScreen>
    </Screen>
  );
}
