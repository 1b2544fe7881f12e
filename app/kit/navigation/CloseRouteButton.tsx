import { useNavigation, useNavigationState } from '@react-navigation/native';
import { AppStrings } from '@/i18n';
import { Button } from '../buttons/Button';
import { useIsInOverlay } from '../overlays/Overlay';

/** A route without a header would otherwise have no way out on an iPhone. An overlay has its own. */
export const CloseRouteButton = () => (useIsInOverlay() ? null : <GoBackButton />);

function GoBackButton() {
  const navigation = useNavigation();
  const liesOnAnother = useNavigationState(state => state.index > 0);
  return liesOnAnother && <Button buttonType="cancel" title={AppStrings.APP_CLOSE} onPress={navigation.goBack} />;
}
