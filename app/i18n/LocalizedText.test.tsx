/*
 * Renders a text with a tagged word in English, presses it, then switches to German and presses
 * again. The tag's element must act only when the tagged word itself is pressed, and must still
 * work after the redraw.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { AppStrings, changeLanguage, LocalizedText } from '.';

test('a tagged word is a link of its own, and the open text follows a change of language', async () => {
  const resend = jest.fn();
  render(
    <LocalizedText
      textKey={AppStrings.WELCOME_DIDNT_RECEIVE_CODE}
      components={{ resend: <Text onPress={resend} />, unused: <Text>never shown</Text> }}
    />,
  );
  fireEvent.press(screen.getByText("Didn't receive a code? Resend"));
  expect(resend).not.toHaveBeenCalled();

  // `act` waits for the German table and for the redraw that follows it.
  await act(() => changeLanguage('de'));
  expect(screen.getByText('Keinen Code erhalten? Erneut senden')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('link', { name: 'Erneut senden' }));
  expect(resend).toHaveBeenCalledTimes(1);
});
