import { StyleSheet } from 'react-native';
import type { MetricTooltip } from '@/foundation/records';
import { normalize, TAP_TARGET } from '@/foundation/theme';
import { replaceBrWithNewline } from '@/foundation/utils/text';
import { Info } from '@/kit';

const SIZE = 16;

interface Props {
  tooltip: MetricTooltip | undefined;
  /** The text speaks of one post, but the figure covers several. */
  plural?: boolean;
}

/** The service's explanation of a figure. It takes only its icon's room in a line of text. */
export function MetricInfo({ tooltip, plural }: Props) {
  const text = replaceBrWithNewline(tooltip?.text ?? '');
  return (
    <Info noTranslation tooltipText={text} link={tooltip?.link} plural={plural} size={SIZE} customStyle={styles.info} />
  );
}

const styles = StyleSheet.create({ info: { margin: (normalize(SIZE) - TAP_TARGET) / 2 } });
