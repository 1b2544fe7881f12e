export const getDeviceLanguages = () => navigator.languages.map(tag => tag.replace(/-.*/, '').toLowerCase());

export const getDeviceTimeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;
