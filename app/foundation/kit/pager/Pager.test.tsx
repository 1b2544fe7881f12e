import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '../base/Text';
import { Pager } from '.';

test('a screen reader meets only the shown page, and turns it at the indicator', () => {
  render(<Pager items={['One', 'Two']} keyOf={String} renderPage={name => <Text>{name}</Text>} showIndicator />);
  const turn = (actionName: string) =>
    fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', { nativeEvent: { actionName } });

  expect(screen.queryByText('Two')).toBeNull();
  turn('increment');
  turn('increment');
  expect(screen.getByLabelText('2 of 2')).toBeTruthy();
  expect(screen.queryByText('One')).toBeNull();
  turn('decrement');
  expect(screen.getByText('One')).toBeTruthy();
});
