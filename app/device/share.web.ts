import { openFile } from './browserFiles';
import { testBridge } from './testBridge';
import type { ShareOptions } from './types';

/** A page can't choose the target: everything goes through the browser's sheet, where there is one. */
export async function share(options: ShareOptions) {
  testBridge()?.outgoingShares.push(options);
  const { message, urls = [], backgroundImage, backgroundVideo } = options;
  const background = backgroundVideo ?? backgroundImage;
  const files = await Promise.all((background ? [background] : urls).map(openFile));
  try {
    await navigator.share({ text: message, files });
    return true;
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return false;
    throw error;
  }
}
