import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { appVersion } from '@/device/deviceInfo';
import { externalLinks } from '@/foundation/config';
import { spacing } from '@/foundation/theme';
import { handleOpenFeedback } from '@/foundation/utils/browser';
import { AppStrings, useTranslation } from '@/i18n';
import { FormScreen, openLink, SettingsOption, Text, type RouteProps } from '@/kit';
import { GroupDivider } from '../GroupDivider';
import { emailSettingsSections, notificationSettingsSections } from '../notifications/notificationSettings';
import { rateApp } from './rateApp';

export function SettingsScreen({ navigation }: RouteProps<'SettingsScreen'>) {
  const { translate } = useTranslation();
  const user = useAppSelector(state => state.users.userProfile);

  const openPushSettings = () =>
    navigation.navigate('NotificationSettingsScreen', {
      type: 'push',
      sections: notificationSettingsSections,
      title: translate(AppStrings.SETTINGS_PUSH_NOTIFICATIONS),
    });

  const openEmailSettings = () =>
    navigation.navigate('NotificationSettingsScreen', {
      type: 'email',
      sections: emailSettingsSections,
      title: translate(AppStrings.SETTINGS_EMAIL_SETTINGS),
    });

  return (
    <FormScreen style={styles.menu}>
      <SettingsOption
        icon="user"
        text={AppStrings.SETTINGS_ACCOUNT}
        onPress={() => navigation.navigate('AccountScreen')}
      />
      <SettingsOption
        icon="zap"
        text={AppStrings.SETTINGS_INTEGRATIONS}
        onPress={() => navigation.navigate('IntegrationsScreen')}
      />
      <SettingsOption icon="bell" text={AppStrings.SETTINGS_PUSH_NOTIFICATIONS} onPress={openPushSettings} />
      <SettingsOption icon="mail" text={AppStrings.SETTINGS_EMAIL_SETTINGS} onPress={openEmailSettings} />
      <GroupDivider />

      <SettingsOption
        icon="lightbulb"
        text={AppStrings.SETTINGS_FEEDBACK}
        onPress={() => user && handleOpenFeedback(user)}
      />
      <SettingsOption icon="star" text={AppStrings.SETTINGS_RATE_THIS_APP} onPress={rateApp} />
      <SettingsOption
        icon="circleQuestionMark"
        text={AppStrings.SETTINGS_HELP_CENTER}
        onPress={() => openLink(externalLinks.helpCenter)}
      />
      <SettingsOption
        icon="newspaper"
        text={AppStrings.SETTINGS_READ_OUR_BLOG}
        onPress={() => openLink(externalLinks.kavoriBlog)}
      />
      <GroupDivider />

      <SettingsOption
        icon="messageCircle"
        text={AppStrings.SETTINGS_CHAT_WITH_SUPPORT}
        onPress={() => navigation.navigate('CrispChatScreen')}
      />
      <SettingsOption
        icon="fileText"
        text={AppStrings.SETTINGS_TERMS_OF_SERVICE}
        onPress={() => openLink(externalLinks.termsOfService)}
      />
      <SettingsOption
        icon="shieldCheck"
        text={AppStrings.SETTINGS_PRIVACY_POLICY}
        onPress={() => openLink(externalLinks.privacyPolicy)}
      />
      <GroupDivider />

      <Text color="textMuted" style={styles.version}>
        {translate(AppStrings.SETTINGS_KAVORI_VERSION, { version: appVersion })}
      </Text>
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  menu: { gap: 0, paddingTop: spacing.sm },
  version: { marginTop: spacing.sm },
});
