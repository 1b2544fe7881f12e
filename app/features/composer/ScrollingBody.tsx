import { createContext, useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isBrowser } from '@/device/platform';
import { normalize } from '@/foundation/theme';

/** For a page's kinds, its field and the list under it. */
const ROOM_FOR_SUGGESTIONS = normalize(400);

/** An editor calls it as its suggestions appear, which would otherwise open behind the keyboard. */
export const MakeRoomContext = createContext<(() => void) | undefined>(undefined);

/** What scrolls in the composer. Where room is short, `head` moves out of sight for the suggestions. */
export function ScrollingBody({ head, children }: { head: ReactNode; children: ReactNode }) {
  const scroll = useRef<ScrollView>(null);
  const height = useRef(0);
  const headHeight = useRef(0);

  const makeRoom = () => {
    if (height.current - headHeight.current < ROOM_FOR_SUGGESTIONS) scroll.current?.scrollTo({ y: headHeight.current });
  };

  return (
    <ScrollView
      ref={scroll}
      keyboardShouldPersistTaps="handled"
      // The browser takes every scroll for a drag, also the one that follows the caret.
      keyboardDismissMode={isBrowser ? 'none' : 'on-drag'}
      nestedScrollEnabled
      onLayout={event => (height.current = event.nativeEvent.layout.height)}
      contentContainerStyle={styles.content}
    >
      <View onLayout={event => (headHeight.current = event.nativeEvent.layout.height)}>{head}</View>
      <MakeRoomContext value={makeRoom}>{children}</MakeRoomContext>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
