import { View } from 'react-native';
import { Icon } from '@/foundation/icons';
import { radii, spacing, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { ActionItem, FormScreen, PopUp, Text, useOverlay, type RouteProps } from '@/kit';
import { Heading } from '../components/Heading';
import { DisableModal } from '../components/twoFactor/DisableModal';
import { GenerateBackupCodesModal } from '../components/twoFactor/GenerateBackupCodesModal';
import { framed } from '../components/twoFactor/ModalFrame';
import { SavedDevices } from '../components/twoFactor/SavedDevices';

/** The settings of a user whose two-factor sign-in is on. */
export function TwoFactorAuthScreen({ navigation }: RouteProps<'TwoFactorAuthScreen'>) {
  const { translate } = useTranslation();
  const styles = useStyles();
  const disabling = useOverlay();
  const newCodes = useOverlay<string[] | undefined>();

  async function leave() {
    await disabling.close();
    if (navigation.isFocused()) navigation.goBack();
  }

  return (
    <FormScreen>
      <Heading icon="shieldCheck" text={AppStrings.SETTINGS_YOU_CAN_DISABLE_2FA} />
      <View style={styles.actions}>
        <ActionItem icon="ban" title={AppStrings.SETTINGS_DISABLE_2FA} destructive onPress={() => disabling.open()} />
        <View style={styles.line} />
        <ActionItem
          iconComponent={<Icon name="refreshCw" size={22} color="link" />}
          textStyle={styles.link}
          title={AppStrings.SETTINGS_GENERATE_NEW_CODES}
          onPress={() => newCodes.open(undefined)}
        />
      </View>

      <View style={styles.devices}>
        <Text role="heading" aria-level={2} variant="h2">
          {translate(AppStrings.APP_SAVED_DEVICES)}
        </Text>
        <SavedDevices />
      </View>

      <PopUp {...disabling.props} {...framed} label={translate(AppStrings.SETTINGS_DISABLE_2FA)}>
        <DisableModal onCancel={disabling.hide} onContinue={leave} />
      </PopUp>
      <PopUp {...newCodes.props} {...framed} label={translate(AppStrings.SETTINGS_GENERATE_NEW_CODES)}>
        <GenerateBackupCodesModal backupCodes={newCodes.value} onGenerated={newCodes.open} onCancel={newCodes.hide} />
      </PopUp>
    </FormScreen>
  );
}

const useStyles = themedStyles(colors => ({
  actions: { overflow: 'hidden', borderWidth: 1, borderRadius: radii.lg, borderColor: colors.border },
  link: { color: colors.link },
  line: { height: 1, backgroundColor: colors.border },
  devices: { gap: spacing.sm, marginTop: spacing.md },
}));
