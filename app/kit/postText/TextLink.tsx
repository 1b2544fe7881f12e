import { Text } from 'react-native';
import { pressKeys } from '@/device/pressKeys';
import { useTheme } from '@/foundation/theme';

interface Props {
  /** Without it, the words are only coloured. */
  onPress?: () => void;
  children: string;
}

/** Marked words inside another text, whose style they keep. */
export function TextLink({ onPress, children }: Props) {
  const colors = useTheme();
  const pressable = onPress && { role: 'link' as const, onPress, ...pressKeys('link', onPress) };
  return (
    <Text {...pressable} style={{ color: colors.link }}>
      {children}
    </Text>
  );
}
