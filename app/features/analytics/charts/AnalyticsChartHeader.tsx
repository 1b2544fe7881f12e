import type { ReactNode } from 'react';
import { useAppSelector } from '@/core/hooks';
import type { TextKey } from '@/i18n';
import { SectionHead } from '@/kit';
import { tooltipOf } from '../figures/chartFigures';
import { MetricInfo } from '../figures/MetricInfo';

interface Props {
  title: TextKey;
  description?: TextKey;
  /** The chart whose explanation stands beside the title. */
  keyTitle?: string;
  /** At the far end. */
  children?: ReactNode;
}

/** The title row of the overview's large cards. */
export function AnalyticsChartHeader({ keyTitle, ...head }: Props) {
  const tooltip = useAppSelector(state => (keyTitle ? tooltipOf(state.analytics.charts, keyTitle) : undefined));
  return <SectionHead {...head} beside={keyTitle ? <MetricInfo tooltip={tooltip} /> : null} />;
}
