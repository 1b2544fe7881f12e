import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MetricTooltip } from '@/foundation/records';
import { prettifyNumber } from '@/foundation/rules/analyticsValues';
import { radii, spacing } from '@/foundation/theme';
import { dateFormat, useTime } from '@/foundation/time';
import { AppStrings, translateName, useTranslation } from '@/i18n';
import { Card, Shape, Skeleton, Text, useColumn } from '@/kit';
import type { MetricFigures } from '../figures/chartFigures';
import { figureVariant, GenericBarChartHeader } from '../figures/GenericBarChartHeader';
import { MetricInfo } from '../figures/MetricInfo';
import { metricTitle } from '../figures/metrics';
import { BAR_HEIGHT, DayBars, type DayPoint } from './DayBars';
import { Fading } from './Fading';
import { FigureBubble } from './FigureBubble';
import { usePopUpTimers } from './usePopUpTimers';

interface Props extends MetricFigures {
  data: readonly DayPoint[];
  tooltip?: MetricTooltip;
}

/** One metric over the period: its total, its growth and its days. */
export function GenericBarChart({ data, tooltip, ...figures }: Props) {
  const { translate } = useTranslation();
  const time = useTime();
  const [pressed, setPressed] = useState<DayPoint>();
  const [isShown, show] = usePopUpTimers(100, 5000);

  const textOf = ({ date, value }: DayPoint) => {
    const figure = value
      ? `${prettifyNumber(value)}${figures.showPercentage ? '%' : ''}`
      : translate(AppStrings.ANALYTICS_NO_DATA);
    return `${figure} on ${time.localizeDate(date, dateFormat.longDateFormat)}`;
  };
  const press = (point: DayPoint) => {
    setPressed(point);
    show();
  };

  return (
    <Card label={translateName(translate, metricTitle(figures.keyTitle))} style={styles.card}>
      <GenericBarChartHeader {...figures} info={tooltip && <MetricInfo tooltip={tooltip} />} />
      <View>
        <DayBars
          data={data}
          hasTrack={figures.showPercentage}
          chosen={isShown ? pressed : undefined}
          labelOf={textOf}
          onPress={press}
        />
        <Fading isShown={isShown} style={styles.popUp}>
          {pressed && <FigureBubble text={textOf(pressed)} />}
        </Fading>
      </View>
    </Card>
  );
}

/** As large as the card that it stands in for. */
export function BarChartShape() {
  const { width } = useColumn();
  return (
    <Card style={styles.card}>
      <Skeleton style={styles.shapes}>
        <View style={styles.headShapes}>
          <Text variant="caption"> </Text>
          <Shape width="50%" position="absolute" top={spacing.xxs} />
          <Text variant={figureVariant(width)}> </Text>
          <Shape width="70%" position="absolute" bottom={spacing.xxs} height={spacing.lg} />
        </View>
        <Shape height={BAR_HEIGHT} borderRadius={radii.md} />
      </Skeleton>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, justifyContent: 'space-between', padding: spacing.md },
  popUp: {
    position: 'absolute',
    top: -spacing.lg,
    left: -spacing.sm,
    right: -spacing.sm,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  shapes: { gap: spacing.md },
  headShapes: { gap: spacing.xxs },
});
