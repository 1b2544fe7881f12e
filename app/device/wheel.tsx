// The library's main entry would add a date library of 330 KB.
import WheelPicker from '@quidone/react-native-wheel-picker/dest/module/base';
import { useEffect, useRef } from 'react';
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { isBrowser } from './platform';

interface WheelProps {
  values: readonly number[];
  /** One that is not among `values` shows the first, and stays until the wheel is moved. */
  value: number;
  onChange: (value: number) => void;
  /** The accessible name. */
  label: string;
  textStyle: TextStyle;
  highlightStyle: ViewStyle;
}

const rowHeight = 44;
const steps: Partial<Record<string, number>> = { increment: 1, decrement: -1, ArrowUp: 1, ArrowDown: -1 };

export function Wheel({ values, value, onChange, label, textStyle, highlightStyle }: WheelProps) {
  const index = Math.max(0, values.indexOf(value));
  const frame = useRef<View>(null);
  const firstIndex = useRef(index);

  useEffect(() => {
    // The browser's scroll view ignores the offset at which the library asks it to start.
    if (!isBrowser || !(frame.current instanceof HTMLElement)) return;
    const list = [...frame.current.querySelectorAll('div')].find(div => getComputedStyle(div).overflowY === 'auto');
    list?.scrollTo({ top: firstIndex.current * rowHeight });
  }, []);

  const move = (action: string) => {
    const next = values[index + (steps[action] ?? NaN)];
    if (next !== undefined) onChange(next);
  };
  const keyboard = isBrowser ? { tabIndex: 0 as const, onKeyDown: ({ key }: { key: string }) => move(key) } : {};

  return (
    <View
      ref={frame}
      accessible
      role="slider"
      aria-label={label}
      aria-valuemin={values[0]}
      aria-valuemax={values.at(-1)}
      aria-valuenow={values[index]}
      aria-valuetext={String(values[index])}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={event => move(event.nativeEvent.actionName)}
      {...keyboard}
    >
      <WheelPicker
        data={values.map(each => ({ value: each }))}
        value={value}
        itemHeight={rowHeight}
        enableScrollByTapOnItem
        onValueChanged={({ item }) => onChange(item.value)}
        itemTextStyle={textStyle}
        overlayItemStyle={highlightStyle}
      />
    </View>
  );
}
