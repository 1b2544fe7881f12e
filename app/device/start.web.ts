import { registerFonts } from './fontFaces';
import { settings } from './settings';
import { createTestBridge } from './testBridge';

export function startDevice() {
  registerFonts();
  if (settings.ENVIRONMENT !== 'prod') globalThis.deviceBridge = createTestBridge();
}
