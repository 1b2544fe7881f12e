import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppSelector } from '@/core/hooks';
import { confirmDeletion } from '@/foundation/dialogs';
import type { Note as NoteRecord } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { AppStrings, useTranslation } from '@/i18n';
import { ActionItem, ActionSheet, useOverlay } from '@/kit';
import { useScrollToEnd } from '../conversation/ConversationScreen';
import { EntryList } from '../conversation/EntryList';
import { Note } from './Note';
import type { Notes } from './useNotes';

export function NoteList({ notes }: { notes: Notes }) {
  const workspace = useAppSelector(state =>
    state.workspaces.workspaces?.find(({ id }) => sameId(id, notes.workspaceId)),
  );
  const userId = useAppSelector(state => state.users.userProfile?.id);
  const sheet = useOverlay<NoteRecord>();
  const allUsers = workspace ? [...(workspace.members ?? []), workspace.owner] : [];
  const canEditNote = (note: NoteRecord) => !note.automatic_text && sameId(note.user_id, userId);
  // A banner has told of the failure already. Notes that were loaded earlier stay readable.
  const failure = notes.entries.length === 0 ? notes.failure : undefined;
  useFollowing(notes);

  return (
    <>
      <EntryList
        list={{ ...notes, failure }}
        loadingText={AppStrings.POST_DETAILS_GETTING_NOTES}
        emptyText={AppStrings.POST_DETAILS_NO_NOTES}
      >
        {notes.entries.map(note => (
          <Note
            key={note.id}
            note={note}
            author={allUsers.find(user => sameId(user?.id, note.user_id))}
            isBeingEdited={note === notes.noteToBeEdited}
            onMenuPress={canEditNote(note) ? () => sheet.open(note) : undefined}
          />
        ))}
      </EntryList>
      <EditNoteActionSheet sheet={sheet} notes={notes} />
    </>
  );
}

/** Scrolls to the newest note at each change, but not after a silent reload or the first load. */
function useFollowing({ entries, isLoading, isRenewed }: Notes) {
  const scrollToEnd = useEffectEvent(useScrollToEnd());
  const shown = useRef<readonly NoteRecord[]>(undefined);

  useEffect(() => {
    if (isLoading) return;
    if (shown.current && shown.current !== entries && entries.length > 0 && !isRenewed) scrollToEnd();
    shown.current = entries;
  }, [entries, isLoading, isRenewed]);
}

function EditNoteActionSheet({ sheet, notes }: { sheet: ReturnType<typeof useOverlay<NoteRecord>>; notes: Notes }) {
  const { translate } = useTranslation();
  const note = sheet.value;
  if (!note) return null;

  // Waits until the sheet has closed: it hands the focus back as it goes, which would take it from the editor.
  const edit = () => sheet.close().then(() => notes.onEditPress(note));

  const remove = async () => {
    if (!(await confirmDeletion(AppStrings.POST_DETAILS_DELETE_NOTE, AppStrings.POST_DETAILS_DELETE_NOTE_CONFIRMATION)))
      return;
    sheet.hide();
    await notes.onDelete(note);
  };

  return (
    <ActionSheet {...sheet.props} label={translate(AppStrings.APP_MORE_ACTIONS)}>
      <ActionItem icon="pencil" title={AppStrings.POST_DETAILS_EDIT} onPress={edit} />
      <ActionItem destructive icon="trash" title={AppStrings.POST_DETAILS_DELETE} onPress={remove} />
    </ActionSheet>
  );
}
