/** The languages that a saved news search can ask for. Their names are shown untranslated. */
export const languages: readonly { name: string; id: string }[] = [
  { name: 'Arabic', id: 'ar' },
  { name: 'German', id: 'de' },
  { name: 'English', id: 'en' },
  { name: 'Spanish', id: 'es' },
  { name: 'French', id: 'fr' },
  { name: 'Hebrew', id: 'he' },
  { name: 'Italian', id: 'it' },
  { name: 'Dutch', id: 'nl' },
  { name: 'Norwegian', id: 'no' },
  { name: 'Portuguese', id: 'pt' },
  { name: 'Russian', id: 'ru' },
  { name: 'Swedish', id: 'se' }, // Not the usual code, but the one that saved searches hold.
  { name: 'Chinese', id: 'zh' },
];
