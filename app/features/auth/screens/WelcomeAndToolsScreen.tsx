import { Button, MessageScreen, type RouteProps } from '@/foundation/kit';
import { AppStrings } from '@/i18n';

export function WelcomeAndToolsScreen({ navigation }: RouteProps<'WelcomeAndToolsScreen'>) {
  return (
    <MessageScreen icon="send" title={AppStrings.NAVIGATION_SIGN_IN}>
      <Button
        buttonType="secondary"
        title={AppStrings.NAVIGATION_SIGN_IN}
        onPress={() => navigation.navigate('SignInScreen')}
      />
    </MessageScreen>
  );
}
