import { AppStrings } from '@/i18n';
import { Button } from '../buttons/Button';
import { MessageScreen } from '../screen/MessageScreen';
import { CloseRouteButton } from './CloseRouteButton';

export function ScreenFailure({ onRetry }: { onRetry: () => void }) {
  return (
    <MessageScreen icon="circleAlert" title={AppStrings.APP_SCREEN_FAILED} text={AppStrings.APP_CHECK_CONNECTION}>
      <Button buttonType="secondary" title={AppStrings.APP_TRY_AGAIN} onPress={onRetry} />
      <CloseRouteButton />
    </MessageScreen>
  );
}
