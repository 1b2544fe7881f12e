import { fireEvent, render, screen } from '@testing-library/react-native';
import { useVideoPlayer } from 'expo-video';
import { AppState } from 'react-native';
import { Video } from './video';

test("the system's player is asked for once, and not before the native view stands", () => {
  const enterFullscreen = jest.fn(async () => {});
  const video = <Video source="https://a.test/clip.mp4" label="Clip" playing fullScreen />;
  render(video, { createNodeMock: () => ({ enterFullscreen }) });
  expect(enterFullscreen).not.toHaveBeenCalled();

  fireEvent(screen.getByLabelText('Clip'), 'firstFrameRender');
  fireEvent(screen.getByLabelText('Clip'), 'firstFrameRender');
  expect(enterFullscreen).toHaveBeenCalledTimes(1);
});

test('a video that fails says so, not one that loads', () => {
  const listen = jest.spyOn(useVideoPlayer(null), 'addListener');
  const onFailure = jest.fn();
  render(<Video source="https://a.test/gone.mp4" label="Clip" playing onFailure={onFailure} />);
  const [event, tell] = listen.mock.lastCall as unknown as [string, (change: { status: string }) => void];
  expect(event).toBe('statusChange');
  tell({ status: 'loading' });
  expect(onFailure).not.toHaveBeenCalled();
  tell({ status: 'error' });
  expect(onFailure).toHaveBeenCalledTimes(1);

  const failed = jest.replaceProperty(useVideoPlayer(null), 'status', 'error');
  render(<Video source="file:///gone.mp4" label="Clip" playing onFailure={onFailure} />);
  failed.restore();
  expect(onFailure).toHaveBeenCalledTimes(2);
});

test('a moving picture goes on when the app comes back', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const play = jest.spyOn(useVideoPlayer(null), 'play');
  render(<Video source="https://a.test/clip.mp4" label="Clip" playing ambient />);
  play.mockClear();
  const tell = listen.mock.lastCall![1];
  tell('background');
  expect(play).not.toHaveBeenCalled();
  tell('active');
  expect(play).toHaveBeenCalledTimes(1);
});
