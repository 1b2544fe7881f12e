import Constants from 'expo-constants';
import type { Settings } from '../../app.config';
import { isBrowser } from './platform';

/** The build settings as given; `@/foundation/config` fills in what follows from them. */
export const settings = Constants.expoConfig?.extra as Settings;

/** The local service serves the browser's page itself; a phone finds it through `adb reverse` or in a simulator. */
export const serviceOrigin = settings.BASE_URL || (isBrowser ? location.origin : 'http://localhost:3000');
