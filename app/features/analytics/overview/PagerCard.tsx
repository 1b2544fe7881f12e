import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacing } from '@/foundation/theme';
import { AppStrings, type TextKey, useTranslation } from '@/i18n';
import { Card, Text } from '@/kit';
import { Pager } from '@/kit/pager';
import { AnalyticsChartHeader } from '../charts/AnalyticsChartHeader';

interface Props<Item> {
  title: TextKey;
  description: TextKey;
  /** What is counted. */
  noun: TextKey;
  items: readonly Item[];
  renderPage: (item: Item) => ReactNode;
}

/** A card with one record to a page. */
export function PagerCard<Item>({ title, description, noun, items, renderPage }: Props<Item>) {
  const { translate } = useTranslation();
  const [page, setPage] = useState(0);
  const currentPage = Math.min(page + 1, items.length);

  return (
    <Card label={translate(title)} style={styles.card}>
      <AnalyticsChartHeader title={title} description={description} />
      <View style={styles.bar}>
        <Text variant="badge" color="textMuted">
          {translate(noun)}
        </Text>
        <Text variant="caption">
          {translate(AppStrings.PLACEHOLDERS_PAGER, { currentPage, totalPages: items.length })}
        </Text>
      </View>
      <Pager
        items={items}
        keyOf={(_item, index) => index}
        page={page}
        onPageChange={setPage}
        showIndicator
        renderPage={item => <View style={styles.page}>{renderPage(item)}</View>}
        style={styles.pager}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: spacing.sm },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  pager: { marginHorizontal: -spacing.lg },
  page: {
    flexGrow: 1,
    justifyContent: 'space-between',
    paddingHorizontal: spacing.lg,
    paddingBottom: spacing.xs,
    gap: spacing.md,
  },
});
