import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { wentThrough } from '@/core/request';
import { showSuccess } from '@/foundation/banners';
import { Icon } from '@/foundation/icons';
import { analyticsExportTypes } from '@/foundation/tables/analyticsFilters';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { ContextMenu, ContextMenuList, Indicator } from '@/kit';
import { ReloadButton } from '@/kit/list';
import { downloadAnalyticsPDF, type Report } from '../actions/account';
import { useQuestion } from '../tab/useQuestion';
import { AnalyticsFilterStatus, type StatusProps } from './AnalyticsFilterStatus';
import { SyncControl } from './SyncControl';

const formats = Object.keys(analyticsExportTypes) as Report['format'][];

interface Props extends StatusProps {
  /** The order of the tab's list. An exported report gets the same. */
  order?: Pick<Report, 'sortBy' | 'sortType'>;
  /** For a tab that has no other place for the browser's "Reload". */
  onReload?: () => unknown;
}

/** The row with which every tab opens. */
export function AnalyticsActionHeader({ order, onReload, ...status }: Props) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const { account, ask } = useQuestion(status);
  const isExporting = useAppSelector(state => state.analytics.downloadAnalyticsPdfLoading);

  const orderReport = async (format: Report['format']) => {
    const report = { ...ask(), ...order, accountType: account?.type, tab: status.tab, format };
    if (!wentThrough(await dispatch(downloadAnalyticsPDF(report)))) return;
    showSuccess(translate(AppStrings.ANALYTICS_GENERATING_REPORT, { item: analyticsExportTypes[format] }));
  };

  return (
    <View style={styles.row}>
      <AnalyticsFilterStatus {...status} />
      <SyncControl accountId={account?.id} />
      <ContextMenu
        label={translate(AppStrings.ANALYTICS_EXPORT_REPORT)}
        disabled={isExporting}
        trigger={isExporting ? <Indicator size={22} /> : <Icon name="download" size={22} color="textMuted" />}
      >
        <ContextMenuList
          items={formats}
          renderItem={format => analyticsExportTypes[format]}
          onSelect={format => void orderReport(format)}
        />
      </ContextMenu>
      {onReload && <ReloadButton isCompact onPress={onReload} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: spacing.md, paddingVertical: spacing.sm },
});
