import { useState } from 'react';
import { addNote, deleteNote, editNote, getPostNotes } from '@/core/actions/notes';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { failed, firstError, wentThrough } from '@/core/request';
import type { Id, Note } from '@/foundation/records';
import { AppStrings } from '@/i18n';
import { useEntries } from '../conversation/useEntries';

export type Notes = ReturnType<typeof useNotes>;

/** The notes on a post or a draft idea, for `NoteList` and `NoteEditor`. It loads them, and shows every failure. */
export function useNotes(postId: Id) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(state => state.users.userProfile?.id);
  const [editedId, setEditedId] = useState<Id>();
  const list = useEntries<Note>(postId, async () => {
    const result = await dispatch(getPostNotes(postId));
    if (!wentThrough(result)) return { failure: failed(result) ? firstError(result) : undefined };
    const notes = result.payload.data[postId];
    return { entries: Array.isArray(notes) ? notes : undefined };
  });

  return {
    ...list,
    postId,
    noteToBeEdited: list.entries.find(({ id }) => id === editedId),
    onEditPress: (note: Note) => setEditedId(note.id),
    onEditCanceled: () => setEditedId(undefined),

    /** Tells whether it was taken. */
    async onAddNote(text: string) {
      const result = await dispatch(addNote(postId, text, userId, list.loaded));
      if (!wentThrough(result)) return false;
      list.put(result.payload.data);
      return true;
    },

    async onEditCompleted(note: Note, text: string) {
      const result = await dispatch(editNote(postId, note.id, text));
      if (!wentThrough(result)) return;
      setEditedId(id => (id === note.id ? undefined : id));
      list.put(result.payload.data);
    },

    async onDelete(note: Note) {
      const result = await dispatch(deleteNote(postId, note.id));
      if (wentThrough(result, AppStrings.POST_DETAILS_DELETE_NOTE_ERROR)) list.remove(result.payload.data.id);
    },
  };
}
