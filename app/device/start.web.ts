import { createTestBridge } from './createTestBridge';
import { registerFonts } from './fontFaces';
import { settings } from './settings';

export function startDevice() {
  registerFonts();
  if (settings.ENVIRONMENT !== 'prod') globalThis.deviceBridge = createTestBridge();
}
