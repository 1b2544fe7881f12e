import { createContext, use, useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { isBrowser } from '@/device/platform';
import { spacing } from '@/foundation/theme';
import { Screen } from '@/kit';
import { ReloadRow, ReloadScrollView } from '@/kit/list';

/** By then the keyboard has risen, or the new row is drawn. */
const SETTLING_TIME = 300;

const ScrollToEnd = createContext(() => {});

/** For the lists and editors within a `ConversationScreen`. */
export const useScrollToEnd = () => use(ScrollToEnd);

interface Props {
  /** Stays above what scrolls. It brings its own margins, as `footer` does. */
  header?: ReactNode;
  /** Stays in sight above the keyboard: an editor. */
  footer?: ReactNode;
  /** A pull, or the browser's "Reload". */
  onReload?: () => unknown;
  /** The id of the shown post. With each new one, the content starts again at its top. */
  contentKey?: string | number;
  /** With each new one, the list is scrolled into sight, since it may begin below a small phone's screen. */
  listKey?: string;
  children: ReactNode;
}

/** The root of a screen that ends in notes or comments, with the editor under them. */
export function ConversationScreen({ header, footer, onReload, contentKey, listKey, children }: Props) {
  const scroll = useRef<ScrollView>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const shownList = useRef(listKey);
  useEffect(() => {
    if (shownList.current !== listKey) scroll.current?.scrollToEnd();
    shownList.current = listKey;
  }, [listKey]);

  const scrollToEnd = () => {
    scroll.current?.scrollToEnd();
    clearTimeout(timer.current);
    timer.current = setTimeout(() => scroll.current?.scrollToEnd(), SETTLING_TIME);
  };

  return (
    <ScrollToEnd value={scrollToEnd}>
      <Screen avoidKeyboard>
        {header}
        <ReloadScrollView
          key={contentKey}
          ref={scroll}
          onReload={onReload}
          // The browser takes every scroll for a drag, even the one that focusing the editor causes.
          keyboardDismissMode={isBrowser ? 'none' : 'on-drag'}
        >
          <ReloadRow onReload={onReload} />
          <View style={[styles.content, onReload && isBrowser && styles.underReload]}>{children}</View>
        </ReloadScrollView>
        {footer}
      </Screen>
    </ScrollToEnd>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: spacing.xl, gap: spacing.lg },
  underReload: { paddingTop: 0 },
});
