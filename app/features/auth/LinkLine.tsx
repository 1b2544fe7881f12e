import { StyleSheet } from 'react-native';
import { FONT_REGULAR, spacing, TAP_TARGET } from '@/foundation/theme';
import { LocalizedText, type TextKey, type TextValues } from '@/i18n';
import { Text } from '@/kit';

interface Props {
  textKey: TextKey;
  options?: TextValues;
  /** What a press on each tagged part does. */
  links: Record<string, () => void>;
}

/** A short, centred line whose links are as high as any other tap target. */
export function LinkLine({ textKey, options, links }: Props) {
  const components = Object.fromEntries(
    Object.entries(links).map(([tag, onPress]) => [
      tag,
      <Text key={tag} variant="button" color="link" onPress={onPress} style={[styles.line, styles.link]} />,
    ]),
  );
  return (
    <Text variant="button" color="textMuted" align="center" style={[styles.line, FONT_REGULAR]}>
      <LocalizedText textKey={textKey} options={options} components={components} />
    </Text>
  );
}

// A phone takes a link's height from its line, a browser from its padding.
const styles = StyleSheet.create({
  line: { lineHeight: TAP_TARGET },
  link: { paddingVertical: spacing.md + spacing.xxs },
});
