import { useRef, useState, type ComponentType, type CSSProperties, type TouchEvent } from 'react';
import type { ZoomProps } from './types';

/** Where two fingers are on the page: their middle, and how far apart. */
function pinchOf({ targetTouches }: TouchEvent) {
  const [one, two] = Array.from(targetTouches);
  if (!one || !two) return undefined;
  const spread = Math.hypot(one.clientX - two.clientX, one.clientY - two.clientY);
  return { x: (one.clientX + two.clientX) / 2, y: (one.clientY + two.clientY) / 2, spread };
}

/** Our own: the phones' library keeps every touch from the browser, so a swipe on a picture would scroll nothing. */
export const Zoom: ComponentType<ZoomProps> = ({ onPinchStart, onPinchEnd, children }) => {
  const start = useRef<ReturnType<typeof pinchOf>>(undefined);
  const [transformOrigin, setOrigin] = useState<string>();
  const [transform, setTransform] = useState<string>();

  const follow = (event: TouchEvent) => {
    const [first, now] = [start.current, pinchOf(event)];
    start.current = now && (first ?? now);
    if (first && now) {
      setTransform(`translate(${now.x - first.x}px, ${now.y - first.y}px) scale(${now.spread / first.spread})`);
    } else if (now) {
      const { left, top } = event.currentTarget.getBoundingClientRect();
      setOrigin(`${now.x - left}px ${now.y - top}px`);
      onPinchStart?.();
    } else if (first) {
      setTransform(undefined);
      onPinchEnd?.();
    }
  };

  return (
    <div style={holder} onTouchStart={follow} onTouchMove={follow} onTouchEnd={follow} onTouchCancel={follow}>
      <div style={{ transform, transformOrigin, transition: transform ? undefined : 'transform 0.3s' }}>{children}</div>
    </div>
  );
};

const holder: CSSProperties = { alignSelf: 'center', touchAction: 'pan-x pan-y' };
