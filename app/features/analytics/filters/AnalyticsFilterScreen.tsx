import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import type { AnalyticsFilters } from '@/foundation/tables/analyticsFilters';
import { sharedStyles, spacing } from '@/foundation/theme';
import { dateFormat, type Instant, useTime } from '@/foundation/time';
import { AppStrings, type TextKey, useTranslation } from '@/i18n';
import { Choices, FilterForm, FoldingGroup, Text, type RouteProps } from '@/kit';
import { DateField } from '@/kit/dateTime';
import { isCustomRange, memberName, selectedOf, withSelected } from './choices';

/** By then, the unfolded group has been laid out. */
const SCROLL_DELAY = 200;

/** Nothing that is chosen here counts before Apply. */
export function AnalyticsFilterScreen({ route: { params }, navigation }: RouteProps<'AnalyticsFilterScreen'>) {
  const { translate } = useTranslation();
  const time = useTime();
  const dayOf = (instant: Instant) => time.localizeDate(instant, dateFormat.dateFormatWithDashes);
  const [filters, setFilters] = useState(params.currentFilters);
  const [range, setRange] = useState(
    () => params.customTimeframe ?? { startDate: dayOf(Date.now()), endDate: dayOf(Date.now()) },
  );
  const [showsTimeRanges, setShowsTimeRanges] = useState(false);
  const isCustom = isCustomRange(filters);

  const scroll = useRef<ScrollView>(null);
  useEffect(() => {
    if (!showsTimeRanges) return undefined;
    const timer = setTimeout(() => scroll.current?.scrollToEnd(), SCROLL_DELAY);
    return () => clearTimeout(timer);
  }, [showsTimeRanges, isCustom]);

  const reset = () =>
    setFilters({
      timeRange: withSelected(filters.timeRange, 0),
      postType: withSelected(filters.postType, 0),
      members: withSelected(filters.members, 0),
    });

  const apply = () => {
    if (isCustom) params.onFilterSelected(filters, range.startDate, range.endDate);
    else params.onFilterSelected(filters);
    navigation.goBack();
  };

  function groupOf<Name extends keyof AnalyticsFilters>(
    name: Name,
    titleKey: TextKey,
    textOf: (entry: AnalyticsFilters[Name][number] | undefined) => string,
  ) {
    const entries: readonly AnalyticsFilters[Name][number][] = filters[name];
    const title = translate(titleKey);
    const choices = (
      <Choices
        label={title}
        items={entries}
        textOf={textOf}
        isChosen={entry => entry.selected}
        onChoose={(_entry, index) => setFilters({ ...filters, [name]: withSelected(entries, index) })}
      />
    );
    return { title, summary: textOf(selectedOf(entries)), children: choices };
  }
  const timeRange = groupOf('timeRange', AppStrings.ANALYTICS_SELECT_TIME_RANGE, entry => translate(entry?.name));

  return (
    <FilterForm resetTitle={AppStrings.ANALYTICS_RESET_FILTERS} onReset={reset} onApply={apply} scrollRef={scroll}>
      <FoldingGroup {...timeRange} onToggle={setShowsTimeRanges}>
        {timeRange.children}
        {isCustom && (
          <View style={styles.days}>
            <DateField
              showsTitle
              title={AppStrings.NEW_POST_START_DATE}
              value={range.startDate}
              boundsAt={() => ({ maximumDate: range.endDate })}
              onChange={instant => setRange({ ...range, startDate: dayOf(instant) })}
              style={sharedStyles.fill}
            />
            <Text style={styles.dash}>{'-'}</Text>
            <DateField
              showsTitle
              title={AppStrings.NEW_POST_END_DATE}
              value={range.endDate}
              boundsAt={now => ({ minimumDate: range.startDate, maximumDate: now })}
              onChange={instant => setRange({ ...range, endDate: dayOf(instant) })}
              style={sharedStyles.fill}
            />
          </View>
        )}
      </FoldingGroup>
      {params.showPostTypeFilters && (
        <FoldingGroup {...groupOf('postType', AppStrings.ANALYTICS_SELECT_POST_TYPE, type => translate(type?.name))} />
      )}
      <FoldingGroup {...groupOf('members', AppStrings.ANALYTICS_SELECT_MEMBERS, one => memberName(translate, one))} />
    </FilterForm>
  );
}

const styles = StyleSheet.create({
  days: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: spacing.xs,
    paddingTop: spacing.xs,
    paddingBottom: spacing.md,
  },
  dash: { marginBottom: spacing.md },
});
