import { AppStrings, type TextKey } from '@/i18n';

export const themeOptions = { dark: 'dark', light: 'light', device_settings: 'device_settings' } as const;

export type ThemeMode = keyof typeof themeOptions;

export const appearanceModes: readonly { mode: ThemeMode; label: TextKey }[] = [
  { mode: themeOptions.light, label: AppStrings.SETTINGS_LIGHT },
  { mode: themeOptions.dark, label: AppStrings.SETTINGS_DARK },
  { mode: themeOptions.device_settings, label: AppStrings.SETTINGS_DEVICE_SETTINGS },
];
