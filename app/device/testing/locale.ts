import { device } from './state';

export const getDeviceLanguages = () => device.languages;
export const getDeviceTimeZone = () => device.timeZone;

export function declareLanguage(_code: string) {}
