import type { Middleware } from '@reduxjs/toolkit';
import * as types from '@/core/actionTypes';

interface Waiting {
  flush(): void;
  discard(): void;
}

/** The editors whose last keys their callers have not heard of yet. */
export const waitingEditors = new Set<Waiting>();

/** Call it before reading a text that may just have been typed: Next, Save, a question to the AI. */
export const flushEditors = () => waitingEditors.forEach(editor => editor.flush());

const beginsAnotherPost = new Set<string>([
  types.NEW_POST_CLEAR,
  types.NEW_POST_CLEAR_CONTENT,
  types.PREPARE_EDIT_POST,
  types.REUSE_POST,
]);

/** These write to a version's text, copy it, or take its editor off the screen. */
const needsTheLastKeys = new Set<string>([
  types.CLEAR_SELECTED_ACCOUNTS,
  types.LOG_OUT,
  types.NEW_POST_ADD_TEXT,
  types.NEW_POST_CORRECT_DETAILS,
  types.NEW_POST_CUSTOMIZING,
  types.NEW_POST_CUSTOMIZING_PROVIDER,
  types.NEW_POST_LINK_REMOVE,
  types.NEW_POST_SELECT_ACCOUNT,
  types.NEW_POST_SELECT_ACCOUNTS,
  types.NEW_POST_TEXT_CHANGE,
  types.NEW_POST_UNSELECT_ACCOUNTS,
  types.NEW_POST_UPDATE_DETAILS_TYPE,
  types.NEW_POST_UPDATE_TITLE,
  types.NEW_POST_USE_MEDIA,
  types.NEW_POST_MEDIA_START,
  types.NEW_POST_MEDIA_UPLOAD,
  types.successOf(types.NEW_POST_ADD_LINK),
  // Takes the accounts of the old workspace off the post.
  types.successOf(types.UPDATE_WORKSPACE_ID),
]);

/** Keeps typing and the store's own changes to a post in the order in which they happened. */
export const waitingTextMiddleware: Middleware = () => next => action => {
  const { type } = action as { type: string };
  if (beginsAnotherPost.has(type)) waitingEditors.forEach(editor => editor.discard());
  if (needsTheLastKeys.has(type)) flushEditors();
  return next(action);
};
