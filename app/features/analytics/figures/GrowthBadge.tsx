import { prettifyNumber } from '@/foundation/rules/analyticsValues';
import { Badge } from '@/kit';

interface Props {
  growth: number | string;
  /** Otherwise it is a count. */
  isPercentage?: boolean;
}

/** A change with its sign: green from zero upwards, red below. */
export function GrowthBadge({ growth, isPercentage }: Props) {
  const figure = prettifyNumber(growth);
  if (figure === '-') return <Badge noTranslation text={figure} />;
  const isFalling = Number(growth) < 0;
  const text = `${isFalling ? '' : '+'}${figure}${isPercentage ? '%' : ''}`;
  return <Badge noTranslation tone={isFalling ? 'error' : 'success'} text={text} />;
}
