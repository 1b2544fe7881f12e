import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { normalize, type PaletteKey, sharedStyles, spacing } from '@/foundation/theme';
import { Divider, Text } from '@/kit';

interface Props {
  name: string;
  color?: PaletteKey;
  /** A string gets the style of a figure. */
  children: ReactNode;
}

/** One line of a card's table. */
export function FigureLine({ name, color = 'textMuted', children }: Props) {
  return (
    <>
      <Divider />
      <View accessible style={styles.line}>
        <Text variant="tags" color={color} numberOfLines={1} style={sharedStyles.fill}>
          {name}
        </Text>
        {typeof children === 'string' ? <Text variant="h2">{children}</Text> : children}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  line: { minHeight: normalize(38), flexDirection: 'row', alignItems: 'center', gap: spacing.md },
});
