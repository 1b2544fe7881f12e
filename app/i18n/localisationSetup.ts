import { getDeviceLanguages } from '@/device/locale';

import { changeLanguage } from './currentLanguage';
import { isLanguage } from './languages';

/**
 * Starts in the device's first language if the interface has it, else in English; its further languages don't count.
 * Await it before the first screen is drawn, or English shows for a moment. It never rejects.
 */
export async function localisationSetup(): Promise<void> {
  const [preferred] = getDeviceLanguages();
  await changeLanguage(isLanguage(preferred) ? preferred : 'en');
}
