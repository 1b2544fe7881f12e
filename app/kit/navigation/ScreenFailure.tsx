import { AppStrings } from '@/i18n';
import { Button } from '../buttons/Button';
import { MessageScreen } from '../screen/MessageScreen';
import { useRetryOnline } from '../states/useRetryOnline';
import { CloseRouteButton } from './CloseRouteButton';

export function ScreenFailure({ onRetry }: { onRetry: () => void }) {
  useRetryOnline(onRetry);
  return (
    <MessageScreen
      icon="circleAlert"
      tone="error"
      title={AppStrings.APP_SCREEN_FAILED}
      text={AppStrings.APP_CHECK_CONNECTION}
    >
      <Button buttonType="tertiary" icon="refreshCw" title={AppStrings.APP_TRY_AGAIN} onPress={onRetry} />
      <CloseRouteButton />
    </MessageScreen>
  );
}
