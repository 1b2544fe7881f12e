import { StyleSheet, View } from 'react-native';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { ActionItem, Card, Divider, FormScreen, PopUp, SectionHead, useOverlay, type RouteProps } from '@/kit';
import { Heading } from '../Heading';
import { DisableModal } from './DisableModal';
import { GenerateBackupCodesModal } from './GenerateBackupCodesModal';
import { framed } from './ModalFrame';
import { SavedDevices } from './SavedDevices';

/** The settings of a user whose two-factor sign-in is on. */
export function TwoFactorAuthScreen({ navigation }: RouteProps<'TwoFactorAuthScreen'>) {
  const { translate } = useTranslation();
  const disabling = useOverlay();
  const newCodes = useOverlay();

  async function leave() {
    await disabling.close();
    if (navigation.isFocused()) navigation.goBack();
  }

  return (
    <FormScreen>
      <Heading icon="shieldCheck" text={AppStrings.SETTINGS_YOU_CAN_DISABLE_2FA} />
      <Card kind="outlined" flush>
        <ActionItem icon="ban" title={AppStrings.SETTINGS_DISABLE_2FA} destructive onPress={() => disabling.open()} />
        <Divider />
        <ActionItem icon="refreshCw" title={AppStrings.SETTINGS_GENERATE_NEW_CODES} onPress={() => newCodes.open()} />
      </Card>

      <View style={styles.devices}>
        <SectionHead small title={AppStrings.AUTHENTICATION_SAVED_DEVICES} />
        <SavedDevices />
      </View>

      <PopUp {...disabling.props} {...framed} label={translate(AppStrings.SETTINGS_DISABLE_2FA)}>
        <DisableModal onCancel={disabling.hide} onContinue={leave} />
      </PopUp>
      <PopUp {...newCodes.props} {...framed} label={translate(AppStrings.SETTINGS_GENERATE_NEW_CODES)}>
        <GenerateBackupCodesModal onCancel={newCodes.hide} />
      </PopUp>
    </FormScreen>
  );
}

const styles = StyleSheet.create({ devices: { gap: spacing.sm, marginTop: spacing.lg } });
