import type { Role } from 'react-native';
import { isBrowser } from '@/device/platform';

/** In a browser's menu, plain radios and check boxes are not allowed. Phones know only those. */
export const rowRoles = {
  one: (isBrowser ? 'menuitemradio' : 'radio') as Role,
  many: (isBrowser ? 'menuitemcheckbox' : 'checkbox') as Role,
};
