import type { TestBridge } from '../testBridge.types';
import { createTestBridge } from '../createTestBridge';

const newDevice = () => ({
  ...createTestBridge(),
  secureStore: new Map<string, string>(),
  localStore: new Map<string, string>(),
  languages: ['en'],
  timeZone: 'UTC',
  splashHidden: false,
  /** The addresses that were opened, oldest first. */
  opened: [] as { by: 'system' | 'inAppBrowser' | 'authPage'; url: string; returnAddress?: string }[],
  browserOpen: false,
  galleryAllowed: true,
  gallery: [] as { album: string | undefined; file: File }[],
});

/** The device of the logic tests: set what it holds, look at what it was given. It is as new before each test. */
export const device: TestBridge & ReturnType<typeof newDevice> = newDevice();

export function resetDevice() {
  globalThis.deviceBridge = Object.assign(device, newDevice(), { pushToken: undefined });
}
