import { AppStrings } from '@/i18n';
import { MessageScreen } from '../screen/MessageScreen';
import { CloseRouteButton } from './CloseRouteButton';

/** Stands in for every screen that has a route but is not built yet. */
export function PlaceholderScreen() {
  return (
    <MessageScreen icon="layers" title={AppStrings.APP_COMING_SOON} text={AppStrings.APP_NOT_AVAILABLE_YET}>
      <CloseRouteButton />
    </MessageScreen>
  );
}
