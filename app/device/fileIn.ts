import { File } from 'expo-file-system';

const escaped = (name: string) =>
  encodeURIComponent(name).replace(/[!'*~]/g, sign => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`);

/**
 * In place of `new File(folder, name)`, which escapes too little for Android: at "[" or "|" the file system throws,
 * and after "'", "," or "&" the gallery finds no extension.
 */
export const fileIn = (folder: { uri: string }, name: string) =>
  new File(folder.uri.replace(/\/?$/, '/') + escaped(name));
