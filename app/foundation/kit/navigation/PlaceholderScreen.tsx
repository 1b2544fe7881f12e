import { useNavigation } from '@react-navigation/native';
import { AppStrings } from '@/i18n';
import { Button } from '../buttons/Button';
import { MessageScreen } from '../screen/MessageScreen';

/** Stands in for every screen that has a route but is not built yet. */
export function PlaceholderScreen() {
  const navigation = useNavigation();
  return (
    <MessageScreen icon="layers" title={AppStrings.APP_COMING_SOON} text={AppStrings.APP_NOT_AVAILABLE_YET}>
      {navigation.canGoBack() && (
        <Button buttonType="tertiary" title={AppStrings.APP_CLOSE} onPress={navigation.goBack} />
      )}
    </MessageScreen>
  );
}
