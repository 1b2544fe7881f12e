import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { addNote, deleteNote, editNote, getPostNotes } from '@/core/actions/notes';
import { useAppSelector } from '@/core/hooks';
import { failed, firstError, wentThrough } from '@/core/request';
import { useFormWorkspace } from '@/core/whichWorkspace';
import type { Id, Note } from '@/foundation/records';
import { AppStrings } from '@/i18n';
import { useEntries } from '../conversation/useEntries';

export type Notes = ReturnType<typeof useNotes>;

/** The notes on a post or a draft idea, for `NoteList` and `NoteEditor`. It loads them, and shows every failure. */
export function useNotes(postId: Id) {
  const { workspaceId, send } = useFormWorkspace();
  const profile = useAppSelector(state => state.users.userProfile);
  const userId = profile?.id;
  const [editedId, setEditedId] = useState<Id>();
  const list = useEntries<Note>(postId, async (_postId, isRenewed) => {
    const result = await send(getPostNotes(postId));
    // The user hasn't asked for a renewal: its failure isn't shown, and the loaded notes stay.
    if (isRenewed && failed(result)) return {};
    if (!wentThrough(result)) return { failure: failed(result) ? firstError(result) : undefined };
    const notes = result.payload.data[postId];
    return { entries: Array.isArray(notes) ? notes : undefined };
  });

  // Renews the notes at each return to the app, which brings a new profile. Also at each return to this screen, since a
  // tapped push message may have opened the same post above it. The reader keeps their place.
  const isFocused = useIsFocused();
  const catchUp = useEffectEvent(() => list.loaded && list.renew());
  useEffect(() => void catchUp(), [profile]);
  useEffect(() => {
    if (isFocused) void catchUp();
  }, [isFocused]);

  return {
    ...list,
    postId,
    workspaceId,
    noteToBeEdited: list.entries.find(({ id }) => id === editedId),
    onEditPress: (note: Note) => setEditedId(note.id),
    onEditCanceled: () => setEditedId(undefined),

    /** Tells whether it was taken. */
    async onAddNote(text: string) {
      const result = await send(addNote(postId, text, userId, list.loaded));
      if (!wentThrough(result)) return false;
      list.put(result.payload.data);
      return true;
    },

    /** The same for an edit. */
    async onEditCompleted(note: Note, text: string) {
      const result = await send(editNote(postId, note.id, text));
      if (!wentThrough(result)) return false;
      setEditedId(id => (id === note.id ? undefined : id));
      list.put(result.payload.data);
      return true;
    },

    async onDelete(note: Note) {
      const result = await send(deleteNote(postId, note.id));
      if (wentThrough(result, AppStrings.POST_DETAILS_DELETE_NOTE_ERROR)) list.remove(result.payload.data.id);
      // It may have gone through all the same.
      else void list.renew();
    },
  };
}
