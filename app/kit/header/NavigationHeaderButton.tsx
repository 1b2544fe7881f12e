import type { ReactNode } from 'react';
import { Icon, type IconName } from '@/foundation/icons';
import type { PaletteKey } from '@/foundation/theme';

interface Props {
  icon?: IconName;
  /** Shown in place of the icon. */
  component?: ReactNode;
  tintColor?: PaletteKey;
  filled?: boolean;
  /** In design points. */
  height?: number;
}

/** The icon inside a `NavigationHeaderButtonsView`. */
export function NavigationHeaderButton({ icon, component, tintColor = 'text', filled, height }: Props) {
  return component ?? (icon && <Icon name={icon} size={height || 24} color={tintColor} filled={filled} />);
}
