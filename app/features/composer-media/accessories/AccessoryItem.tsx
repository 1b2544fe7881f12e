import { StyleSheet } from 'react-native';
import { Icon, type IconName } from '@/foundation/icons';
import { TAP_TARGET } from '@/foundation/theme';
import type { TextKey } from '@/i18n';
import { Chip, Text } from '@/kit';

interface Props {
  title: TextKey;
  icon?: IconName;
  /** In place of the icon. */
  letters?: string;
  selected?: boolean;
  isDisabled?: boolean;
}

/** The look of a chip. The element around it takes the press, and needs the style `chipTarget`. */
export function AccessoryItem({ title, icon, letters, selected, isDisabled }: Props) {
  const color = selected ? 'link' : 'textMuted';
  const left = icon ? (
    <Icon name={icon} size={16} color={color} />
  ) : (
    <Text variant="badge" color={color}>
      {letters}
    </Text>
  );
  return (
    <Chip isFilter hasTranslation text={title} selected={selected} left={left} style={isDisabled && styles.faded} />
  );
}

const styles = StyleSheet.create({
  target: { minHeight: TAP_TARGET, justifyContent: 'center' },
  faded: { opacity: 0.4 },
});

export const chipTarget = styles.target;
