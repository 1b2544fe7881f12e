import { View } from 'react-native';
import { normalize, radii, spacing, TAP_TARGET, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Text } from '../base/Text';
import { Touchable } from '../base/Touchable';
import { IconButton } from '../buttons/IconButton';

interface Props {
  title?: string;
  /** Absent while the sheet must stay. */
  onClose?: () => void;
}

/** Always holds a control that closes the sheet, for those who cannot swipe: without a title, the handle itself. */
export function SheetHeader({ title, onClose }: Props) {
  const { translate } = useTranslation();
  const styles = useStyles();
  const closeLabel = translate(AppStrings.APP_CLOSE);
  const handle = <View style={styles.handle} />;

  if (!title) {
    return (
      <Touchable aria-label={closeLabel} disabled={!onClose} onPress={onClose} style={styles.grip}>
        {handle}
      </Touchable>
    );
  }

  return (
    <View>
      {handle}
      <View style={styles.row}>
        <Text variant="title" role="heading" aria-level={2} numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <IconButton icon="x" label={closeLabel} color="textMuted" disabled={!onClose} onPress={onClose} />
      </View>
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  grip: {
    alignSelf: 'center',
    paddingHorizontal: spacing.xxl,
    minHeight: TAP_TARGET,
    borderRadius: radii.md,
    outlineOffset: -2,
  },
  handle: {
    alignSelf: 'center',
    width: normalize(40),
    height: normalize(5),
    marginTop: spacing.sm,
    borderRadius: radii.round,
    backgroundColor: colors.borderStrong,
    opacity: 0.45,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: spacing.xl,
    paddingRight: spacing.sm,
    paddingBottom: spacing.xs,
  },
  // Not padding: the browser would show a part of a third line in it.
  title: { flex: 1, marginVertical: spacing.sm },
}));
