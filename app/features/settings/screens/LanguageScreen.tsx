import { StyleSheet } from 'react-native';
import { FormScreen, InfoText, LanguageSelector } from '@/foundation/kit';
import { infoType } from '@/foundation/tables/infoType';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';

export function LanguageScreen() {
  const { translate } = useTranslation();
  return (
    <FormScreen style={styles.content}>
      <InfoText type={infoType.info} text={translate(AppStrings.SETTINGS_LANGUAGE_INFO)} />
      <LanguageSelector />
    </FormScreen>
  );
}

const styles = StyleSheet.create({ content: { gap: spacing.xxl } });
