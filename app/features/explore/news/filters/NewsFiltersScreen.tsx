import { AppStrings, useTranslation } from '@/i18n';
import { useHeaderTitle, type RouteProps } from '@/kit';
import { newsOptionsKey } from '../newsOptions';
import { LatestFilters } from './LatestFilters';
import { QueryFilters } from './QueryFilters';

export function NewsFiltersScreen({ route: { params }, navigation }: RouteProps<'NewsFiltersScreen'>) {
  const { translate } = useTranslation();
  const isLatest = params.selectedOptionKey === newsOptionsKey.latest;
  useHeaderTitle(translate(isLatest ? AppStrings.NEWS_FILTERS : AppStrings.NEWS_SELECT_QUERY));
  const Face = isLatest ? LatestFilters : QueryFilters;
  return <Face onClose={() => navigation.goBack()} />;
}
