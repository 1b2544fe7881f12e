import { html } from 'image-editor-page';
import { useEffect, useRef } from 'react';
import type { WebViewHandle } from '../types';
import { WebView } from '../webView';
import type { AppMessage, EditorSettings, PageMessage } from './messages';

// A constant: a new source would load the page again, and lose the edit.
const source = { html, baseUrl: 'about:blank' };

interface Props {
  /** The accessible name. */
  title: string;
  /** A data URI. Like the settings, it is read once. */
  image: string;
  settings: EditorSettings;
  isLocked: boolean;
  onShown: () => void;
  /** The picture can't be read, or the system has ended the page. */
  onBroken: () => void;
  onProcessStart: () => void;
  /** The edited picture as a data URI; nothing when it could not be made. */
  onProcess: (dest: string | undefined) => void;
}

function parse(text: string): Partial<PageMessage> {
  try {
    return (JSON.parse(text) as PageMessage | null) ?? {};
  } catch {
    return {};
  }
}

const isImage = (dest: unknown): dest is string => typeof dest === 'string' && dest.startsWith('data:image/');

/** Crop, drawing, text and stickers: a page of our own (./page) that ships with the app and needs no network. */
export function ImageEditor({ title, image, settings, isLocked, onShown, onBroken, onProcessStart, onProcess }: Props) {
  const page = useRef<WebViewHandle>(null);

  useEffect(() => tell(page.current, { type: 'lock', isLocked }), [isLocked]);

  function receive(text: string) {
    const message = parse(text);
    if (message.type === 'ready') tell(page.current, { type: 'open', image, settings });
    if (message.type === 'shown') onShown();
    if (message.type === 'unreadable') onBroken();
    if (message.type === 'processing') onProcessStart();
    if (message.type === 'unsaved') onProcess(undefined);
    if (message.type === 'processed') onProcess(isImage(message.dest) ? message.dest : undefined);
  }

  return <WebView ref={page} title={title} source={source} onMessage={receive} onError={onBroken} />;
}

const tell = (page: WebViewHandle | null, message: AppMessage) => page?.postMessage(JSON.stringify(message));
