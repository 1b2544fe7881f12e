import { useEffect, type ReactNode } from 'react';
import { useAppSelector } from '@/core/hooks';
import { declareLanguage } from '@/device/locale';
import { localeOfKey } from '@/foundation/tables/interfaceLanguages';
import { ThemeProvider } from '@/foundation/theme';
import { TimeProvider } from '@/foundation/time';
import { changeLanguage, useTranslation } from '@/i18n';

/** Makes the scheme, the language and every date follow the user. A sign-out leaves the language as it is. */
export function UserSettings({ children }: { children: ReactNode }) {
  const themeMode = useAppSelector(state => state.users.themeMode);
  const settings = useAppSelector(state => state.users.userProfile?.settings);
  const { language } = useTranslation();

  // At every new profile, not only at a new language: that takes back a choice which the service did not save.
  useEffect(() => {
    const locale = localeOfKey(settings?.language);
    if (locale) void changeLanguage(locale);
  }, [settings]);

  useEffect(() => declareLanguage(language), [language]);

  return (
    <ThemeProvider themeMode={themeMode}>
      <TimeProvider
        language={language}
        timeZone={settings?.timezone}
        weekStartsOnMonday={settings?.week_starts_on_monday}
        isMilitary={settings?.is_military}
      >
        {children}
      </TimeProvider>
    </ThemeProvider>
  );
}
