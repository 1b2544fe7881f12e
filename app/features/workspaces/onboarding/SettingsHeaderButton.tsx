import { AppStrings, useTranslation } from '@/i18n';
import { navigate, NavigationHeaderButton, NavigationHeaderButtonsView } from '@/kit';

export function SettingsHeaderButton() {
  const { translate } = useTranslation();
  return (
    <NavigationHeaderButtonsView
      position="right"
      label={translate(AppStrings.NAVIGATION_SETTINGS)}
      onPress={() => navigate('SettingsNavigation')}
    >
      <NavigationHeaderButton icon="settings" />
    </NavigationHeaderButtonsView>
  );
}
