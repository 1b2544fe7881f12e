export const themeOptions = { dark: 'dark', light: 'light', device_settings: 'device_settings' } as const;

export type ThemeMode = keyof typeof themeOptions;
