import { View } from 'react-native';
import { normalize, radii, spacing, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { type PressHandler, Spoken, Text, Touchable } from '@/kit';
import { Fading } from '../charts/Fading';
import { usePopUpTimers } from '../charts/usePopUpTimers';
import { heatColor } from './week';

interface Props {
  /** The hour's score against the week's best, from 0 to 1. */
  share: number;
  weekday: string;
  clock: string;
  /** Without it, the cell can't be pressed. */
  onCreate?: PressHandler;
}

/** One hour of the heat map. A first press offers to post at that hour, a second one does. */
export function ChartBox({ share, weekday, clock, onCreate }: Props) {
  const styles = useStyles();
  const { translate } = useTranslation();
  const [isOffered, offer] = usePopUpTimers(300, 4000);
  const around = translate(AppStrings.ANALYTICS_AROUND);
  const label = `${weekday} ${around} ${clock}: ${Math.round(share * 100)}%`;
  const look = [styles.square, { backgroundColor: heatColor(share) }];

  if (!onCreate) return <Spoken text={label} style={look} />;
  const create = translate(AppStrings.CALENDAR_CREATE_POST);

  return (
    <View>
      <Touchable
        aria-label={label}
        aria-expanded={isOffered}
        onPress={isOffered ? onCreate : offer}
        style={[look, isOffered && styles.chosen]}
      />
      {/* Opens upwards and to the left, since only the cells drawn before this one lie beneath it. */}
      <Fading rises isShown={isOffered} style={styles.popUp}>
        <Touchable
          aria-label={`${create}: ${weekday} ${clock}`}
          feedback="none"
          onPress={onCreate}
          style={styles.bubble}
        >
          <Text variant="caption" color="text" align="center">{`${weekday}\n${around}\n${clock}`}</Text>
          <View style={styles.button}>
            <Text variant="badge" color="link" align="center">
              {create}
            </Text>
          </View>
        </Touchable>
      </Fading>
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  square: { aspectRatio: 1, margin: 1, borderRadius: normalize(4), outlineOffset: -2 },
  chosen: { borderWidth: 2, borderColor: colors.text },
  popUp: { position: 'absolute', bottom: '50%', right: '25%', width: normalize(104) },
  bubble: {
    padding: spacing.sm,
    gap: spacing.sm,
    borderRadius: radii.md,
    borderBottomRightRadius: 0,
    borderWidth: 1,
    borderColor: colors.border,
    backgroundColor: colors.background,
    boxShadow: `0 4px 16px ${colors.cardShadow}`,
  },
  button: { padding: spacing.xs, borderRadius: radii.md, backgroundColor: colors.primarySoft },
}));
