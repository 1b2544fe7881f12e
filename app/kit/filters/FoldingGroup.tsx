import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '@/foundation/icons';
import { normalize, radii, sharedStyles, spacing, TAP_TARGET, themedStyles } from '@/foundation/theme';
import { Text } from '../base/Text';
import { Touchable } from '../base/Touchable';
import { Radio } from '../options/Radio';

interface FoldingGroupProps {
  /** Translated. */
  title: string;
  /** What is chosen, translated. It follows the title in brackets. */
  summary?: string;
  startsOpen?: boolean;
  /** With `onToggle`, where the screen decides what is open. */
  isOpen?: boolean;
  onToggle?: (opens: boolean) => void;
  /** Makes the title a choice of its own. The rest of the head still folds. */
  radio?: { isChecked: boolean; onPress: () => void };
  /** Exist only while it is open. */
  children: ReactNode;
}

/** A head that says what is chosen, and unfolds the choices. With a `radio` it may stand inside another. */
export function FoldingGroup(props: FoldingGroupProps) {
  const { title, summary, startsOpen = false, onToggle, radio, children } = props;
  const styles = useStyles();
  const [isUnfolded, setIsUnfolded] = useState(startsOpen);
  const isOpen = props.isOpen ?? isUnfolded;
  const note = summary ? `(${summary})` : '';

  const toggle = () => {
    setIsUnfolded(!isOpen);
    onToggle?.(!isOpen);
  };

  return (
    <View>
      <View style={sharedStyles.row}>
        {radio && <Radio noTranslation text={title} {...radio} containerStyle={styles.radio} />}
        <Touchable
          aria-label={`${title} ${note}`.trim()}
          aria-expanded={isOpen}
          feedback="highlight"
          onPress={toggle}
          style={[styles.head, !radio && styles.wholeHead]}
        >
          <View style={styles.texts}>
            {!radio && <Text variant="h2">{title}</Text>}
            <Text color="textMuted" numberOfLines={2} style={styles.note}>
              {note}
            </Text>
          </View>
          <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} size={18} color="textMuted" />
        </Touchable>
      </View>
      {isOpen && <View style={radio ? styles.indented : styles.box}>{children}</View>}
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  radio: { flexShrink: 1 },
  // Its highlight reaches a little into the margin, so that the chevron stands in line with the content.
  head: {
    flex: 1,
    minWidth: TAP_TARGET,
    marginRight: -spacing.sm,
    paddingHorizontal: spacing.sm,
    borderRadius: radii.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
  },
  wholeHead: { minHeight: normalize(52), marginLeft: -spacing.sm, paddingVertical: spacing.xs },
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: spacing.sm },
  note: { flexShrink: 1 },
  box: {
    marginBottom: spacing.sm,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.xs,
    borderRadius: radii.lg,
    backgroundColor: colors.surface,
  },
  indented: { paddingLeft: spacing.xxl },
}));
