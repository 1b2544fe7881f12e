import { type KeyboardEvent, useLayoutEffect, useRef } from 'react';
import { Text } from 'react-native';
import type { WheelProps } from './types';

const rowHeight = 44;
const margin = 2 * rowHeight;
const keySteps: Partial<Record<string, number>> = { ArrowUp: 1, ArrowDown: -1, PageUp: 10, PageDown: -10 };

const rowUnderHighlight = (list: HTMLElement) => Math.round(list.scrollTop / rowHeight);

/** The phones' library neither starts at its value nor snaps in a browser, which can do both by itself. */
export function Wheel({ values, value, onChange, label, textStyle, highlightColor }: WheelProps) {
  const index = Math.max(0, values.indexOf(value));
  const list = useRef<HTMLDivElement>(null);

  useLayoutEffect(() => {
    if (list.current && rowUnderHighlight(list.current) !== index) list.current.scrollTop = index * rowHeight;
  }, [index]);

  const choose = (row: number) => {
    const chosen = values[Math.min(Math.max(row, 0), values.length - 1)];
    if (chosen !== undefined && chosen !== values[index]) onChange(chosen);
  };

  const onKeyDown = (event: KeyboardEvent) => {
    const step = keySteps[event.key];
    if (!step) return;
    event.preventDefault();
    choose(index + step);
  };

  return (
    <div style={looks.frame}>
      <div style={{ ...looks.highlight, background: highlightColor }} />
      <div
        ref={list}
        role="slider"
        tabIndex={0}
        aria-label={label}
        aria-valuemin={values[0]}
        aria-valuemax={values.at(-1)}
        aria-valuenow={values[index]}
        onKeyDown={onKeyDown}
        onScroll={event => choose(rowUnderHighlight(event.currentTarget))}
        style={looks.list}
      >
        {values.map((each, row) => (
          <div key={each} onClick={() => choose(row)} style={looks.row}>
            <Text selectable={false} style={textStyle}>
              {each}
            </Text>
          </div>
        ))}
      </div>
    </div>
  );
}

const looks = {
  frame: { position: 'relative' },
  highlight: { position: 'absolute', inset: `${margin}px 0`, borderRadius: 12 },
  list: {
    position: 'relative',
    boxSizing: 'content-box',
    height: rowHeight,
    padding: `${margin}px 0`,
    overflowY: 'scroll',
    overscrollBehavior: 'contain',
    scrollSnapType: 'y mandatory',
    scrollbarWidth: 'none',
    outlineOffset: -2,
    maskImage: 'linear-gradient(transparent, black 40%, black 60%, transparent)',
  },
  row: { display: 'grid', placeItems: 'center', height: rowHeight, scrollSnapAlign: 'center', cursor: 'pointer' },
} as const;
