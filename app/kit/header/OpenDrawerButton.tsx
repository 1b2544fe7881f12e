import { AppStrings, useTranslation } from '@/i18n';
import { navigate } from '../navigation/navigationRef';
import { NavigationHeaderButtonsView } from './NavigationHeaderButtonsView';
import { WorkspaceHeaderButton } from './WorkspaceHeaderButton';

/** At the left of a tab's header. It follows the current workspace by itself. */
export function OpenDrawerButton() {
  const { translate } = useTranslation();
  return (
    <NavigationHeaderButtonsView
      position="left"
      label={translate(AppStrings.DRAWER_WORKSPACE_MENU)}
      onPress={() => navigate('WorkspaceDrawer')}
    >
      <WorkspaceHeaderButton />
    </NavigationHeaderButtonsView>
  );
}
