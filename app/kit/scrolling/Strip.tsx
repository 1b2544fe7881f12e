import { useRef } from 'react';
import { ScrollView, StyleSheet, type ScrollViewProps } from 'react-native';
import { useCentred } from './useCentred';
import { useMouseDrag } from './useMouseDrag';

interface Props extends ScrollViewProps {
  /** Brings its end into view whenever its content changes in size. */
  showsEnd?: boolean;
  /** The offset in the content that is kept in the middle, such as the centre of the chosen item. */
  centre?: number;
}

/** A row that scrolls sideways, by finger and by mouse, and is only as high as its content. */
export function Strip({ style, showsEnd, centre, ...props }: Props) {
  const scroller = useRef<ScrollView>(null);
  useMouseDrag(scroller);
  const onLayout = useCentred(scroller, centre);
  const showEnd = () => showsEnd && scroller.current?.scrollToEnd();
  return (
    <ScrollView
      ref={scroller}
      {...sideways}
      onLayout={centre === undefined ? undefined : onLayout}
      onContentSizeChange={showEnd}
      {...props}
      style={[sideways.style, style]}
    />
  );
}

const styles = StyleSheet.create({ strip: { flexGrow: 0, flexShrink: 0 } });

/** For the scroll views and lists that need a reference of their own. */
export const sideways = {
  horizontal: true,
  showsHorizontalScrollIndicator: false,
  keyboardShouldPersistTaps: 'handled',
  style: styles.strip,
} satisfies ScrollViewProps;
