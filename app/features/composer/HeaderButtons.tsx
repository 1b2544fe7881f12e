import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { isIOS } from '@/device/platform';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Badge, NavigationHeaderButton, NavigationHeaderButtonsView } from '@/kit';

export function AccountsButton() {
  const navigation = useNavigation();
  const { translate } = useTranslation();
  const count = useAppSelector(state => state.newPost.selectedAccounts.length);
  const name = translate(AppStrings.NAVIGATION_ACCOUNTS);

  return (
    <NavigationHeaderButtonsView
      position="left"
      label={count > 0 ? `${name}: ${count}` : name}
      onPress={() => navigation.navigate('SocialAccountsScreen')}
    >
      <NavigationHeaderButton icon="users" height={22} />
      {count > 0 && <Badge noTranslation tone="accent" text={String(count)} style={styles.count} />}
    </NavigationHeaderButtonsView>
  );
}

export function CloseButton() {
  const navigation = useNavigation();
  const { translate } = useTranslation();
  return (
    <NavigationHeaderButtonsView position="right" label={translate(AppStrings.APP_CLOSE)} onPress={navigation.goBack}>
      <NavigationHeaderButton icon="x" />
    </NavigationHeaderButtonsView>
  );
}

/** Goes back like the back key. The stack's own button pops the screen, which the guard of an edit doesn't stop. */
export function BackButton() {
  const navigation = useNavigation();
  const { translate } = useTranslation();
  return (
    <NavigationHeaderButtonsView
      position="left"
      label={translate(AppStrings.PLACEHOLDERS_BACK)}
      onPress={navigation.goBack}
    >
      <NavigationHeaderButton icon={isIOS ? 'chevronLeft' : 'arrowLeft'} />
    </NavigationHeaderButtonsView>
  );
}

const styles = StyleSheet.create({ count: { marginLeft: spacing.xs } });
