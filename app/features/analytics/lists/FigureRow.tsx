import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/foundation/icons';
import { prettifyNumber } from '@/foundation/rules/analyticsValues';
import { FONT_SEMI_BOLD, spacing } from '@/foundation/theme';
import { Divider, Info } from '@/kit';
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

export type Figure = readonly [name: keyof typeof icons, value: number | null | undefined];

/** The foot of a card in a list. A press on a figure tells its name, and is no press on the card. */
export function FigureRow({ figures }: { figures: readonly Figure[] }) {
  return (
    <View style={styles.foot}>
      <Divider />
      <View style={styles.row}>
        {figures.map(([name, value]) => (
          <Info
            key={name}
            top
            tooltipText={metricTitle(name)}
            customIcon={<Icon name={icons[name]} size={15} color="textMuted" />}
            helperText={prettifyNumber(value)}
            helperTextStyle={FONT_SEMI_BOLD}
            customStyle={styles.figure}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The tap targets bring more room than the card's padding would.
  foot: { marginBottom: -spacing.lg },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  figure: { justifyContent: 'flex-start', gap: spacing.xs + spacing.xxs },
});
