import { device } from './state';

export function hideSplash() {
  device.splashHidden = true;
}
