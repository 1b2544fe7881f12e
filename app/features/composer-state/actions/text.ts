import {
  NEW_POST_ADD_TEXT,
  NEW_POST_TEXT_CHANGE,
  NEW_POST_UPDATE_TITLE,
  UPDATE_SELECTED_TEXT,
} from '@/core/actionTypes';
import { localAction } from '@/core/store/localAction';
import type { Provider } from '@/foundation/records';
import type { NewPostState } from '../newPost/state';

/**
 * Replaces the whole text of a version, markup included. Text that arrives late names the version that it was written
 * for as `provider`, and is dropped if that version is gone. Other text goes to the edited version.
 */
export const newPostSetText = (text: string, provider?: Provider) =>
  localAction(NEW_POST_TEXT_CHANGE, { text, provider });

/** Appends to the text as it stands now. `provider` as for `newPostSetText`. */
export const newPostAddText = (text: string, provider?: Provider) => localAction(NEW_POST_ADD_TEXT, { text, provider });

export const updateSelectedText = (selectedText: NewPostState['selectedText']) =>
  localAction(UPDATE_SELECTED_TEXT, { selectedText });

export const newPostUpdateTitle = (title: string) => localAction(NEW_POST_UPDATE_TITLE, { title });
