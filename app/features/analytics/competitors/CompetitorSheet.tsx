import { useAppDispatch } from '@/core/hooks';
import { wentThrough } from '@/core/request';
import { confirm } from '@/foundation/dialogs';
import type { Competitor, Id } from '@/foundation/records';
import { AppStrings, useTranslation } from '@/i18n';
import { ActionItem, ActionSheet, navigate, type useOverlay } from '@/kit';
import { deleteCompetitor } from '../actions/competitors';
import type { Period } from '../routes';

interface Props {
  sheet: ReturnType<typeof useOverlay<Competitor>>;
  /** The analysed one. */
  accountId: Id | undefined;
  period: () => Period;
  onDeleted: () => unknown;
}

export function CompetitorSheet({ sheet, accountId, period, onDeleted }: Props) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const competitor = sheet.value;
  if (!competitor) return null;

  const viewBestTimes = async () => {
    await sheet.close();
    navigate('BestTimesToPostScreen', { competitor, ...period() });
  };

  const remove = async () => {
    const isSure = await confirm(
      translate(AppStrings.ANALYTICS_DELETE_COMPETITOR),
      translate(AppStrings.ANALYTICS_DELETE_COMPETITOR_CONFIRMATION),
      { text: translate(AppStrings.PLACEHOLDERS_YES), style: 'destructive' },
    );
    if (!isSure || !wentThrough(await dispatch(deleteCompetitor(competitor.account.id, accountId)))) return;
    sheet.hide();
    onDeleted();
  };

  return (
    <ActionSheet {...sheet.props} title={competitor.account.name}>
      <ActionItem icon="clock" title={AppStrings.ANALYTICS_VIEW_BEST_TIMES} onPress={viewBestTimes} />
      <ActionItem icon="trash" title={AppStrings.PLACEHOLDERS_DELETE} destructive onPress={remove} />
    </ActionSheet>
  );
}
