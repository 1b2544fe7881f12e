import { View } from 'react-native';
import { Icon, type IconName } from '@/foundation/icons';
import type { Account } from '@/foundation/records';
import { infoType } from '@/foundation/tables/infoType';
import { isWordPress } from '@/foundation/tables/networks';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { Divider, FormScreen, Indicator, InfoText, SettingsOption, usePressLock, type RouteProps } from '@/kit';
import { useReauthorization } from '../connection/useReauthorization';
import type { SocialAccountSettingsStackRoutes } from '../routes';
import { useChosenAccount } from './chosenAccount';
import { DeleteScheduledPostsModal } from './danger/DeleteScheduledPostsModal';
import { DeleteSocialAccountModal } from './danger/DeleteSocialAccountModal';
import { NameAndPicture } from './NameAndPicture';

interface Entry {
  route: keyof SocialAccountSettingsStackRoutes;
  icon: IconName;
  text: TextKey;
  onlyFor?: (account: Account) => boolean;
}

const entries: Entry[] = [
  {
    route: 'DefaultLocationScreen',
    icon: 'mapPin',
    text: AppStrings.NAVIGATION_DEFAULT_LOCATION,
    onlyFor: ({ provider, type }) => provider === 'instagram' || (provider === 'facebook' && type === 'fb_page'),
  },
  {
    route: 'WordpressPostingAsScreen',
    icon: 'user',
    text: AppStrings.NAVIGATION_POSTING_AS,
    onlyFor: ({ provider }) => isWordPress(provider),
  },
  { route: 'SyncScreen', icon: 'refreshCw', text: AppStrings.PLACEHOLDERS_SYNC },
  { route: 'MemberSettingsScreen', icon: 'users', text: AppStrings.NAVIGATION_MEMBERS },
  {
    route: 'PinterestDefaultBoardScreen',
    icon: 'layoutGrid',
    text: AppStrings.NAVIGATION_PINTEREST_DEFAULT_BOARD,
    onlyFor: ({ provider }) => provider === 'pinterest',
  },
  { route: 'DuplicateSettingsScreen', icon: 'copy', text: AppStrings.NAVIGATION_DUPLICATE_SETTINGS },
  { route: 'MoveToAnotherWorkspaceScreen', icon: 'briefcase', text: AppStrings.NAVIGATION_MOVE_WORKSPACES },
];

export function AccountSettingsScreen({ navigation }: RouteProps<'AccountSettingsScreen'>) {
  const { translate } = useTranslation();
  const { account } = useChosenAccount();
  const { reauthorize, dialog } = useReauthorization('settings');
  const reauthorization = usePressLock(() => reauthorize(account));

  return (
    <FormScreen>
      <InfoText type={infoType.info} text={translate(AppStrings.SETTINGS_CHANGING_NAME_AND_PROFILE_PIC_NO_EFFECT)} />
      <NameAndPicture />
      <View>
        <SettingsOption
          icon="keyRound"
          text={AppStrings.SOCIAL_ACCOUNT_ACTIONS_REAUTHORIZE}
          customRightIcon={
            reauthorization.isLocked ? (
              <Indicator size={18} />
            ) : (
              <Icon name="externalLink" size={18} color="placeholder" />
            )
          }
          onPress={reauthorization.press}
        />
        {entries
          .filter(({ onlyFor }) => onlyFor?.(account) ?? true)
          .map(({ route, icon, text }) => (
            <SettingsOption key={route} icon={icon} text={text} onPress={() => navigation.navigate(route)} />
          ))}
      </View>
      <Divider />
      <DeleteScheduledPostsModal />
      <Divider />
      <DeleteSocialAccountModal />
      {dialog}
    </FormScreen>
  );
}
