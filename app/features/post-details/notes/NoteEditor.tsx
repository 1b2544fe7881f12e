import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { EditorHandle } from '@/features/text-editor';
import { sharedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { IconButton } from '@/kit';
import { useScrollToEnd } from '../conversation/ConversationScreen';
import { BusyMark, EditorBar, SendButton, useSending } from '../conversation/EditorBar';
import { useUnsent } from '../conversation/useUnsent';
import { NoteField } from './NoteField';
import type { Notes } from './useNotes';

/** Writes a new note, or edits an old one. Meanwhile the text of the new one is kept. */
export function NoteEditor({ notes, isHidden }: { notes: Notes; isHidden?: boolean }) {
  const { translate } = useTranslation();
  const scrollToEnd = useScrollToEnd();
  const field = useRef<EditorHandle>(null);
  const note = notes.noteToBeEdited;
  const [ownText, setOwnText] = useUnsent(['note', notes.postId], '');
  const [edit, setEdit] = useState({ id: note?.id, text: note?.text ?? '' });
  if (edit.id !== note?.id) setEdit({ id: note?.id, text: note?.text ?? '' });

  useEffect(() => {
    if (edit.id !== undefined) field.current?.focus();
  }, [edit.id]);

  const { send, isSending, isSent } = useSending(async () => {
    if (note) return notes.onEditCompleted(note, edit.text);
    const isTaken = await notes.onAddNote(ownText);
    // What was typed while the note was on its way stays.
    if (isTaken) setOwnText(now => now.replace(ownText, ''));
    return isTaken;
  });

  const controls = note ? (
    <View style={sharedStyles.row}>
      <IconButton icon="x" label={translate(AppStrings.PLACEHOLDERS_CANCEL)} onPress={notes.onEditCanceled} />
      <IconButton icon="check" color="link" label={translate(AppStrings.PLACEHOLDERS_SAVE)} onPress={send} />
    </View>
  ) : (
    <SendButton disabled={ownText === ''} onPress={send} />
  );

  return (
    <EditorBar isHidden={isHidden} isSent={isSent}>
      <NoteField
        ref={field}
        postId={notes.postId}
        value={note ? edit.text : ownText}
        onTextChange={text => (note ? setEdit({ id: note.id, text }) : setOwnText(text))}
        // The note that is edited stays in sight.
        onFocus={note ? undefined : scrollToEnd}
        right={isSending ? <BusyMark /> : controls}
      />
    </EditorBar>
  );
}
