import type { StackNavigationOptions } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { FONT_BOLD, sharedStyles, spacing, type Palette, type PaletteKey } from '@/foundation/theme';
import { Text } from '../base/Text';
import { HeaderBackButton } from './HeaderBackButton';
import { useReadFirst } from './useReadFirst';

const header =
  (tint: PaletteKey) =>
  (colors: Palette): StackNavigationOptions => ({
    headerStyle: sharedStyles.headerStyle(colors),
    headerShadowVisible: false,
    headerMode: 'screen',
    headerTintColor: colors[tint],
    headerTitleAlign: 'center',
    headerTitleContainerStyle: styles.title,
    // The library's own title and back button know neither the limit of the font scale nor the language.
    headerTitle: ({ children }) => (children ? <HeaderTitle>{children}</HeaderTitle> : null),
    headerLeft: ({ onPress }) => onPress && <HeaderBackButton color={tint} onPress={onPress} style={styles.back} />,
    headerBackButtonDisplayMode: 'minimal',
  });

function HeaderTitle({ children }: { children: string }) {
  return (
    <Text
      ref={useReadFirst()}
      role="heading"
      variant="title"
      color="neutral900"
      align="center"
      numberOfLines={2}
      style={FONT_BOLD}
    >
      {children}
    </Text>
  );
}

/** They differ in the colour of their buttons. The title's colour is always the same. */
export const headerStyles = { primaryHeader: header('neutral900'), secondaryHeader: header('link') };

const styles = StyleSheet.create({
  // The library expects narrower buttons, and lets a long title run into ours.
  title: { maxWidth: '72%', marginHorizontal: 0 },
  back: { marginLeft: spacing.xs },
});
