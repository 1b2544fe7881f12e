import { AppStrings, composedKey } from '@/i18n';

/** The text key of a metric that the service names. */
export const metricTitle = (key: string) =>
  key === 'talking' ? AppStrings.ANALYTICS_TALKING_ABOUT : composedKey('analytics', key);
