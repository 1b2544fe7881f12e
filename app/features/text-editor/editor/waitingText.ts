import type { Middleware } from '@reduxjs/toolkit';
import * as types from '@/core/actionTypes';

interface Waiting {
  flush(): void;
  discard(): void;
}

/** The editors that haven't yet reported the last keys to their callers. */
export const waitingEditors = new Set<Waiting>();

/** Call it before reading a text that may just have been typed: Next, Save, a question to the AI. */
export const flushEditors = () => waitingEditors.forEach(editor => editor.flush());

const beginsAnotherPost = new Set<string>([
  types.NEW_POST_CLEAR,
  types.NEW_POST_CLEAR_CONTENT,
  types.PREPARE_EDIT_POST,
  types.REUSE_POST,
]);

/** An upload reports each per cent. If that flushed the editors too, the store would hear of every key. */
const comesInSeries = new Set<string>([types.MEDIA_LIBRARY_MEDIA_PROGRESS, types.NEW_POST_MEDIA_PROGRESS]);

/** Keeps typing and the store's own changes to a post in the order in which they happened. */
export const waitingTextMiddleware: Middleware = () => next => action => {
  const { type } = action as { type: string };
  if (beginsAnotherPost.has(type)) waitingEditors.forEach(editor => editor.discard());
  else if (!comesInSeries.has(type)) flushEditors();
  return next(action);
};
