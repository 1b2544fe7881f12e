import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { showError } from '@/foundation/banners';
import { MAX_CONTENT_WIDTH, radii, sharedStyles, spacing, TAP_TARGET, themedStyles } from '@/foundation/theme';
import { AppStrings, translate } from '@/i18n';
import { DoubleTapShield } from '../base/DoubleTapShield';
import { KeyboardAvoider } from '../screen/keyboard';
import { Backdrop } from './Backdrop';
import { useFocusInside, useFocusReturn } from './focusHooks';
import { LayerContent, type LayerProps } from './LayerContent';
import { Overlay, usePresence } from './Overlay';
import { prepareSheets, SheetBody } from './SheetBody';
import { SheetHeader } from './SheetHeader';

const DURATION = 260;

export interface ActionSheetProps extends LayerProps {
  /** The user asks to close it. It never hides itself: answer by turning `isVisible` off. */
  onHide: () => void;
  /** A share of the window. Without it the sheet is as high as its content, up to nearly the whole window. */
  height?: `${number}%`;
  /** `null` turns swiping off. */
  swipeDirection?: readonly ['down'] | null;
  /** Whether a tap above the sheet or on its close control asks to close it. Escape and the back button always do. */
  enableBackPress?: boolean;
  avoidKeyboard?: boolean;
}

/** A sheet from the bottom edge. Its content has no side margins of its own, so that rows reach from edge to edge. */
export function ActionSheet({ isVisible, onHidden, ...sheet }: ActionSheetProps) {
  const { onHide, enableBackPress = true } = sheet;
  useFocusReturn(isVisible);
  useEffect(() => prepareSheets(), []);

  return (
    <Overlay
      kind="layer"
      isVisible={isVisible}
      duration={DURATION}
      onBack={onHide}
      onHideAll={onHide}
      onHidden={onHidden}
    >
      <Backdrop onPress={enableBackPress ? () => onHide() : undefined} />
      <Sheet {...sheet} />
      <DoubleTapShield />
    </Overlay>
  );
}

function Sheet(props: Omit<ActionSheetProps, 'isVisible'>) {
  const { onHide, height, swipeDirection, enableBackPress = true, avoidKeyboard = true, title, label } = props;
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const focusRef = useFocusInside();
  const { isClosing } = usePresence();
  // Where the caller keeps it visible after a swipe, the sheet comes back up once it has settled.
  const [isSwipedAway, setIsSwipedAway] = useState(false);
  const Stage = avoidKeyboard ? KeyboardAvoider : View;

  const handleIndexChange = (index: number) => {
    if (index > 0) return;
    setIsSwipedAway(true);
    onHide();
  };

  const handleUnavailable = () => {
    showError(translate(AppStrings.APP_REQUEST_FAILED));
    onHide();
  };

  return (
    <Stage collapsable={false} style={styles.stage}>
      <View collapsable={false} style={styles.stage}>
        <SheetBody
          detents={[{ value: 0, programmatic: swipeDirection === null }, height ?? 'content']}
          index={isClosing || isSwipedAway ? 0 : 1}
          topInset={insets.top + TAP_TARGET}
          maxWidth={MAX_CONTENT_WIDTH}
          settleDuration={DURATION}
          surface={<View style={[StyleSheet.absoluteFill, styles.surface]} />}
          surfaceStyle={corners}
          onIndexChange={handleIndexChange}
          onSettle={() => setIsSwipedAway(false)}
          onUnavailable={handleUnavailable}
        >
          <View
            ref={focusRef}
            role="dialog"
            aria-label={title ?? label}
            tabIndex={-1}
            collapsable={false}
            onAccessibilityEscape={() => onHide()}
            style={[height ? sharedStyles.fill : styles.fitting, { paddingBottom: insets.bottom }]}
          >
            <SheetHeader title={title} onClose={enableBackPress ? () => onHide() : undefined} />
            <LayerContent
              hasOwnScroll={props.hasOwnScroll}
              footer={props.footer}
              style={[!props.hasOwnScroll && styles.content, props.style]}
            >
              {props.children}
            </LayerContent>
          </View>
        </SheetBody>
      </View>
    </Stage>
  );
}

const corners = { borderTopLeftRadius: radii.xl, borderTopRightRadius: radii.xl };

const useStyles = themedStyles((colors, scheme) => ({
  stage: { flex: 1, pointerEvents: 'box-none' },
  surface: {
    ...corners,
    backgroundColor: colors.background,
    // On a dark backdrop only an edge sets the sheet off.
    borderTopWidth: scheme === 'dark' ? 1 : 0,
    borderColor: colors.border,
  },
  // Without shrinking, content that is higher than the window is cut off instead of scrolling.
  fitting: { flexShrink: 1 },
  content: { paddingBottom: spacing.md },
}));
