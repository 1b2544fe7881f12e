// In the logic tests each module of this folder takes the place of the device module of the same name.
export { playConnection } from './network';
export { playPlatform } from './platform';
export { device } from './state';
