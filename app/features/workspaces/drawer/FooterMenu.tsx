import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { spacing, themedStyles } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { MenuItem } from './MenuItem';

export function FooterMenu({ onClose }: { onClose: () => void }) {
  const navigation = useNavigation();
  const styles = useStyles();

  function leaveFor(route: 'CreateWorkspaceNavigation' | 'SettingsNavigation') {
    onClose();
    navigation.navigate(route);
  }

  return (
    <View style={styles.menu}>
      <MenuItem
        icon="circlePlus"
        title={AppStrings.DRAWER_ADD_WORKSPACE}
        onPress={() => leaveFor('CreateWorkspaceNavigation')}
      />
      <MenuItem
        icon="settings"
        title={AppStrings.DRAWER_ACCOUNT_SETTINGS}
        onPress={() => leaveFor('SettingsNavigation')}
      />
      <MenuItem
        icon="sparkles"
        title={AppStrings.DRAWER_FREE_TOOLS}
        onPress={() => navigation.navigate('ToolsNavigation')}
      />
      <MenuItem
        icon="messageCircle"
        title={AppStrings.DRAWER_CONTACT_SUPPORT}
        onPress={() => navigation.navigate('CrispChatScreen')}
      />
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  menu: { paddingVertical: spacing.xs, borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.border },
}));
