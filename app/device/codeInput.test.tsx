import { act, render } from '@testing-library/react-native';
import { getStringAsync } from 'expo-clipboard';
import { CodeInput } from './codeInput';
import { isAndroid } from './platform';

jest.mock('expo-clipboard', () => ({ getStringAsync: jest.fn() }));

test('Android takes in a code that is copied while the input shows, once; iOS never looks', async () => {
  jest.useFakeTimers();
  const onChange = jest.fn();
  const clipboardHolds = (text: string) => {
    jest.mocked(getStringAsync).mockResolvedValue(text);
    return act(() => jest.advanceTimersByTimeAsync(1000));
  };

  await clipboardHolds('111111');
  const { unmount } = render(
    <CodeInput length={6} value="" onChange={onChange} onSubmit={() => {}} label="Code" renderCell={() => null} />,
  );
  // Empty while the app is in the background.
  for (const text of ['111111', '', '111111', 'a longer text', '222 333', '222 333']) await clipboardHolds(text);
  unmount();
  await clipboardHolds('444444');

  expect(onChange.mock.calls).toEqual(isAndroid ? [['222333']] : []);
  expect(jest.mocked(getStringAsync).mock.calls.length > 0).toBe(isAndroid);
});
