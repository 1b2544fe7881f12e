import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import type { TextRange } from '@/device/types';
import { Editor, KeyboardAccessory, type EditorHandle } from '@/features/text-editor';
import type { Account, FollowUpComment } from '@/foundation/records';
import { charLimit } from '@/foundation/tables/limits';
import { supportFollowUpCommentsMedia } from '@/foundation/tables/networks';
import { normalize, spacing } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { Button, Divider, FieldScrollView } from '@/kit';
import { CommentDelay } from './CommentDelay';
import { CommentMedium } from './CommentMedium';
import { commentOf, draftOf, type CommentDraft } from './commentRules';
import { CommentTools } from './CommentTools';

interface Props {
  selectedAccount: Account;
  commentToEdit: FollowUpComment | undefined;
  onSave: (comment: FollowUpComment) => void;
}

/** The content of the sheet in which one comment is written. Nothing leaves it before Save. */
export function FollowUpCommentActionSheet({ selectedAccount, commentToEdit, onSave }: Props) {
  const { provider } = selectedAccount;
  const isGenerating = useAppSelector(state => state.ai.generateTextLoading);
  const [draft, setDraft] = useState(() => draftOf(commentToEdit));
  const [selection, setSelection] = useState<TextRange | null>(null);
  const [isTooLong, setIsTooLong] = useState(false);
  const editor = useRef<EditorHandle>(null);

  const change = (changes: Partial<CommentDraft>) => setDraft(current => ({ ...current, ...changes }));
  const readText = () => editor.current?.flush() ?? draft.text;

  const onSavePress = () => {
    const comment = commentOf({ ...draft, text: readText() });
    if (comment) onSave(comment);
  };

  return (
    <>
      <FieldScrollView bounces={false} contentContainerStyle={styles.content}>
        <CommentDelay draft={draft} change={change} />
        <Editor
          ref={editor}
          provider={provider}
          value={draft.text}
          characterLimit={charLimit()[provider]}
          loading={isGenerating}
          onTextChange={text => change({ text })}
          onSelectedTextChange={setSelection}
          setCrossedLimit={setIsTooLong}
        />
        {supportFollowUpCommentsMedia.includes(provider) && (
          <CommentMedium provider={provider} medium={draft.medium} onChange={medium => change({ medium })} />
        )}
      </FieldScrollView>
      <Divider />
      <View style={styles.bar}>
        <CommentTools
          account={selectedAccount}
          readText={readText}
          append={more => change({ text: readText() + more })}
          language={draft.language}
          onLanguageChange={language => change({ language })}
        />
        <Button
          title={AppStrings.PLACEHOLDERS_SAVE}
          isDisabled={isTooLong || !commentOf(draft)}
          onPress={onSavePress}
          buttonStyle={styles.save}
        />
      </View>
      <KeyboardAccessory
        text={draft.text}
        selectedText={selection}
        selectedProviders={[provider]}
        onConvertText={text => change({ text })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing.xl, paddingBottom: spacing.lg, gap: spacing.sm },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: spacing.sm,
    paddingRight: spacing.xl,
    paddingVertical: spacing.sm,
  },
  save: { marginLeft: 'auto', minWidth: normalize(96) },
});
