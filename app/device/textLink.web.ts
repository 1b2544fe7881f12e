import type { KeyboardEvent } from 'react';
import type { TextProps } from 'react-native';

/** The role puts the text into the tab order, but a browser follows only real anchors on Enter. */
export const textLinkProps: TextProps & { onKeyDown: (event: KeyboardEvent<HTMLElement>) => void } = {
  accessibilityRole: 'link',
  onKeyDown(event) {
    if (event.key !== 'Enter' || event.target !== event.currentTarget) return;
    event.preventDefault();
    event.currentTarget.click();
  },
};
