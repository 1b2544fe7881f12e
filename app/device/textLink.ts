import type { TextProps } from 'react-native';

/** What a text with `onPress` needs so that screen readers and keyboards can use it. */
export const textLinkProps: TextProps = { accessibilityRole: 'link' };
