import type { KeyboardEvent, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isBrowser } from '@/device/platform';
import { Icon } from '@/foundation/icons';
import { radii, TAP_TARGET } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { ownDrag } from '../scrolling/useMouseDrag';
import type { ReorderProps } from './reorderProps';
import type { Dragging } from './useDragging';

const steps: Partial<Record<string, number>> = {
  increment: 1,
  decrement: -1,
  ArrowDown: 1,
  ArrowRight: 1,
  ArrowUp: -1,
  ArrowLeft: -1,
};

interface Props<Item> {
  dragging: Dragging | null;
  list: ReorderProps<Item>;
  item: Item;
  index: number;
  /** A tile that is taken hold of as a whole. Without one, the grip is an icon. */
  children?: ReactNode;
}

/** What an item is moved by: with a drag, the arrow keys or a screen reader's gesture. */
export function Grip<Item>({ dragging, list, item, index, children }: Props<Item>) {
  const { translate } = useTranslation();
  const count = list.items.length;
  const isFixed = list.canDrag?.(item) === false;

  const move = (action: string) => {
    const to = index + (steps[action] ?? NaN);
    if (!isFixed && to >= 0 && to < count) list.onMove(index, to);
  };
  const keyboard = isBrowser && {
    tabIndex: 0 as const,
    onKeyDown(event: KeyboardEvent) {
      if (steps[event.key]) event.preventDefault();
      move(event.key);
    },
  };

  const grip = (
    <View {...ownDrag}>
      <View
        accessible
        // On iOS `role="slider"` gets no trait, and VoiceOver no gesture.
        accessibilityRole="adjustable"
        aria-label={translate(AppStrings.APP_MOVE_NAME, { name: list.nameOf(item, index) })}
        aria-disabled={isFixed}
        aria-valuemin={1}
        aria-valuemax={count}
        aria-valuenow={index + 1}
        aria-valuetext={translate(AppStrings.PLACEHOLDERS_PAGER, { currentPage: index + 1, totalPages: count })}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={event => move(event.nativeEvent.actionName)}
        {...keyboard}
        style={[children ? styles.behindTile : styles.icon, isFixed && styles.fixed]}
      >
        {!children && <Icon name="gripVertical" color="textMuted" />}
      </View>
      {children}
    </View>
  );

  return dragging ? <dragging.Handle mode={isFixed ? 'non-draggable' : 'draggable'}>{grip}</dragging.Handle> : grip;
}

const styles = StyleSheet.create({
  icon: {
    width: TAP_TARGET,
    height: TAP_TARGET,
    borderRadius: radii.md,
    alignItems: 'center',
    justifyContent: 'center',
  },
  behindTile: { position: 'absolute', inset: 0, borderRadius: radii.md },
  fixed: { opacity: 0.35 },
});
