import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector } from '@/core/hooks';
import { AppStrings } from '@/i18n';
import { RouteStack, type RouteProps, type RouteTable } from '@/kit';
import type { SocialAccountSettingsStackRoutes } from './routes';
import { AccountSettingsScreen } from './settings/AccountSettingsScreen';
import { ChosenAccountContext, type ChosenAccount } from './settings/chosenAccount';
import { MoveToAnotherWorkspaceScreen } from './settings/danger/MoveToAnotherWorkspaceScreen';
import { DefaultLocationScreen } from './settings/DefaultLocationScreen';
import { DuplicateSettingsScreen } from './settings/DuplicateSettingsScreen';
import { MemberSettingsScreen } from './settings/members/MemberSettingsScreen';
import { PinterestDefaultBoardScreen } from './settings/PinterestDefaultBoardScreen';
import { SocialAccountSettingsScreen } from './settings/SocialAccountSettingsScreen';
import { SyncScreen } from './settings/sync/SyncScreen';
import { WordpressPostingAsScreen } from './settings/WordpressPostingAsScreen';

// The screens are small, so they load together with their stack.
const routes: RouteTable<SocialAccountSettingsStackRoutes> = {
  AccountSettingsScreen: { screen: AccountSettingsScreen, title: AppStrings.NAVIGATION_ACCOUNT },
  SocialAccountSettingsScreen: { screen: SocialAccountSettingsScreen, title: AppStrings.NAVIGATION_ACCOUNT_SETTINGS },
  SyncScreen: { screen: SyncScreen, title: AppStrings.NAVIGATION_SYNC },
  DuplicateSettingsScreen: { screen: DuplicateSettingsScreen, title: AppStrings.NAVIGATION_DUPLICATE_SETTINGS },
  MoveToAnotherWorkspaceScreen: { screen: MoveToAnotherWorkspaceScreen, title: AppStrings.NAVIGATION_MOVE_WORKSPACES },
  MemberSettingsScreen: { screen: MemberSettingsScreen, title: AppStrings.NAVIGATION_ADD_OR_EDIT_MEMBER },
  PinterestDefaultBoardScreen: {
    screen: PinterestDefaultBoardScreen,
    title: AppStrings.NAVIGATION_PINTEREST_DEFAULT_BOARD,
  },
  WordpressPostingAsScreen: { screen: WordpressPostingAsScreen, title: AppStrings.NAVIGATION_POSTING_AS },
  DefaultLocationScreen: { screen: DefaultLocationScreen, title: AppStrings.NAVIGATION_DEFAULT_LOCATION },
};

/** The chosen account's settings. The drawer replaces them when the account is removed, moved or found to be gone. */
export function SocialAccountSettingsNavigation({ navigation, route }: RouteProps<'SocialAccountSettingsNavigation'>) {
  const account = useAppSelector(state => state.socialAccountSettings.chosenAccount);
  const workspaceId = useAppSelector(state => state.auth.workspaceId);

  // Outlasts the store's account, so that the screens have something to show while they slide away.
  const [shown, setShown] = useState<ChosenAccount>();
  if (account && workspaceId && account !== shown?.account) setShown({ account, workspaceId });

  const leave = useEffectEvent(() => {
    const isInFront = navigation.isFocused();
    navigation.dispatch({ ...StackActions.pop(), source: route.key, target: navigation.getState().key });
    if (isInFront && workspaceId) navigation.navigate('WorkspaceDrawer');
  });
  const hasAccount = Boolean(account && workspaceId);
  useEffect(() => {
    if (!hasAccount) leave();
  }, [hasAccount]);

  return (
    shown && (
      // The key keeps what was typed or picked for one account from being saved for the next.
      <ChosenAccountContext key={shown.account.id} value={shown}>
        <RouteStack routes={routes} />
      </ChosenAccountContext>
    )
  );
}
