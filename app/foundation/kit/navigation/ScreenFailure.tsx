import { useNavigation } from '@react-navigation/native';
import { AppStrings } from '@/i18n';
import { Button } from '../buttons/Button';
import { MessageScreen } from '../screen/MessageScreen';

export function ScreenFailure({ onRetry }: { onRetry: () => void }) {
  const navigation = useNavigation();
  return (
    <MessageScreen icon="circleAlert" title={AppStrings.APP_SCREEN_FAILED} text={AppStrings.APP_CHECK_CONNECTION}>
      <Button buttonType="secondary" title={AppStrings.APP_TRY_AGAIN} onPress={onRetry} />
      {/* A route without a header would have no way out on an iPhone. */}
      {navigation.canGoBack() && (
        <Button buttonType="cancel" title={AppStrings.APP_CLOSE} onPress={navigation.goBack} />
      )}
    </MessageScreen>
  );
}
