import { View } from 'react-native';
import { normalize, radii, spacing, themedStyles } from '@/foundation/theme';
import { useTranslation, type TextKey } from '@/i18n';
import { Text } from '../base/Text';
import { ProgressMessage } from './ProgressMessage';

interface ProgressPopUpProps {
  title?: TextKey;
  subtitle?: TextKey;
  showProgress?: boolean;
  /** Of the file under way. While its `total` is unknown, the bar stays empty. */
  received?: number;
  total?: number;
  /** Counted from 1. */
  currentMedia?: number;
  numberOfMedias?: number;
}

/** The content of a `PopUp` while a long transfer runs. */
export function ProgressPopUp(props: ProgressPopUpProps) {
  const { title, subtitle, showProgress, received = 0, total = 0, currentMedia, numberOfMedias } = props;
  const { translate } = useTranslation();
  const styles = useStyles();
  const titleText = title && translate(title);
  const percent = total > 0 && received > 0 ? Math.min(Math.floor((received * 100) / total), 100) : 0;

  return (
    <ProgressMessage outcome="pending" title={titleText} text={subtitle && translate(subtitle)}>
      {showProgress && (
        <View style={styles.progress}>
          <View style={styles.figures}>
            <Text variant="tags">{`${percent}%`}</Text>
            <Text variant="tags" color="textMuted">
              {`${Number.isFinite(currentMedia) ? currentMedia : ''}/${numberOfMedias ?? ''}`}
            </Text>
          </View>
          <View
            role="progressbar"
            aria-label={titleText}
            aria-valuemin={0}
            aria-valuemax={100}
            aria-valuenow={percent}
            style={styles.track}
          >
            <View style={[styles.bar, { width: `${percent}%` }]} />
          </View>
        </View>
      )}
    </ProgressMessage>
  );
}

const useStyles = themedStyles(colors => ({
  progress: { gap: spacing.sm },
  figures: { flexDirection: 'row', justifyContent: 'space-between' },
  track: { borderRadius: radii.round, backgroundColor: colors.border, overflow: 'hidden' },
  bar: { height: normalize(6), borderRadius: radii.round, backgroundColor: colors.primary },
}));
