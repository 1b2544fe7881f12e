import { fireEvent, render, screen } from '@testing-library/react-native';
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
