import { View } from 'react-native';
import { helpUrl } from '@/foundation/config';
import { Icon } from '@/foundation/icons';
import { radii, sharedStyles, spacing, themedStyles } from '@/foundation/theme';
import { copyWithBanner } from '@/foundation/utils/clipboard';
import { AppStrings, LocalizedText, useTranslation } from '@/i18n';
import { Button, openLink, Text } from '@/kit';
import { BackupCodesBox } from './BackupCodesBox';

export function BackupCodesStep({ codes, onDone }: { codes: string[]; onDone: () => void }) {
  const { translate } = useTranslation();
  const styles = useStyles();
  return (
    <>
      <View role="status" style={styles.success}>
        <Icon name="circleCheck" size={24} color="successText" />
        <Text variant="menu" color="successText" style={sharedStyles.fill}>
          {translate(AppStrings.SETTINGS_2FA_ENABLED)}
        </Text>
      </View>
      <Text color="textMuted">
        <LocalizedText
          textKey={AppStrings.AUTHENTICATION_ENABLE_2FA_DISCLAIMER}
          components={{ support: <Text variant="tags" color="link" onPress={() => openLink(helpUrl)} /> }}
        />
      </Text>
      <BackupCodesBox
        codes={codes}
        onCopy={() => copyWithBanner(codes.join(' '), AppStrings.SETTINGS_CODES_COPIED_TO_CLIPBOARD)}
      />
      <Button title={AppStrings.PLACEHOLDERS_DONE} onPress={onDone} />
    </>
  );
}

const useStyles = themedStyles(colors => ({
  success: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    padding: spacing.lg,
    borderRadius: radii.lg,
    backgroundColor: colors.successSoft,
  },
}));
