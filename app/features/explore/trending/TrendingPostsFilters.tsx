import { useRef, useState } from 'react';
import { StyleSheet, View, type LayoutChangeEvent, type ScrollView } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import type { TrendingCategory, TrendingTopic } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { infoType } from '@/foundation/tables/infoType';
import { sharedStyles, spacing } from '@/foundation/theme';
import { handleOpenTrendingPostsFeedback } from '@/foundation/utils/browser';
import { AppStrings, useTranslation } from '@/i18n';
import { CheckboxWithText, FailedState, FilterForm, FoldingGroup, Indicator, InfoText, type RouteProps } from '@/kit';
import { getTrendingPostsFilters } from '../actions/trending';
import { allOf, getDefaultTrendingChoice, type TrendingChoice } from './trendingChoice';

export function TrendingPostsFilters({ route: { params }, navigation }: RouteProps<'TrendingPostsFilters'>) {
  const dispatch = useAppDispatch();
  const { translate, language } = useTranslation();
  const profile = useAppSelector(state => state.users.userProfile);
  const entries = useAppSelector(state => state.explore.trendingPostFilters);
  const isLoading = useAppSelector(state => state.explore.getTrendingPostsFiltersLoading);
  const defaults = useAppSelector(getDefaultTrendingChoice);
  const [chosen, setChosen] = useState(params.filters);
  // If it was opened before the categories had come, it starts with the tab's default.
  const choice = chosen.category ? chosen : defaults;

  // The tab's category may be the last of many.
  const scroll = useRef<ScrollView>(null);
  const isRevealed = useRef(false);
  const reveal = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (!isRevealed.current) scroll.current?.scrollTo({ y: Math.max(0, layout.y - layout.height), animated: false });
    isRevealed.current = true;
  };

  const apply = () => {
    params.onFiltersChange(choice);
    navigation.goBack();
  };

  return (
    <FilterForm
      scrollRef={scroll}
      resetTitle={AppStrings.PLACEHOLDERS_RESET_FILTERS}
      onReset={() => setChosen(defaults)}
      canApply={!isLoading && Boolean(choice.subcategories?.length)}
      onApply={apply}
    >
      <InfoText
        type={infoType.info}
        text={translate(AppStrings.EXPLORE_TRENDING_POSTS_CURRENTLY_PULLED_FROM_PROVIDERS)}
        onPress={() => (profile ? handleOpenTrendingPostsFeedback(profile) : undefined)}
        style={styles.invitation}
      />
      {isLoading ? (
        <Indicator style={sharedStyles.fill} />
      ) : entries ? (
        entries.map(entry => (
          <View
            key={entry.category.id}
            onLayout={sameId(entry.category.id, params.filters.category?.id) ? reveal : undefined}
          >
            <TrendingPostsFilterAccordeon entry={entry} choice={choice} onChange={setChosen} />
          </View>
        ))
      ) : (
        <FailedState
          message={translate(AppStrings.APP_REQUEST_FAILED)}
          onRetry={() => dispatch(getTrendingPostsFilters(language))}
        />
      )}
    </FilterForm>
  );
}

interface RowProps {
  entry: TrendingCategory;
  choice: TrendingChoice;
  onChange: (choice: TrendingChoice) => void;
}

/** Open while its category is the chosen one. Any press on its head chooses the whole category, even when open. */
function TrendingPostsFilterAccordeon({ entry, choice, onChange }: RowProps) {
  const { translate } = useTranslation();
  const isOpen = sameId(entry.category.id, choice.category?.id);
  const chosen = (isOpen && choice.subcategories) || [];
  const hasAll = chosen.length > 0 && chosen.length === entry.sub_categories.length;
  const chooseAll = () => onChange(allOf(entry));

  const isChosen = (topic: TrendingTopic) => chosen.some(({ id }) => sameId(id, topic.id));
  const toggle = (topic: TrendingTopic) =>
    onChange({
      ...choice,
      subcategories: isChosen(topic) ? chosen.filter(({ id }) => !sameId(id, topic.id)) : [...chosen, topic],
    });

  return (
    <FoldingGroup
      title={entry.category.name}
      summary={hasAll ? translate(AppStrings.EXPLORE_SELECTED_ALL_KEYWORDS) : undefined}
      isOpen={isOpen}
      onToggle={chooseAll}
      radio={{ isChecked: chosen.length > 0, onPress: chooseAll }}
    >
      {entry.sub_categories?.map(topic => (
        <CheckboxWithText
          key={topic.id}
          noTranslation
          text={topic.name}
          checked={isChosen(topic)}
          onPress={() => toggle(topic)}
        />
      ))}
    </FoldingGroup>
  );
}

const styles = StyleSheet.create({ invitation: { marginVertical: spacing.sm } });
