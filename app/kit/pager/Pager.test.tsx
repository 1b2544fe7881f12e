import { NavigationContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, ScrollView } from 'react-native';
import { Text } from '../base/Text';
import { Pager } from '.';

// In these tests no native driver passes a scroll on to its animated value.
jest.mock('@/foundation/utils/device', () => ({ USE_NATIVE_DRIVER: false }));

test('a screen reader meets only the shown page, and turns it at the indicator', () => {
  render(<Pager items={['One', 'Two']} keyOf={String} renderPage={name => <Text>{name}</Text>} showIndicator />);
  const turn = (actionName: string) =>
    fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', { nativeEvent: { actionName } });

  expect(screen.queryByText('Two')).toBeNull();
  turn('increment');
  turn('increment');
  expect(screen.getByRole('adjustable')).toHaveAccessibilityValue({ text: '2 of 2' });
  expect(screen.queryByText('One')).toBeNull();
  turn('decrement');
  expect(screen.getByText('One')).toBeTruthy();
});

test('a swipe is still heard after the dots have gone', async () => {
  const onPageChange = jest.fn();
  const pager = (showIndicator: boolean) => (
    <Pager items={['One', 'Two']} keyOf={String} renderPage={() => null} {...{ showIndicator, onPageChange }} />
  );
  render(pager(true));
  await screen.rerenderAsync(pager(false));

  const x = Dimensions.get('window').width;
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent: { contentOffset: { x } } });

  expect(onPageChange).toHaveBeenCalledWith(1);
});

test('a page that comes before the shown one comes into view', () => {
  const onPageChange = jest.fn();
  const pager = (...items: string[]) => (
    <Pager items={items} keyOf={String} renderPage={() => null} {...{ onPageChange }} />
  );
  render(pager('Two'));
  const view = screen.UNSAFE_getByType(ScrollView);
  const { width } = Dimensions.get('window');
  fireEvent(view, 'contentSizeChange', width, 100);
  const scrollTo = jest.spyOn(view.instance, 'scrollTo');
  screen.rerender(pager('One', 'Two'));
  // A browser keeps the old page in view.
  fireEvent.scroll(view, { nativeEvent: { contentOffset: { x: width } } });
  fireEvent(view, 'contentSizeChange', 2 * width, 100);
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 0, animated: false });
  expect(onPageChange).not.toHaveBeenCalled();
});

test('a turn that another screen covers is completed on return', () => {
  jest.useFakeTimers();
  const onPageChange = jest.fn();
  const isFocused = jest.fn(() => true);
  const pager = (page: number) => (
    <NavigationContext value={{ isFocused } as never}>
      <Pager items={['One', 'Two']} keyOf={String} renderPage={() => null} {...{ page, onPageChange }} />
    </NavigationContext>
  );
  render(pager(0));
  const view = screen.UNSAFE_getByType(ScrollView);
  const { width } = Dimensions.get('window');
  const restAt = (x: number) => {
    fireEvent.scroll(view, { nativeEvent: { contentOffset: { x } } });
    jest.advanceTimersByTime(200);
  };
  const scrollTo = jest.spyOn(view.instance, 'scrollTo');
  screen.rerender(pager(1));
  isFocused.mockReturnValue(false);
  restAt(width * 0.3);
  isFocused.mockReturnValue(true);
  restAt(0);
  expect(scrollTo).toHaveBeenLastCalledWith({ x: width, animated: false });
  restAt(width);
  expect(onPageChange).not.toHaveBeenCalled();
  jest.useRealTimers();
});
