// The library's main entry would add a date library of 330 KB.
import WheelPicker from '@quidone/react-native-wheel-picker/dest/module/base';
import WheelRow from '@quidone/react-native-wheel-picker/dest/module/base/item/PickerItemContainer';
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { WheelProps } from './types';

const rowHeight = 44;
/** Of a text in such a row. */
const LARGEST = 28;

/** The library turns each of its rows at every frame, so the ones far from the highlight are left empty. */
const REACH = 30;
/** The filled rows change only after so many rows, not at each one that passes. */
const STEP = 10;

export function Wheel({ values, value, onChange, label, textStyle, highlightColor }: WheelProps) {
  const { fontScale } = useWindowDimensions();
  // The library lets its texts grow with the user's text size, but not its rows.
  const rowText = {
    ...textStyle,
    fontSize: Math.min(textStyle.fontSize ?? LARGEST, LARGEST / fontScale),
    lineHeight: rowHeight / fontScale,
  };
  const index = Math.max(0, values.indexOf(value));
  const middle = Math.round(index / STEP) * STEP;
  const isTurnedByHand = useRef(false);
  /** The library scrolls to every new value that it is given, so it is given this one until the wheel rests. */
  const [valueBeforeTurn, setValueBeforeTurn] = useState<number>();

  const pass = (passing: number) => {
    if (!isTurnedByHand.current) return;
    setValueBeforeTurn(before => before ?? value);
    onChange(passing);
  };

  const rest = () => {
    isTurnedByHand.current = false;
    setValueBeforeTurn(undefined);
  };

  const step = (action: string) => {
    const next = values[index + (action === 'increment' ? 1 : -1)];
    if (next !== undefined) onChange(next);
  };

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      aria-label={label}
      aria-valuetext={String(values[index])}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={event => step(event.nativeEvent.actionName)}
      onTouchStart={() => (isTurnedByHand.current = true)}
      style={styles.frame}
    >
      <View style={[styles.highlight, { backgroundColor: highlightColor }]} />
      <WheelPicker
        data={values.map(each => ({ value: each }))}
        value={valueBeforeTurn ?? value}
        itemHeight={rowHeight}
        enableScrollByTapOnItem
        renderItemContainer={({ key, ...row }) =>
          Math.abs(row.index - middle) > REACH ? (
            <View key={key} style={styles.emptyRow} />
          ) : (
            <WheelRow key={key} {...row} />
          )
        }
        onValueChanging={({ item }) => pass(item.value)}
        onValueChanged={({ item }) => onChange(item.value)}
        _onScrollEnd={rest}
        itemTextStyle={rowText}
        renderOverlay={null}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { justifyContent: 'center' },
  emptyRow: { height: rowHeight },
  highlight: { position: 'absolute', left: 0, right: 0, height: rowHeight, borderRadius: 12 },
});
