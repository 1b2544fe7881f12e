import { createContext, useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { isBrowser } from '@/device/platform';
import { normalize } from '@/foundation/theme';
import { FieldScrollView } from '@/kit';

/** For a page's kinds, its field and the list under it. */
const ROOM_FOR_SUGGESTIONS = normalize(400);

/** An editor calls it as its suggestions appear, which would otherwise open behind the keyboard. */
export const MakeRoomContext = createContext<(() => void) | undefined>(undefined);

/** What scrolls in the composer and in an idea's editor. Where room is short, `head` moves out of sight for the suggestions. */
export function ScrollingBody({ head, children }: { head?: ReactNode; children: ReactNode }) {
  const scroll = useRef<ScrollView>(null);
  const height = useRef(0);
  const headHeight = useRef(0);
  const offset = useRef(0);
  const page = useAppSelector(state => state.newPost.customizingProvider);

  // Who turns from far down a long page would miss the next one's text, and not know where they are.
  useEffect(() => {
    if (offset.current > headHeight.current) scroll.current?.scrollTo({ y: 0 });
  }, [page]);

  const makeRoom = () => {
    if (height.current - headHeight.current < ROOM_FOR_SUGGESTIONS) scroll.current?.scrollTo({ y: headHeight.current });
  };

  return (
    <FieldScrollView
      ref={scroll}
      // The browser takes every scroll for a drag, also the one that follows the caret.
      keyboardDismissMode={isBrowser ? 'none' : 'on-drag'}
      nestedScrollEnabled
      onHeightChange={next => (height.current = next)}
      onScroll={({ nativeEvent }) => (offset.current = nativeEvent.contentOffset.y)}
      contentContainerStyle={styles.content}
    >
      <View onLayout={event => (headHeight.current = event.nativeEvent.layout.height)}>{head}</View>
      <MakeRoomContext value={makeRoom}>{children}</MakeRoomContext>
    </FieldScrollView>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
