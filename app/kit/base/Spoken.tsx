import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { isIOS } from '@/device/platform';

interface Props {
  /** What the picture, the mark or the colour says, translated. Without it screen readers pass over it. */
  text: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** What is only drawn, in words. Within something that takes a press, they are a part of its name. */
export function Spoken({ text, style, children }: Props) {
  return (
    <View
      role={text ? 'img' : undefined}
      aria-label={text || undefined}
      // TalkBack finds the words by itself, and would stop at them within a button. VoiceOver needs an element.
      accessible={isIOS && text !== ''}
      // Phones leave out a view that draws nothing, and its words with it.
      collapsable={false}
      style={style}
    >
      {children}
    </View>
  );
}
