import { useTime } from '@/foundation/time';
import { AppStrings, useTranslation } from '@/i18n';
import { Text } from '@/kit';
import type { Period } from '../routes';
import { periodText } from './periodText';

/** The days that a screen is about. */
export function PeriodLine({ period }: { period: Period }) {
  const { translate } = useTranslation();
  const time = useTime();
  return (
    <Text variant="tags" color="textMuted">
      {`${translate(AppStrings.ANALYTICS_DATE_OF)} ${periodText(time, period)}`}
    </Text>
  );
}
