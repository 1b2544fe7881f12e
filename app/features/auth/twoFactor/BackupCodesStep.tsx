import { StyleSheet } from 'react-native';
import { helpUrl } from '@/foundation/config';
import { sharedStyles } from '@/foundation/theme';
import { copyWithBanner } from '@/foundation/utils/clipboard';
import { AppStrings, LocalizedText, useTranslation } from '@/i18n';
import { Button, Card, Disc, openLink, Text } from '@/kit';
import { BackupCodesBox } from './BackupCodesBox';

export function BackupCodesStep({ codes, onDone }: { codes: string[]; onDone: () => void }) {
  const { translate } = useTranslation();
  return (
    <>
      <Card kind="outlined" role="status" style={styles.success}>
        <Disc icon="check" tone="success" size={40} />
        <Text variant="menu" color="successText" style={sharedStyles.fill}>
          {translate(AppStrings.SETTINGS_2FA_ENABLED)}
        </Text>
      </Card>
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

const styles = StyleSheet.create({ success: { flexDirection: 'row', alignItems: 'center' } });
