import { AppStrings, type TextKey } from '@/i18n';

export const newsOptionsKey = { latest: 'latest', news: 'news' } as const;

export type NewsView = keyof typeof newsOptionsKey;

/** The first is shown first. */
export const newsOptions = [
  { title: AppStrings.EXPLORE_LATEST, key: newsOptionsKey.latest },
  { title: AppStrings.EXPLORE_ADVANCED_SEARCH, key: newsOptionsKey.news },
] as const;

interface NewsFilterOption {
  name: TextKey;
  id: string;
}

const unitedStates: NewsFilterOption = { name: AppStrings.COUNTRIES_UNITED_STATES, id: 'US' };

export const countries: readonly NewsFilterOption[] = [
  { name: AppStrings.COUNTRIES_ARGENTINA, id: 'AR' },
  { name: AppStrings.COUNTRIES_AUSTRALIA, id: 'AU' },
  { name: AppStrings.COUNTRIES_AUSTRIA, id: 'AT' },
  { name: AppStrings.COUNTRIES_BELGIUM, id: 'BE' },
  { name: AppStrings.COUNTRIES_BRAZIL, id: 'BR' },
  { name: AppStrings.COUNTRIES_BULGARIA, id: 'BG' },
  { name: AppStrings.COUNTRIES_CANADA, id: 'CA' },
  { name: AppStrings.COUNTRIES_CHINA, id: 'CN' },
  { name: AppStrings.COUNTRIES_COLOMBIA, id: 'CO' },
  { name: AppStrings.COUNTRIES_CZECH_REPUBLIC, id: 'CZ' },
  { name: AppStrings.COUNTRIES_EGYPT, id: 'EG' },
  { name: AppStrings.COUNTRIES_FRANCE, id: 'FR' },
  { name: AppStrings.COUNTRIES_GERMANY, id: 'DE' },
  { name: AppStrings.COUNTRIES_GREECE, id: 'GR' },
  { name: AppStrings.COUNTRIES_HONG_KONG, id: 'HK' },
  { name: AppStrings.COUNTRIES_HUNGARY, id: 'HU' },
  { name: AppStrings.COUNTRIES_INDIA, id: 'IN' },
  { name: AppStrings.COUNTRIES_INDONESIA, id: 'ID' },
  { name: AppStrings.COUNTRIES_IRELAND, id: 'IE' },
  { name: AppStrings.COUNTRIES_ISRAEL, id: 'IL' },
  { name: AppStrings.COUNTRIES_ITALY, id: 'IT' },
  { name: AppStrings.COUNTRIES_JAPAN, id: 'JP' },
  { name: AppStrings.COUNTRIES_LATVIA, id: 'LV' },
  { name: AppStrings.COUNTRIES_LITHUANIA, id: 'LT' },
  { name: AppStrings.COUNTRIES_MALAYSIA, id: 'MY' },
  { name: AppStrings.COUNTRIES_MEXICO, id: 'MX' },
  { name: AppStrings.COUNTRIES_MOROCCO, id: 'MA' },
  { name: AppStrings.COUNTRIES_NETHERLANDS, id: 'NL' },
  { name: AppStrings.COUNTRIES_NEW_ZEALAND, id: 'NZ' },
  { name: AppStrings.COUNTRIES_NIGERIA, id: 'NG' },
  { name: AppStrings.COUNTRIES_NORWAY, id: 'NO' },
  { name: AppStrings.COUNTRIES_PHILIPPINES, id: 'PH' },
  { name: AppStrings.COUNTRIES_POLAND, id: 'PL' },
  { name: AppStrings.COUNTRIES_PORTUGAL, id: 'PT' },
  { name: AppStrings.COUNTRIES_ROMANIA, id: 'RO' },
  { name: AppStrings.COUNTRIES_SAUDI_ARABIA, id: 'SA' },
  { name: AppStrings.COUNTRIES_SERBIA, id: 'RS' },
  { name: AppStrings.COUNTRIES_SINGAPORE, id: 'SG' },
  { name: AppStrings.COUNTRIES_SLOVAKIA, id: 'SK' },
  { name: AppStrings.COUNTRIES_SLOVENIA, id: 'SI' },
  { name: AppStrings.COUNTRIES_SOUTH_AFRICA, id: 'ZA' },
  { name: AppStrings.COUNTRIES_SOUTH_KOREA, id: 'KR' },
  { name: AppStrings.COUNTRIES_SWEDEN, id: 'SE' },
  { name: AppStrings.COUNTRIES_SWITZERLAND, id: 'CH' },
  { name: AppStrings.COUNTRIES_TAIWAN, id: 'TW' },
  { name: AppStrings.COUNTRIES_THAILAND, id: 'TH' },
  { name: AppStrings.COUNTRIES_TURKEY, id: 'TR' },
  { name: AppStrings.COUNTRIES_UKRAINE, id: 'UA' },
  { name: AppStrings.COUNTRIES_UNITED_KINGDOM, id: 'GB' },
  { name: AppStrings.COUNTRIES_UNITED_ARAB_EMIRATES, id: 'AE' },
  unitedStates,
  { name: AppStrings.COUNTRIES_VENEZUELA, id: 'VE' },
];

const general: NewsFilterOption = { name: AppStrings.NEWS_GENERAL, id: 'general' };

export const categories: readonly NewsFilterOption[] = [
  general,
  { name: AppStrings.NEWS_BUSINESS, id: 'business' },
  { name: AppStrings.NEWS_ENTERTAINMENT, id: 'entertainment' },
  { name: AppStrings.NEWS_HEALTH, id: 'health' },
  { name: AppStrings.NEWS_SCIENCE, id: 'science' },
  { name: AppStrings.NEWS_SPORTS, id: 'sports' },
  { name: AppStrings.NEWS_TECHNOLOGY, id: 'technology' },
];

export interface NewsFilter {
  title: TextKey;
  /** Also the query parameter that takes the `id` of the selected option. */
  key: 'country' | 'category';
  options: readonly NewsFilterOption[];
  hasSearch?: true;
}

export const latestNewsFiltersOptions: readonly NewsFilter[] = [
  { title: AppStrings.NEWS_COUNTRY, key: 'country', options: countries, hasSearch: true },
  { title: AppStrings.NEWS_CATEGORY, key: 'category', options: categories },
];

export type LatestNewsFilters = Record<
  NewsFilter['key'],
  { selected: NewsFilterOption; expanded: boolean; searchText: string }
>;

export const latestNewsFiltersOptionsInitialState: LatestNewsFilters = {
  country: { selected: unitedStates, expanded: false, searchText: '' },
  category: { selected: general, expanded: false, searchText: '' },
};

export const newsSortByType = {
  text: AppStrings.NEWS_SORT_BY,
  key: 'sort',
  options: [
    { text: AppStrings.NEWS_RELEVANCE, key: 'relevancy' },
    { text: AppStrings.NEWS_DATE, key: 'publishedAt' },
    { text: AppStrings.NEWS_POPULARITY, key: 'popularity' },
  ],
} as const;
