import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Dimensions, ScrollView, StyleSheet, Text, type Animated } from 'react-native';
import { Wheel } from './wheel';

const ROW = 44;
/** In steps, as React draws between the library's timers. */
const pause = () => [50, 50, 50, 50, 50, 50].forEach(step => act(() => jest.advanceTimersByTime(step)));
const values = Array.from({ length: 301 }, (_, value) => value);

function Host() {
  const [value, setValue] = useState(0);
  return (
    <>
      <Text>{`chosen ${value}`}</Text>
      <Wheel label="Amount" values={values} value={value} onChange={setValue} textStyle={{}} highlightColor="red" />
    </>
  );
}

test('the value under the highlight counts while the wheel still turns, and does not stop it', () => {
  jest.useFakeTimers();
  render(<Host />);
  const [wheel] = screen.UNSAFE_root.findAll(({ props }) => props.scrollOffset);
  // The native driver reports the place of the list through this value.
  const offset: Animated.Value = wheel!.props.scrollOffset;
  // The next place comes before the last one is drawn.
  const turnTo = (value: number) =>
    act(() => {
      offset.setValue(value * ROW);
      jest.advanceTimersByTime(16);
    });
  const list = screen.UNSAFE_getByType(ScrollView);
  const drawnRows = () => screen.getAllByText(/^\d+$/).map(row => Number(row.props.children));
  expect(drawnRows().length).toBeLessThan(50);
  const scrollTo = jest.spyOn(list.instance, 'scrollTo');
  scrollTo.mockClear();

  fireEvent(screen.getByLabelText('Amount'), 'touchStart');
  fireEvent(list, 'scrollBeginDrag');
  turnTo(2);
  fireEvent(list, 'scrollEndDrag');
  fireEvent(list, 'momentumScrollBegin');
  for (const passing of [5, 9, 60, 140]) {
    turnTo(passing);
    expect(screen.getByText(`chosen ${passing}`)).toBeTruthy();
    expect(drawnRows()).toEqual(expect.arrayContaining([passing - 2, passing + 20]));
  }
  fireEvent(list, 'momentumScrollEnd');
  pause();
  expect(screen.getByText('chosen 140')).toBeTruthy();
  expect(scrollTo).not.toHaveBeenCalled();

  fireEvent(screen.getByLabelText('Amount'), 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  pause();
  expect(scrollTo).toHaveBeenLastCalledWith(expect.objectContaining({ y: 141 * ROW }));
});

test('a larger text stays in its row', () => {
  Dimensions.set({ window: { ...Dimensions.get('window'), fontScale: 2 } });
  render(<Host />);
  expect(StyleSheet.flatten(screen.getByText('1').props.style).lineHeight * 2).toBe(ROW);
});
