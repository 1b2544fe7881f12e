import { createContext, useEffect, useEffectEvent, useState, type ReactNode, type RefObject } from 'react';
import { Animated, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { normalize, radii, themedStyles } from '@/foundation/theme';
import { noStop } from '../base/noStop';
import { moveFocusInto, walkMenu } from '../overlays/focus';
import { useFocusReturn } from '../overlays/focusHooks';
import { Overlay, usePresence } from '../overlays/Overlay';
import { FLOAT_MARGIN, placeFloat, type Rect } from '../overlays/placeFloat';
import { useAnchor } from '../overlays/useAnchor';

const MIN_WIDTH = normalize(220);
/** Room for a search field and a full list. Fixed, so that the menu doesn't change sides as results come and go. */
const WANTED_ROOM = normalize(240);

/** Lets the content of a menu close it. */
export const CloseMenuContext = createContext(() => {});

interface Props {
  isOpen: boolean;
  onClose: () => void;
  anchorRef: RefObject<View | null>;
  label: string | undefined;
  /** The anchor is a text field: it keeps the focus and stays within reach. */
  isUnderField?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The box of every menu: as wide as its anchor, below it, or above where there is more room. */
export function Menu({ isOpen, ...box }: Props) {
  useFocusReturn(isOpen, { keepsKeyboard: box.isUnderField });
  return (
    <Overlay kind="float" isVisible={isOpen} duration={120} onBack={box.onClose}>
      <Box {...box} />
    </Overlay>
  );
}

/** The four areas around a rectangle. */
const around = ({ x, y, width, height }: Rect): ViewStyle[] => [
  { top: 0, left: 0, right: 0, height: Math.max(y, 0) },
  { top: y + height, left: 0, right: 0, bottom: 0 },
  { top: y, height, left: 0, width: Math.max(x, 0) },
  { top: y, height, left: x + width, right: 0 },
];

function Box({ onClose, anchorRef, label, isUnderField, style, children }: Omit<Props, 'isOpen'>) {
  const styles = useStyles();
  const { isOpen, progress } = usePresence();
  const { stageRef, anchor, stage } = useAnchor(anchorRef);
  const [box, setBox] = useState<View | null>(null);

  const leave = useEffectEvent(onClose);
  useEffect(() => {
    if (!isOpen || !box) return undefined;
    const stops = [walkMenu(box, () => leave()), isUnderField ? undefined : moveFocusInto(box)];
    return () => stops.forEach(stop => stop?.());
  }, [isOpen, box, isUnderField]);

  const width = Math.min(Math.max(anchor?.width ?? 0, MIN_WIDTH), (stage?.width ?? 0) - 2 * FLOAT_MARGIN);
  const place =
    anchor && stage && placeFloat(anchor, stage, { width, room: WANTED_ROOM, side: 'below', align: 'edge' });
  const outside = isUnderField && anchor ? around(anchor) : [StyleSheet.absoluteFill];

  return (
    <View ref={stageRef} collapsable={false} style={[StyleSheet.absoluteFill, styles.stage]}>
      {place && (
        <>
          {outside.map((area, index) => (
            <Pressable key={index} {...noStop} onPress={() => onClose()} style={[styles.outside, area]} />
          ))}
          <Animated.View style={[styles.shadow, place, { width, opacity: progress }, style]}>
            <View
              ref={setBox}
              role="menu"
              aria-label={label}
              tabIndex={-1}
              collapsable={false}
              onAccessibilityEscape={() => onClose()}
              style={styles.box}
            >
              <CloseMenuContext value={onClose}>{children}</CloseMenuContext>
            </View>
          </Animated.View>
        </>
      )}
    </View>
  );
}

const useStyles = themedStyles(colors => ({
  stage: { pointerEvents: 'box-none' },
  // Android's gesture handlers reach through a view without any fill.
  outside: { position: 'absolute', backgroundColor: 'rgba(0, 0, 0, 0.004)', cursor: 'auto' },
  shadow: { position: 'absolute', borderRadius: radii.lg, boxShadow: '0 8px 28px rgba(0, 0, 0, 0.18)' },
  box: {
    flexShrink: 1,
    overflow: 'hidden',
    borderRadius: radii.lg,
    borderWidth: 1,
    borderColor: colors.border,
    backgroundColor: colors.card,
  },
}));
