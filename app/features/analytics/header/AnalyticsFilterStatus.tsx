import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { getCurrentWorkspace } from '@/core/selectors';
import { timeFrames } from '@/foundation/tables/analyticsFilters';
import { useTime } from '@/foundation/time';
import { AppStrings, useTranslation } from '@/i18n';
import { AccountPicture, Avatar, ContextMenu, ContextMenuList, FilterStatus, SeeAllFilters, Spoken } from '@/kit';
import type { Report } from '../actions/account';
import { memberName, selectedOf } from '../filters/choices';
import type { TabProps } from '../tab/useQuestion';
import { periodText } from './periodText';

const quickRanges = Object.values(timeFrames).filter(name => name !== timeFrames.customRange);

export interface StatusProps extends TabProps {
  tab: Report['tab'];
  /** How many records the tab's list has. */
  count?: number;
}

/** Says whose figures the tab shows, and of which days. Its menu changes the days. */
export function AnalyticsFilterStatus({ filters, customTimeframe, tab, count, ...actions }: StatusProps) {
  const { translate } = useTranslation();
  const time = useTime();
  const account = useAppSelector(state => state.analytics.selectedAccount);
  const workspace = useAppSelector(getCurrentWorkspace);

  const timeFrame = selectedOf(filters.timeRange)?.name;
  const title = customTimeframe ? periodText(time, customTimeframe) : translate(timeFrame);
  const type = tab === 'post-insights' ? `${translate(selectedOf(filters.postType)?.name)}/` : '';
  const member = tab === 'competitor-analysis' ? filters.members[0] : selectedOf(filters.members);
  const noun = translate(tab === 'hashtag-analysis' ? AppStrings.ANALYTICS_HASHTAGS : AppStrings.ANALYTICS_POSTS);
  const subtitle = `${type}${memberName(translate, member)} ${count ? ` (${count} ${noun})` : ''}`;

  const picture = account ? (
    <AccountPicture account={account} size={36} />
  ) : (
    workspace && (
      <Spoken text={workspace.name}>
        <Avatar shape="square" name={workspace.name} picture={workspace.picture} size={36} />
      </Spoken>
    )
  );

  return (
    <ContextMenu
      trigger={<FilterStatus noTranslation title={title} subtitle={subtitle} left={picture} />}
      triggerStyle={styles.trigger}
    >
      <ContextMenuList
        isTall
        items={quickRanges}
        renderItem={name => translate(name)}
        isSelected={name => name === timeFrame}
        onSelect={actions.onTimeRangeChange}
      />
      <SeeAllFilters onPress={actions.onFilterPress} />
    </ContextMenu>
  );
}

const styles = StyleSheet.create({ trigger: { flex: 1, alignItems: 'stretch' } });
