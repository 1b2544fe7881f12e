import { fireEvent, render, screen } from '@testing-library/react-native';
import { isIOS } from '@/device/platform';
import { Text } from './Text';
import { Touchable } from './Touchable';

test('a control tells that it works, except where Android would forget its name over it', () => {
  const work = () => new Promise(() => {});
  render(
    <>
      <Touchable aria-label="Send" onPress={work} />
      <Touchable onPress={work}>
        <Text>Save</Text>
      </Touchable>
    </>,
  );
  for (const control of screen.getAllByRole('button')) fireEvent.press(control, {});
  const busy = screen.getAllByRole('button').map(({ props }) => props.accessibilityState.busy);
  expect(busy).toEqual([true, isIOS ? true : undefined]);
});
