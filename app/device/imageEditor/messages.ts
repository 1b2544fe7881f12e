// What the app and the editor's page tell each other, as JSON texts. Both sides import these types.

export interface CropPreset {
  label: string;
  /** Width by height. Without one the frame is free. */
  ratio?: number;
}

export type EditorText =
  'crop' | 'draw' | 'text' | 'stickers' | 'undo' | 'remove' | 'done' | 'textField' | 'presets' | 'inks' | 'picture';

export interface EditorSettings {
  cropPresets: readonly CropPreset[];
  stickers: readonly string[];
  /** Of a new text, as a share of the crop's shorter side. */
  fontSize: `${number}%`;
  /** For drawing and writing. The first is chosen at the start. */
  inks: readonly { name: string; color: string }[];
  colors: Record<'background' | 'foreground' | 'primary' | 'onPrimary', string>;
  /** Translated. */
  texts: Record<EditorText, string>;
}

export type AppMessage =
  { type: 'open'; image: string; settings: EditorSettings } | { type: 'lock'; isLocked: boolean };

export type PageMessage =
  { type: 'ready' | 'shown' | 'unreadable' | 'processing' | 'unsaved' } | { type: 'processed'; dest: string };
