import type { IconName } from '../icons';
import type { PaletteKey } from '../theme';

export interface InfoType {
  icon: IconName;
  backgroundColor: PaletteKey;
  /** Of the text and the icon. A text role: the ramps' own steps cannot be read on these backgrounds. */
  textColor: PaletteKey;
}

/** The looks of a box or card that informs the user. */
export const infoType = {
  success: { icon: 'circleCheck', backgroundColor: 'darkModeGreen', textColor: 'successText' },
  error: { icon: 'circleAlert', backgroundColor: 'darkModeRed', textColor: 'errorText' },
  warning: { icon: 'triangleAlert', backgroundColor: 'darkModeYellow', textColor: 'warningText' },
  info: { icon: 'info', backgroundColor: 'darkModeBlue', textColor: 'link' },
} as const satisfies Record<string, InfoType>;
