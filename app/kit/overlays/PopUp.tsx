import { Animated, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { radii, sharedStyles, spacing, themedStyles } from '@/foundation/theme';
import { DoubleTapShield } from '../base/DoubleTapShield';
import { Text } from '../base/Text';
import { KeyboardAvoider } from '../screen/keyboard';
import { Backdrop } from './Backdrop';
import { useFocusInside, useFocusReturn } from './focusHooks';
import { LayerContent, type LayerProps } from './LayerContent';
import { Overlay, usePresence } from './Overlay';

const ignore = () => {};

interface PopUpProps extends LayerProps {
  isAlert?: boolean;
  /** Called when Escape or the back button is pressed. */
  onBack?: () => void;
}

/** A card in the middle of the window. A tap outside doesn't close it, nor do Escape and the back button by themselves. */
export function PopUp({ isVisible, onHidden, onBack = ignore, ...content }: PopUpProps) {
  useFocusReturn(isVisible);
  return (
    <Overlay kind="layer" isVisible={isVisible} duration={180} onBack={onBack} onHidden={onHidden}>
      <Backdrop />
      <Card {...content} />
      {/* Otherwise a double tap on "Delete" would also answer the question that it opens. */}
      <DoubleTapShield />
    </Overlay>
  );
}

function Card({ isAlert, title, label, style, ...content }: Omit<PopUpProps, 'isVisible'>) {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const focusRef = useFocusInside();
  const { progress } = usePresence();
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.94, 1] });

  return (
    <KeyboardAvoider style={sharedStyles.fill}>
      <Animated.View
        style={[
          styles.stage,
          { marginTop: insets.top, marginBottom: insets.bottom, opacity: progress, transform: [{ scale }] },
        ]}
      >
        <View
          ref={focusRef}
          role={isAlert ? 'alertdialog' : 'dialog'}
          aria-label={title ?? label}
          tabIndex={-1}
          collapsable={false}
          style={[styles.card, isAlert && styles.alert]}
        >
          {title ? (
            <Text variant="title" role="heading" aria-level={2} style={styles.title}>
              {title}
            </Text>
          ) : null}
          <LayerContent
            {...content}
            style={[
              styles.content,
              title ? styles.belowTitle : null,
              content.footer ? styles.aboveFooter : null,
              style,
            ]}
          />
        </View>
      </Animated.View>
    </KeyboardAvoider>
  );
}

const useStyles = themedStyles((colors, scheme) => ({
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.xl },
  card: {
    width: '100%',
    maxWidth: 440,
    flexShrink: 1,
    borderRadius: radii.xl,
    overflow: 'hidden',
    backgroundColor: colors.background,
    // On a dark backdrop only an edge sets the card off.
    borderWidth: scheme === 'dark' ? 1 : 0,
    borderColor: colors.border,
  },
  alert: { maxWidth: 340 },
  title: { paddingTop: spacing.xl, paddingHorizontal: spacing.xl },
  content: { padding: spacing.xl, gap: spacing.lg },
  belowTitle: { paddingTop: spacing.md },
  aboveFooter: { paddingBottom: spacing.sm },
}));
