import type { TextStyle } from 'react-native';

/** The style of a text that is there for screen readers alone. */
export const unseen: TextStyle = {
  position: 'absolute',
  width: 1,
  height: 1,
  overflow: 'hidden',
  color: 'transparent',
};
