import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { useFormWorkspace } from '@/core/whichWorkspace';
import type { Network } from '@/foundation/records';
import { socialOptions, type SocialOption } from '@/foundation/tables/socialOptions';
import { normalize, spacing } from '@/foundation/theme';
import { FormScreen } from '@/kit';
import { chooseAccountType } from './chooseAccountType';
import { BlueskyConnectModal } from './dialogs/BlueskyConnectModal';
import { FBGroupsConnectModal } from './dialogs/FBGroupsConnectModal';
import { InstagramConnectModal } from './dialogs/InstagramConnectModal';
import { MastodonConnectModal } from './dialogs/MastodonConnectModal';
import { TelegramModal } from './dialogs/TelegramModal';
import { useDialog } from './dialogs/useDialog';
import { SocialAccountProvider } from './SocialAccountProvider';
import { openAuthorizationPage } from './steps';
import { useCallOffOnLeaving } from './useCallOffOnLeaving';

export function SelectAccountProviderScreen() {
  const dispatch = useAppDispatch();
  const { workspaceId } = useFormWorkspace({ isNew: true });
  const dialog = useDialog(workspaceId);
  useCallOffOnLeaving();
  const isAskingForPage = useAppSelector(state => state.accounts.accountConnectionRedirectUrlLoading);
  const [chosen, setChosen] = useState<Network>();

  const handlePress = async ({ provider }: SocialOption) => {
    const type = await chooseAccountType(provider);
    if (!type) return;
    setChosen(provider);

    if (type === 'telegram') dialog.show(props => <TelegramModal {...props} />);
    else if (type === 'mastodon') dialog.show(props => <MastodonConnectModal {...props} />);
    else if (type === 'bluesky') dialog.show(props => <BlueskyConnectModal {...props} />);
    else if (type === 'fb_group') dialog.show(props => <FBGroupsConnectModal {...props} />);
    else if (provider === 'instagram') dialog.show(props => <InstagramConnectModal {...props} type={type} />);
    else await dispatch(openAuthorizationPage(workspaceId, provider, type));
  };

  return (
    <FormScreen>
      <View style={styles.grid}>
        {socialOptions.map(item => (
          <View key={item.provider} style={styles.cell}>
            <SocialAccountProvider
              item={item}
              isLoading={isAskingForPage && item.provider === chosen}
              handlePress={handlePress}
            />
          </View>
        ))}
      </View>
      {dialog.element}
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  grid: { width: '100%', maxWidth: normalize(420), alignSelf: 'center', flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '33.33%', padding: spacing.xs + spacing.xxs },
});
