import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { TAP_TARGET } from '@/foundation/theme';
import { Card, Text } from '@/kit';

interface Props {
  text: string;
  role: 'checkbox' | 'radio';
  isChosen: boolean;
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** One of a few short words that share a row. */
export function ChoiceTile({ text, role, isChosen, disabled, onPress, style }: Props) {
  const ink = isChosen ? 'link' : 'text';
  return (
    <Card
      flush
      kind="outlined"
      role={role}
      aria-checked={isChosen}
      chosen={isChosen}
      disabled={disabled}
      onPress={onPress}
      style={[styles.tile, style]}
    >
      <Text variant="tags" color={disabled ? 'placeholder' : ink} numberOfLines={1}>
        {text}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  tile: { flexGrow: 1, flexBasis: 0, minHeight: TAP_TARGET, alignItems: 'center', justifyContent: 'center' },
});
