import { createContext, use, useImperativeHandle, useRef, type Ref } from 'react';
import { ScrollView, TextInput, type ScrollViewProps } from 'react-native';
import { isBrowser } from '@/device/platform';
import { spacing } from '@/foundation/theme';

const KeepInSightContext = createContext(() => {});

/** For a field that grows while it is written in: to be called with each of its layouts. */
export const useKeepInSight = () => use(KeepInSightContext);

interface Props extends Omit<ScrollViewProps, 'onContentSizeChange' | 'onFocus' | 'onLayout'> {
  /** Gets the height that the keyboard leaves free. */
  onHeightChange?: (height: number) => void;
  ref?: Ref<ScrollView>;
}

/**
 * For content that gives up height to the keyboard, in a `Screen` with `avoidKeyboard`, a pop-up or a sheet. It keeps
 * the focused field in sight. An iPhone itself does so only for a field of one line, and only as it gets the focus.
 */
export function FieldScrollView({ onHeightChange, onScroll, ref, children, ...props }: Props) {
  const scroll = useRef<ScrollView>(null);
  const height = useRef(0);
  const offset = useRef(0);
  const lastFieldHeight = useRef(0);
  useImperativeHandle(ref, () => scroll.current!);

  const showField = (onlyIfGrown: boolean) => {
    // A browser follows the caret by itself.
    if (isBrowser) return;
    const field = TextInput.State.currentlyFocusedInput();
    const frame = scroll.current?.getNativeScrollRef();
    if (!field || !frame) return;
    // `top` counts from the content's start, however far that is scrolled. A field elsewhere gives no answer.
    field.measureLayout(frame, (_left, top, _width, fieldHeight) => {
      const hasGrown = fieldHeight !== lastFieldHeight.current;
      lastFieldHeight.current = fieldHeight;
      if (onlyIfGrown && !hasGrown) return;
      const end = top + fieldHeight + spacing.xl - height.current;
      const y = Math.max(end, Math.min(top, offset.current));
      if (y !== offset.current) scroll.current?.scrollTo({ y, animated: false });
    });
  };

  // A user who has scrolled on and opens something there must not be taken back to the field.
  const followGrowth = () => showField(true);

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...props}
      ref={scroll}
      scrollEventThrottle={16}
      onScroll={event => {
        offset.current = event.nativeEvent.contentOffset.y;
        onScroll?.(event);
      }}
      onLayout={({ nativeEvent: { layout } }) => {
        const hasShrunk = layout.height < height.current;
        height.current = layout.height;
        onHeightChange?.(layout.height);
        if (hasShrunk) showField(false);
      }}
      onContentSizeChange={followGrowth}
      onFocus={() => showField(false)}
    >
      <KeepInSightContext value={followGrowth}>{children}</KeepInSightContext>
    </ScrollView>
  );
}
