import { dropFile, keepFile, openFile } from './browserFiles';
import { downloadFile } from './downloads.web';
import type { FileSlice } from './types';

export const getFileSize = async (uri: string) => (await openFile(uri)).size;

/** Reads nothing: the browser takes the bytes from the disk while it sends them. */
export const sliceFile = async (uri: string, start: number, end: number): Promise<FileSlice> => ({
  body: (await openFile(uri)).slice(start, end),
  close() {},
});

/** Nobody deletes a page's files behind its back. */
export const copyToCache = async (uri: string, _name?: string) => uri;

export const downloadToCache = (url: string, name: string) => downloadFile(url, name, () => {});

export const writeDocument = async (name: string, base64: string) =>
  keepFile([Uint8Array.from(atob(base64), byte => byte.charCodeAt(0))], name);

export const deleteFile = async (uri: string) => dropFile(uri);
