// What a module shares with its twins. A `.web` twin can't import these from its sibling: that name resolves to itself.
import type { ReactNode, Ref } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export type * from './messages.types';

export type PlatformName = 'ios' | 'android';

export type Unsubscribe = () => void;

export interface KeyValueStore {
  /** `null` when there is no entry. */
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

export interface LocalStore extends Pick<KeyValueStore, 'get' | 'set'> {
  clear(): Promise<void>;
}

/** A file on the device. In the browser `uri` is a "blob:" address. */
export interface LocalFile {
  uri: string;
  name: string;
  /** The MIME type. */
  type: string;
}

export interface CrashReportOptions {
  /** Without one nothing is loaded and nothing leaves the device. */
  dsn: string;
  environment: string;
  release: string;
  /** Gives a copy without secrets. It sees what the app attaches and what the client gathers by itself. */
  scrub: <Value>(value: Value) => Value;
}

export interface StatusBarLook {
  content: 'light-content' | 'dark-content';
  background: string;
}

export interface PickedFile extends LocalFile {
  /** In bytes. Not every source knows it: ask `getFileSize` then. */
  size?: number;
}

/** A camera or picker of the system that was open when the app ended. */
export interface OpenPicker {
  isCamera: boolean;
  openedAt: number;
}

/** A range of a file, ready to be the body of a transfer. */
export interface FileSlice {
  body: Blob | { uri: string };
  close(): void;
}

export interface Transfer {
  method: 'POST' | 'PATCH' | 'HEAD' | 'DELETE';
  url: string;
  headers: Record<string, string>;
  body?: FileSlice['body'];
  /** How many bytes of the body have gone out. */
  onSent?: (bytes: number) => void;
  signal?: AbortSignal;
}

export interface TransferAnswer {
  status: number;
  text: string;
  header(name: string): string | null;
}

/** `total` is 0 or less when the server doesn't tell it. */
export type DownloadProgress = (received: number, total: number) => void;

export interface GalleryEntry {
  node: {
    image: { uri: string; filename: string; fileSize: number | null };
    /** Seconds since 1970. */
    timestamp: number;
    type: 'image' | 'video';
  };
}

export interface GalleryPictureProps {
  entry: GalleryEntry;
  style?: StyleProp<Pick<ViewStyle, 'flex' | 'width' | 'height'>>;
}

export interface GalleryPage {
  entries: GalleryEntry[];
  /** Hand it in as `after` for the next page. */
  endCursor: number;
  hasNextPage: boolean;
}

export interface WheelProps {
  values: readonly number[];
  /** One that is not among `values` shows the first, and stays until the wheel is moved. */
  value: number;
  /** Gets each value that comes under the highlight, also while the wheel still turns. */
  onChange: (value: number) => void;
  /** The accessible name. */
  label: string;
  textStyle: TextStyle;
  /** The background of the chosen row. */
  highlightColor: string;
}

export interface WebViewHandle {
  postMessage(text: string): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** `baseUrl` is the origin that the page believes it has. In the browser it always has the app's own. */
  source: { uri: string } | { html: string; baseUrl: string };
  /** The accessible name. */
  title: string;
  cacheEnabled?: boolean;
  onLoad?: () => void;
  /** Not in the browser, which doesn't tell whether a frame has failed. */
  onError?: () => void;
  /** The system has ended the page for lack of memory, and left it blank. Without this, `onError` hears of it. */
  onEnded?: () => void;
  /**
   * What the page sends: on a phone with `window.ReactNativeWebView.postMessage(text)`, which on Android throws at a
   * second argument; in the browser with `parent.postMessage(text, '*')`.
   */
  onMessage?: (text: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** In UTF-16 units. */
export interface TextRange {
  start: number;
  end: number;
}

export type Ink = 'ai' | 'mention' | 'shortcode' | 'link' | 'excess' | 'hashtag';

export interface ColoredRun extends TextRange {
  ink: Ink;
}

export interface WrittenText {
  text: string;
  selection: TextRange;
}

export interface FieldLook {
  font: TextStyle & { fontSize: number; lineHeight: number };
  maxFontScale: number;
  paddingVertical: number;
  placeholderColor: string;
  /** Phones draw links in the ink of hashtags. */
  inks: Record<Ink, { color: string; backgroundColor?: string }>;
}

export interface ColoredFieldHandle {
  focus(): void;
  blur(): void;
}

/** A multi-line field that owns its text and colours stretches of it. */
export interface ColoredFieldProps<Painting> {
  /** The text at first. After that, each new object replaces what the field holds. Typing doesn't change `written`. */
  written: WrittenText;
  /** A worklet, always the same one. On a phone, it gets a new text before `onChange` does. */
  paint: (text: string, painting: Painting) => ColoredRun[];
  /** Plain data. */
  painting: Painting;
  /** Only a browser tells that a change was an undo or a redo. */
  onChange: (text: string, caret: number | undefined, isUndo: boolean) => void;
  onSelect: (selection: TextRange) => void;
  onFocus: () => void;
  onBlur: () => void;
  label: string;
  placeholder: string;
  look: FieldLook;
  minHeight: number;
  /** It grows with its text up to here, and scrolls beyond. */
  maxHeight: number;
  editable?: boolean;
  autoCorrect?: boolean;
  ref?: Ref<ColoredFieldHandle>;
}

export interface PasteAreaProps {
  /** Pictures pasted into the text field inside, or sent by the keyboard. Text is left to the field. */
  onPasteImages: (files: LocalFile[]) => void;
  /** A phone could not keep them: its storage is full, say. */
  onFailure: () => void;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A file on the web, as the service's downloader names it. */
export interface DownloadItem {
  path: string;
  type: 'photo' | 'video' | 'gif';
  name?: string | null;
}

export interface SavedMedia extends GalleryEntry {
  originalMedia: DownloadItem;
}

export interface VideoProps {
  /** An address, or a video of the app. */
  source: string | number;
  /** The accessible name. */
  label: string;
  playing: boolean;
  /** Muted, in a loop and without controls, as a moving picture. */
  ambient?: boolean;
  /** On a phone, presents the system's full-screen player when it turns true. */
  fullScreen?: boolean;
  onFullScreenExit?: () => void;
  /** It can't be loaded, or not to its end. */
  onFailure?: () => void;
  style?: StyleProp<ViewStyle>;
}

export interface ZoomProps {
  onPinchStart?: () => void;
  onPinchEnd?: () => void;
  children: ReactNode;
}
