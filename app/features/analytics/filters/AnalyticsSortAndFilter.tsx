import { useState } from 'react';
import { AppStrings, translateName, useTranslation } from '@/i18n';
import { Choices, FilterForm, FoldingGroup, type RouteProps } from '@/kit';
import { metricTitle } from '../figures/metrics';
import { postInsightsDefaultSortBy, postInsightsDefaultSortType, postInsightsections, type SortField } from './sorting';

/** Hands the choice back to the list that opened it, on Save. */
export function AnalyticsSortAndFilter({ route: { params }, navigation }: RouteProps<'AnalyticsSortAndFilter'>) {
  const { translate } = useTranslation();
  const [sortBy, setSortBy] = useState(params.sortBy);
  const [sortType, setSortType] = useState(params.sortType);
  const [postType, setPostType] = useState(params.postType);
  const [openSection, setOpenSection] = useState<string>();
  const [sorting, types] = postInsightsections(params.sortByFilters, params.allowFilterByType === true);

  const nameOf = ({ text }: SortField) => translateName(translate, metricTitle(text));
  const folding = (section: string) => ({
    isOpen: openSection === section,
    onToggle: (opens: boolean) => setOpenSection(opens ? section : undefined),
  });

  const chooseField = (field: SortField) => {
    setSortBy(field);
    setSortType(postInsightsDefaultSortType);
  };
  const reset = () => {
    chooseField(postInsightsDefaultSortBy);
    setPostType(undefined);
  };
  const save = () => {
    navigation.goBack();
    params.onFiltersSelected(sortBy, sortType, postType);
  };

  return (
    <FilterForm
      resetTitle={AppStrings.ANALYTICS_RESET_FILTERS}
      applyTitle={AppStrings.PLACEHOLDERS_SAVE}
      onReset={reset}
      onApply={save}
    >
      {sorting && (
        <FoldingGroup
          {...folding(sorting.type)}
          title={translate(sorting.title)}
          summary={`${nameOf(sortBy)} | ${translate(sortType.text)}`}
        >
          <Choices
            label={translate(sorting.title)}
            items={sorting.elements}
            textOf={nameOf}
            isChosen={({ key }) => key === sortBy.key}
            onChoose={chooseField}
            belowChosen={
              <Choices
                label={nameOf(sortBy)}
                items={sortBy.options}
                textOf={({ text }) => translate(text)}
                isChosen={({ key }) => key === sortType.key}
                onChoose={setSortType}
              />
            }
          />
        </FoldingGroup>
      )}
      {types && (
        <FoldingGroup
          {...folding(types.type)}
          title={translate(types.title)}
          summary={translate(postType?.text ?? AppStrings.ANALYTICS_ALL_POST_TYPES)}
        >
          <Choices
            label={translate(types.title)}
            items={types.elements}
            textOf={({ text }) => translate(text)}
            isChosen={({ key }) => key === postType?.key}
            onChoose={setPostType}
          />
        </FoldingGroup>
      )}
    </FilterForm>
  );
}
