import { act, render, screen } from '@testing-library/react-native';
import { hideNetInfo, showNetInfo } from '@/foundation/banners';
import { FailedState } from './FailedState';

const loseConnection = () => act(async () => showNetInfo());
const regainConnection = () => act(async () => hideNetInfo());

test('loads again once when the connection is back, and sends no change again', async () => {
  const load = jest.fn();
  const change = jest.fn();
  render(
    <>
      <FailedState message="No news" onRetry={load} />
      <FailedState message="No figures" onRetry={load} />
      <FailedState isChange message="Not saved" onRetry={change} />
    </>,
  );

  await loseConnection();
  expect(load).not.toHaveBeenCalled();
  await regainConnection();
  expect(load).toHaveBeenCalledTimes(1);
  expect(change).not.toHaveBeenCalled();

  screen.unmount();
  await loseConnection();
  await regainConnection();
  expect(load).toHaveBeenCalledTimes(1);
});

test('the load in front goes first, and what it brings along is not asked for again', async () => {
  let answer = () => {};
  const inFront = jest.fn(() => new Promise<void>(resolve => (answer = resolve)));
  const covered = jest.fn();
  const coveredScreen = render(<FailedState message="No accounts" onRetry={covered} />);
  render(<FailedState message="No accounts" onRetry={inFront} />);

  await loseConnection();
  await regainConnection();
  expect(inFront).toHaveBeenCalledTimes(1);
  coveredScreen.unmount();
  await act(async () => answer());
  expect(covered).not.toHaveBeenCalled();
});

test('a connection that has just come back may refuse the first time', async () => {
  jest.useFakeTimers();
  const load = jest.fn();
  render(<FailedState message="No news" onRetry={load} />);

  await loseConnection();
  await regainConnection();
  expect(load).toHaveBeenCalledTimes(1);
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(load).toHaveBeenCalledTimes(2);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(load).toHaveBeenCalledTimes(2);

  await loseConnection();
  await regainConnection();
  await loseConnection();
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(load).toHaveBeenCalledTimes(3);
});
