import { getDeviceLanguages } from '@/device/locale';

import { changeLanguage } from './currentLanguage';
import { isLanguage, type Language } from './languages';

/**
 * Starts in the saved profile's language, else in the device's first one if the interface has it, else in English.
 * Await it before the first screen is drawn, or English shows for a moment. It never rejects.
 */
export async function localisationSetup(profileLanguage?: Language): Promise<void> {
  const [preferred] = getDeviceLanguages();
  await changeLanguage(profileLanguage ?? (isLanguage(preferred) ? preferred : 'en'));
}
