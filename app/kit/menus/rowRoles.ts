import type { Role } from 'react-native';
import { isBrowser } from '@/device/platform';

/** A browser's menu may hold no plain radio or check box, and phones know no other. */
export const rowRoles = {
  one: (isBrowser ? 'menuitemradio' : 'radio') as Role,
  many: (isBrowser ? 'menuitemcheckbox' : 'checkbox') as Role,
};
