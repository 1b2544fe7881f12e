import { useRef } from 'react';
import { ScrollView, StyleSheet, type ScrollViewProps } from 'react-native';
import { useMouseDrag } from './useMouseDrag';

/** A row that scrolls sideways, by finger and by mouse, and is only as high as its content. */
export function Strip({ style, ...props }: ScrollViewProps) {
  const scroller = useRef<ScrollView>(null);
  useMouseDrag(scroller);
  return <ScrollView ref={scroller} {...sideways} {...props} style={[sideways.style, style]} />;
}

const styles = StyleSheet.create({ strip: { flexGrow: 0, flexShrink: 0 } });

/** For the scroll views and lists that need a reference of their own. */
export const sideways = {
  horizontal: true,
  showsHorizontalScrollIndicator: false,
  keyboardShouldPersistTaps: 'handled',
  style: styles.strip,
} satisfies ScrollViewProps;
