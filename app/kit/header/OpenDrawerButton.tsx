import { useAppSelector } from '@/core/hooks';
import { getCurrentWorkspace } from '@/core/selectors';
import { AppStrings, useTranslation } from '@/i18n';
import { navigate } from '../navigation/navigationRef';
import { NavigationHeaderButtonsView } from './NavigationHeaderButtonsView';
import { WorkspaceHeaderButton } from './WorkspaceHeaderButton';

/** At the left of a tab's header. It follows the current workspace by itself. */
export function OpenDrawerButton() {
  const { translate } = useTranslation();
  const name = useAppSelector(state => getCurrentWorkspace(state)?.name);
  return (
    <NavigationHeaderButtonsView
      position="left"
      label={[name, translate(AppStrings.DRAWER_WORKSPACE_MENU)].filter(Boolean).join(', ')}
      onPress={() => navigate('WorkspaceDrawer')}
    >
      <WorkspaceHeaderButton />
    </NavigationHeaderButtonsView>
  );
}
