import { dropFile, keepFile, openFile } from './browserFiles';
import { downloadFile } from './downloads.web';

export const getFileSize = async (uri: string) => (await openFile(uri)).size;

export const readFileRange = async (uri: string, start: number, end: number): Promise<Uint8Array> =>
  new Uint8Array(await (await openFile(uri)).slice(start, end).arrayBuffer());

/** Nobody deletes a page's files behind its back. */
export const copyToCache = async (uri: string) => uri;

export const downloadToCache = (url: string, name: string) => downloadFile(url, name, () => {});

export const writeDocument = async (name: string, base64: string) =>
  keepFile([Uint8Array.from(atob(base64), byte => byte.charCodeAt(0))], name);

export const deleteFile = async (uri: string) => dropFile(uri);
