import { useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { isBrowser } from '@/device/platform';
import { normalize } from '@/foundation/theme';
import { FieldScrollView } from '@/kit';
import { NewPostHandleShare } from './intake/NewPostHandleShare';
import { NewPostContainer } from './pages/NewPostContainer';
import { MakeRoomContext } from './pages/PostEditor';

/** Enough for the tabs of a page, its text field and the suggestions under it. */
const ROOM_FOR_SUGGESTIONS = normalize(400);

interface Props {
  /** Scrolls away for the editor's suggestions if room is short. */
  head?: ReactNode;
  isDraft?: boolean;
}

/** Where a post or an idea is written. */
export function ScrollingBody({ head, isDraft }: Props) {
  const scroll = useRef<ScrollView>(null);
  const height = useRef(0);
  const headHeight = useRef(0);
  const offset = useRef(0);
  const page = useAppSelector(state => state.newPost.customizingProvider);

  // Coming from far down a long page, the user would not see the next page's text, nor know where they are.
  useEffect(() => {
    if (offset.current > headHeight.current) scroll.current?.scrollTo({ y: 0 });
  }, [page]);

  const makeRoom = () => {
    if (height.current - headHeight.current < ROOM_FOR_SUGGESTIONS) scroll.current?.scrollTo({ y: headHeight.current });
  };

  return (
    <FieldScrollView
      ref={scroll}
      // In the browser every scroll counts as a drag, even one that follows the caret.
      keyboardDismissMode={isBrowser ? 'none' : 'on-drag'}
      nestedScrollEnabled
      onHeightChange={next => (height.current = next)}
      onScroll={({ nativeEvent }) => (offset.current = nativeEvent.contentOffset.y)}
      contentContainerStyle={styles.content}
    >
      <View onLayout={event => (headHeight.current = event.nativeEvent.layout.height)}>{head}</View>
      <MakeRoomContext value={makeRoom}>
        <NewPostContainer isDraft={isDraft} />
      </MakeRoomContext>
      <NewPostHandleShare />
    </FieldScrollView>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
