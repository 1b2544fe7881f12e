import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text, TextInput } from 'react-native';
import { FieldScrollView, useKeepInSight } from './FieldScrollView';

const view = { height: 200, offset: 100 };

function GrowingField() {
  return <Text onLayout={useKeepInSight()}>field</Text>;
}

test.each([
  ['below the keyboard’s edge', { top: 250, height: 100 }, 'moves up'],
  ['above what shows', { top: 40, height: 100 }, 'moves down'],
  ['in sight', { top: 110, height: 100 }, 'stays'],
])('a field with the focus that is %s', (_place, { top, height }, outcome) => {
  const methods = ScrollView.prototype as unknown as Record<'getNativeScrollRef' | 'scrollTo', () => unknown>;
  jest.spyOn(methods, 'getNativeScrollRef').mockReturnValue({});
  const scrollTo = jest.spyOn(methods, 'scrollTo').mockClear();
  render(
    <FieldScrollView>
      <GrowingField />
    </FieldScrollView>,
  );
  const scroller = screen.UNSAFE_getByType(ScrollView);
  fireEvent(scroller, 'layout', { nativeEvent: { layout: { height: view.height } } });
  fireEvent(scroller, 'scroll', { nativeEvent: { contentOffset: { y: view.offset } } });

  const measureLayout = (_frame: unknown, done: (...box: number[]) => void) => done(0, top, 300, height);
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({ measureLayout } as never);
  fireEvent(screen.getByText('field'), 'layout');

  const [to] = (scrollTo.mock.lastCall ?? []) as { y: number }[];
  const shown = to?.y ?? view.offset;
  expect(Math.sign(shown - view.offset)).toBe({ 'moves up': 1, 'moves down': -1, stays: 0 }[outcome]);
  expect(top).toBeGreaterThanOrEqual(shown);
  expect(top + height).toBeLessThanOrEqual(shown + view.height);
});
