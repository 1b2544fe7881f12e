import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { isIOS } from '@/device/platform';

interface Props {
  /** What the picture, the mark or the colour says, translated. If it is empty, screen readers skip the view. */
  text: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Tells screen readers what its children only show. Inside a button, the words become part of the button's name. */
export function Spoken({ text, style, children }: Props) {
  return (
    <View
      role={text ? 'img' : undefined}
      aria-label={text || undefined}
      // VoiceOver needs this to find the words. TalkBack finds them anyway, and would stop at them inside a button.
      accessible={isIOS && text !== ''}
      // Phones leave out a view that draws nothing, and its words with it.
      collapsable={false}
      style={style}
    >
      {children}
    </View>
  );
}
