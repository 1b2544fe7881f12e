import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text, TextInput } from 'react-native';
import { FieldScrollView, useKeepInSight } from './FieldScrollView';

const view = { height: 200, offset: 100 };

function GrowingField() {
  return <Text onLayout={useKeepInSight()}>field</Text>;
}

/** Returns the scroll view, `place` for the focused field, and `shown`, which gives the scroll position. */
function openField() {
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
  return {
    scroller,
    place(top: number, height: number) {
      const measureLayout = (_frame: unknown, done: (...box: number[]) => void) => done(0, top, 300, height);
      jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({ measureLayout } as never);
    },
    shown: () => ((scrollTo.mock.lastCall ?? []) as { y: number }[])[0]?.y ?? view.offset,
  };
}

test.each([
  ['below the keyboard’s edge', { top: 250, height: 100 }, 'moves up'],
  ['above what shows', { top: 40, height: 100 }, 'moves down'],
  ['in sight', { top: 110, height: 100 }, 'stays'],
])('a field with the focus that is %s', (_place, { top, height }, outcome) => {
  const { place, shown } = openField();
  place(top, height);
  fireEvent(screen.getByText('field'), 'layout');

  expect(Math.sign(shown() - view.offset)).toBe({ 'moves up': 1, 'moves down': -1, stays: 0 }[outcome]);
  expect(top).toBeGreaterThanOrEqual(shown());
  expect(top + height).toBeLessThanOrEqual(shown() + view.height);
});

test('who has scrolled away from the field is taken back by a new line in it, and not by what opens elsewhere', () => {
  const { scroller, place, shown } = openField();
  place(110, 50);
  fireEvent(scroller, 'focus');
  fireEvent(scroller, 'scroll', { nativeEvent: { contentOffset: { y: 300 } } });

  fireEvent(scroller, 'contentSizeChange');
  // The keyboard closes.
  fireEvent(scroller, 'layout', { nativeEvent: { layout: { height: 2 * view.height } } });
  expect(shown()).toBe(view.offset);

  place(110, 70);
  fireEvent(scroller, 'contentSizeChange');
  expect(shown()).toBe(110);
});
