import { StyleSheet, View } from 'react-native';
import { sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { Account, FormScreen, SettingsOption, Text, type RouteProps } from '@/kit';
import { useChosenAccount } from './chosenAccount';

export function SocialAccountSettingsScreen({ navigation }: RouteProps<'SocialAccountSettingsScreen'>) {
  const { account } = useChosenAccount();
  return (
    <FormScreen>
      <View style={styles.heading}>
        <Account isCaptioned account={account} size={40} showProvider={false} />
        <Text variant="title" numberOfLines={1} style={sharedStyles.fill}>
          {account.name}
        </Text>
      </View>
      <SettingsOption
        icon="settings"
        text={AppStrings.NAVIGATION_SETTINGS}
        onPress={() => navigation.navigate('AccountSettingsScreen')}
      />
    </FormScreen>
  );
}

const styles = StyleSheet.create({ heading: { flexDirection: 'row', alignItems: 'center', gap: spacing.md } });
