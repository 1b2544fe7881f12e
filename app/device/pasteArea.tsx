import { type PasteEventPayload, TextInputWrapper } from 'expo-paste-input';
import { reportError } from './crashReports';
import { copyToCache, deleteFile } from './files';
import { mimeTypeOf } from './mimeTypes';
import type { PasteAreaProps } from './types';

/** Makes the file our own: the library never deletes it, and an iPhone may do so at any time. */
async function keep(pasted: string) {
  const uri = await copyToCache(pasted);
  await deleteFile(pasted).catch(() => {});
  return { uri, name: uri.slice(uri.lastIndexOf('/') + 1), type: mimeTypeOf(uri) ?? 'image/jpeg' };
}

export function PasteArea({ onPasteImages, onFailure, children, style }: PasteAreaProps) {
  const paste = (payload: PasteEventPayload) => {
    if (payload.type !== 'images') return;
    Promise.all(payload.uris.map(keep)).then(onPasteImages, (error: unknown) => {
      reportError(error);
      onFailure();
    });
  };
  return (
    <TextInputWrapper onPaste={paste} style={style}>
      {children}
    </TextInputWrapper>
  );
}
