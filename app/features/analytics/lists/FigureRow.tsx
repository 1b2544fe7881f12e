import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/foundation/icons';
import { prettifyNumber } from '@/foundation/rules/analyticsValues';
import { FONT_SEMI_BOLD, normalize, spacing } from '@/foundation/theme';
import { Divider, Info, useColumn } from '@/kit';
import { metricTitle } from '../figures/metrics';

const icons = {
  reach: 'radio',
  views: 'eye',
  reactions: 'heart',
  likes: 'heart',
  comments: 'messageCircle',
  shares: 'share2',
  posts: 'fileText',
  posts_count: 'fileText',
  engagement: 'heart',
  photos_count: 'image',
  videos_count: 'video',
  links_count: 'link',
} satisfies Record<string, IconName>;

const ICON_SIZE = 15;
const ICON_ROOM = normalize(ICON_SIZE) + spacing.xs;
const DIGIT_WIDTH = normalize(7.5);

export type Figure = readonly [name: keyof typeof icons, value: number | null | undefined];

/** The foot of a card in a list. A press on a figure tells its name, and is no press on the card. */
export function FigureRow({ figures }: { figures: readonly Figure[] }) {
  const { fontScale } = useColumn();
  const longest = Math.max(...figures.map(([, value]) => prettifyNumber(value).length));
  // Equal widths, so that the figures line up across the cards.
  const column = { flexBasis: ICON_ROOM + longest * DIGIT_WIDTH * fontScale };

  return (
    <View style={styles.foot}>
      <Divider />
      <View style={styles.row}>
        {figures.map(([name, value]) => (
          <Info
            key={name}
            top
            tooltipText={metricTitle(name)}
            customIcon={<Icon name={icons[name]} size={ICON_SIZE} color="textMuted" />}
            helperText={prettifyNumber(value)}
            helperTextStyle={FONT_SEMI_BOLD}
            customStyle={[styles.figure, column]}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Takes back the card's padding, since the tap targets bring enough room themselves.
  foot: { marginBottom: -spacing.lg },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  figure: { flexGrow: 1, justifyContent: 'flex-start', gap: spacing.xs },
});
