import type { StyleProp, TextStyle } from 'react-native';
import { FONT_MEDIUM } from '@/foundation/theme';
import { LocalizedText, type TextKey } from '@/i18n';
import { openLink, Text } from '@/kit';

interface Props {
  textKey: TextKey;
  /** What the text's `blued` part opens. */
  url: string;
  style?: StyleProp<TextStyle>;
}

export function LinkedText({ textKey, url, style }: Props) {
  const blued = <Text color="link" style={FONT_MEDIUM} onPress={() => openLink(url)} />;
  return (
    <Text style={style}>
      <LocalizedText textKey={textKey} components={{ blued }} />
    </Text>
  );
}
