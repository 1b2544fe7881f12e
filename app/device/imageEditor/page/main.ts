// The script of the editor's page. scripts/metro/imageEditorPage.js puts it into page.html when Metro starts.
import type { AppMessage, EditorSettings, PageMessage } from '../messages';
import { connect, dress, part } from './controls';
import { Editor } from './Editor';

const phone = (window as { ReactNativeWebView?: { postMessage(text: string): void } }).ReactNativeWebView;

function tell(message: PageMessage) {
  // Android's bridge throws at a second argument.
  if (phone) phone.postMessage(JSON.stringify(message));
  else parent.postMessage(JSON.stringify(message), '*');
}

/** Long enough for the app to show that it is busy: in a browser, saving holds up the app too. */
const PAINT_TIME = 60;

function save(editor: Editor) {
  if (document.body.inert) return;
  document.body.inert = true;
  tell({ type: 'processing' });
  setTimeout(() => {
    try {
      tell({ type: 'processed', dest: editor.toDataUri() });
    } catch {
      tell({ type: 'unsaved' });
    }
  }, PAINT_TIME);
}

async function open(dataUri: string, settings: EditorSettings) {
  const image = new Image();
  await new Promise((resolve, reject) => Object.assign(image, { onload: resolve, onerror: reject, src: dataUri }));
  dress(settings);
  const editor = new Editor(part('board'), image, settings);
  connect(editor, settings);
  part('done').addEventListener('click', () => save(editor));
}

function receive({ source, data }: MessageEvent<unknown>) {
  if ((source !== null && source !== parent) || typeof data !== 'string') return;
  const message = JSON.parse(data) as AppMessage;
  if (message.type === 'lock') document.body.inert = message.isLocked;
  if (message.type === 'open') {
    open(message.image, message.settings).then(
      () => tell({ type: 'shown' }),
      () => tell({ type: 'unreadable' }),
    );
  }
}

// While capturing: Android sends the app's messages to `document`, and they don't bubble.
addEventListener('message', receive, true);
tell({ type: 'ready' });
