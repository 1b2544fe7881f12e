import { createContext, use, useLayoutEffect, type ReactNode } from 'react';
import { useColorScheme } from 'react-native';
import { themeColors, type Palette, type Scheme } from './palettes';
import { dressPlatform } from './platformLook';

const SchemeContext = createContext<Scheme>('light');

interface Props {
  /** The user's choice of appearance; without one, the device decides. */
  themeMode?: Scheme | 'device_settings';
  children: ReactNode;
}

export function ThemeProvider({ themeMode = 'device_settings', children }: Props) {
  const deviceScheme = useColorScheme() === 'dark' ? 'dark' : 'light';
  const followsDevice = themeMode === 'device_settings';
  const scheme = followsDevice ? deviceScheme : themeMode;

  useLayoutEffect(() => dressPlatform(scheme, followsDevice), [scheme, followsDevice]);

  return <SchemeContext value={scheme}>{children}</SchemeContext>;
}

export const usePreferredScheme = (): Scheme => use(SchemeContext);

export const useTheme = (): Palette => themeColors[usePreferredScheme()];
