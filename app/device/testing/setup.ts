import { playConnection, playPlatform } from '.';
import { resetDevice } from './state';

resetDevice();

beforeEach(() => {
  resetDevice();
  playPlatform('android');
  playConnection(true);
});
