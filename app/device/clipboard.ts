import { setStringAsync } from 'expo-clipboard';

/** False when the text has not reached the clipboard, as in a browser that forbids it. */
export const copyToClipboard = (text: string) => setStringAsync(text).catch(() => false);
