import { useEffect, useRef, useState, type RefObject } from 'react';
import type { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from '../screen/keyboard';
import type { Rect, Stage } from './placeFloat';

const FOLLOW_INTERVAL = 50;

const measure = (view: View) =>
  new Promise<Rect>(resolve => view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height })));

/** Where the anchor lies within the view that gets `stageRef`, which fills the overlay host. */
export function useAnchor(anchorRef: RefObject<View | null>) {
  const stageRef = useRef<View>(null);
  const insets = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  const [rects, setRects] = useState<{ anchor: Rect; width: number; height: number }>();

  // No event tells that an anchor has moved, and the keyboard, a scroll or a growing sheet all move it.
  useEffect(() => {
    const follow = async () => {
      if (!anchorRef.current || !stageRef.current) return;
      const [anchor, { x, y, width, height }] = await Promise.all([
        measure(anchorRef.current),
        measure(stageRef.current),
      ]);
      const next = { anchor: { ...anchor, x: anchor.x - x, y: anchor.y - y }, width, height };
      setRects(last => (JSON.stringify(last) === JSON.stringify(next) ? last : next));
    };
    void follow();
    const timer = setInterval(follow, FOLLOW_INTERVAL);
    return () => clearInterval(timer);
  }, [anchorRef]);

  const stage: Stage | undefined = rects && {
    width: rects.width,
    height: rects.height,
    coveredTop: insets.top,
    coveredBottom: Math.max(insets.bottom, keyboardHeight),
  };
  return { stageRef, anchor: rects?.anchor, stage };
}
