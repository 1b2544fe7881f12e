import { StyleSheet } from 'react-native';
import { infoType } from '@/foundation/tables/infoType';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { FormScreen, InfoText, LanguageSelector } from '@/kit';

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
