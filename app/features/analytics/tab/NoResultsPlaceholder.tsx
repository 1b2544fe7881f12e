import { StyleSheet } from 'react-native';
import { helpArticles } from '@/foundation/config';
import { infoType } from '@/foundation/tables/infoType';
import { CREATE_BUTTON_CLEARANCE, normalize } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { InfoText, Message, openLink } from '@/kit';

/** In place of a whole tab, for an account whose network gives no insights. */
export function NoResultsPlaceholder() {
  const { translate } = useTranslation();
  return (
    <Message icon="chartColumn" title={translate(AppStrings.PLACEHOLDERS_NO_DATA)} style={styles.block}>
      <InfoText
        type={infoType.info}
        text={translate(AppStrings.PLACEHOLDERS_UNABLE_TO_RETRIEVE_INSIGHTS)}
        pressableText={translate(AppStrings.PLACEHOLDERS_LEARN_MORE)}
        onPress={() => openLink(helpArticles.analyticsMetrics)}
        style={styles.notice}
      />
    </Message>
  );
}

const styles = StyleSheet.create({
  block: { marginBottom: CREATE_BUTTON_CLEARANCE },
  notice: { width: normalize(300), maxWidth: '100%' },
});
