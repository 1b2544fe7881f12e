import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/foundation/icons';
import type { ChosenLabel, Id } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { normalize, spacing, useTheme } from '@/foundation/theme';
import { AppStrings, type TextKey, useTranslation } from '@/i18n';
import { Text } from '../base/Text';
import { Strip } from '../scrolling/Strip';
import { Chip } from './Chip';

export type { ChosenLabel };

interface LabelsListProps<Item extends ChosenLabel> {
  labels: readonly Item[] | null | undefined;
  selectedLabelsIds?: readonly Id[];
  onLabelPress?: (label: Item) => void;
  /** Gets the label's position. */
  onRemove?: (position: number) => void;
  /** Scrolls to the last label, such as one that was just added. */
  showsEnd?: boolean;
  title?: TextKey;
  canAdd?: boolean;
  onAddNewPress?: () => void;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

export function LabelsList<Item extends ChosenLabel>(props: LabelsListProps<Item>) {
  const { labels, selectedLabelsIds, onLabelPress, onRemove, title, canAdd, onAddNewPress } = props;
  const { translate } = useTranslation();
  const colors = useTheme();

  return (
    <View style={props.style}>
      {title && (
        <Text variant="h2" role="heading" aria-level={2} style={styles.title}>
          {translate(title)}
        </Text>
      )}
      <Strip showsEnd={props.showsEnd} contentContainerStyle={[styles.row, props.contentContainerStyle]}>
        {canAdd && (
          <Chip
            hasTranslation
            text={AppStrings.LABELS_ADD_LABEL}
            backgroundColor={colors.transparent}
            textColor="text"
            left={<Icon name="plus" size={14} color="link" strokeWidth={2.6} />}
            onPress={onAddNewPress}
            style={styles.chip}
          />
        )}
        {labels?.map((label, position) => (
          <Chip
            key={label.id ?? `new ${position}`}
            text={label.name}
            backgroundColor={label.color}
            textColor="labelTextColor"
            selected={selectedLabelsIds?.some(id => sameId(id, label.id))}
            onPress={onLabelPress && (() => onLabelPress(label))}
            onRemove={onRemove && (() => onRemove(position))}
            style={styles.chip}
          />
        ))}
      </Strip>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { margin: spacing.xs },
  // The padding keeps the rings of selection and focus from being cut off.
  row: { padding: spacing.xs, gap: spacing.sm },
  // A long name is cut off, since the button that removes it would otherwise lie out of sight.
  chip: { alignSelf: 'center', maxWidth: normalize(240) },
});
