import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Image } from './image';
import { isIOS } from './platform';

test('VoiceOver stops at a picture with a text, and at no other', () => {
  render(
    <>
      <Image source="https://a.test/1.jpg" alt="A fjord" testID="told" />
      <Image source="https://a.test/2.jpg" alt="" testID="plain" />
    </>,
  );
  expect(screen.getByTestId('told').props.accessible).toBe(isIOS || undefined);
  expect(screen.getByTestId('plain').props.accessible).toBeUndefined();
});

test('an iPhone makes a fresh photo small before it decodes it, but lets a GIF move', () => {
  const isMadeSmall = (source: string) => {
    render(<Image source={source} testID="picture" />);
    return screen.getByTestId('picture').props.enforceEarlyResizing;
  };
  expect(['file:///a.jpeg', 'file:///a.GIF', 'https://a.test/1.jpg'].map(isMadeSmall)).toEqual([true, false, false]);
});

test('a picture that could not be loaded is asked for again when the user comes back, but not its successor', () => {
  const pictureOf = (source: string) => <Image source={source} testID="picture" />;
  const picture = () => screen.getByTestId('picture');
  const fail = () => fireEvent(picture(), 'error', { nativeEvent: {} });
  const isNewAfter = (step: () => void) => {
    const before = picture();
    step();
    const listeners = jest.mocked(AppState.addEventListener).mock.calls.map(([, listener]) => listener);
    act(() => listeners.forEach(listener => listener('active')));
    return picture() !== before;
  };
  render(pictureOf('https://a.test/1.jpg'));
  expect(isNewAfter(fail)).toBe(true);
  expect(isNewAfter(() => {})).toBe(false);
  fail();
  expect(isNewAfter(() => screen.rerender(pictureOf('https://a.test/2.jpg')))).toBe(false);
});
