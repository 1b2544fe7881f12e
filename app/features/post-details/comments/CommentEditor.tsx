import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import { AISheets, HashtagsScreen, MentionInput, MentionSuggestions, useAISheets } from '@/features/text-editor';
import type { Account as AccountRecord, Id } from '@/foundation/records';
import { accountFromId } from '@/foundation/rules/accounts';
import { sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Account, IconButton, Strip, useOverlay } from '@/kit';
import { useScrollToEnd } from '../conversation/ConversationScreen';
import { BusyMark, EditorBar, SendButton } from '../conversation/EditorBar';
import { useUnsent } from '../conversation/useUnsent';
import { Attachment } from './Attachment';
import { useCommentDraft } from './useCommentDraft';
import type { Thread } from './useThread';

interface Props {
  thread: Thread;
  isHidden?: boolean;
}

/** Writes a comment or a reply. It is not there for a user who may not post, or without an account to write as. */
export function CommentEditor(props: Props) {
  const mayPost = useAppSelector(state => state.users.userProfile?.post_actions);
  const { post, accountsCanComment } = props.thread;
  const [first] = accountsCanComment;
  // What was written under one post must not go out under the next.
  return mayPost && post && first ? <Editor key={post.id} {...props} postId={post.id} firstAccount={first} /> : null;
}

function Editor({ thread, isHidden, postId, firstAccount }: Props & { postId: Id; firstAccount: AccountRecord }) {
  const { translate } = useTranslation();
  const scrollToEnd = useScrollToEnd();
  const isWriting = useAppSelector(state => state.ai.generateTextLoading);
  const ai = useAISheets({ readText: () => thread.post?.text ?? '', isComment: true });
  const hashtags = useOverlay();
  const subject = thread.parent ? [postId, thread.parent.id] : [postId];
  const [chosenId, setChosenId] = useUnsent<number | undefined>(['account', ...subject], undefined);
  const account = accountFromId(thread.accountsCanComment, chosenId) ?? firstAccount;
  const { provider } = account;

  const draft = useCommentDraft(subject, async content => {
    const isSent = await thread.onAddComment(account, content);
    if (isSent) scrollToEnd();
    return isSent;
  });

  const kind = thread.parent ? AppStrings.POST_DETAILS_REPLY_AS : AppStrings.POST_DETAILS_COMMENT_AS;
  const name = translate(kind, { name: account.name });

  return (
    <EditorBar isHidden={isHidden} isSent={draft.isSent}>
      <Strip keyboardShouldPersistTaps="handled" contentContainerStyle={styles.accounts}>
        {thread.accountsCanComment.map(offered => (
          <Account
            key={offered.id}
            account={offered}
            size={30}
            selectable
            selected={offered === account}
            onPress={() => setChosenId(offered.id)}
          />
        ))}
      </Strip>
      <MentionInput
        value={draft.text}
        onTextChange={draft.setText}
        onFocus={scrollToEnd}
        placeholder={translate(AppStrings.POST_DETAILS_LEAVE_A_NOTE_OR_COMMENT, { name, or: '' }).trim()}
        renderSuggestions={(keyword, choose) => (
          <MentionSuggestions keyword={keyword} provider={provider} onSuggestionPress={choose} />
        )}
        style={styles.field}
      />
      <View style={styles.toolbar}>
        {provider !== 'facebook' && (
          <Attachment
            media={draft.media}
            provider={provider}
            owner={draft.owner}
            disabled={draft.isSending}
            onChange={draft.setMedia}
            onRemove={draft.removeMedia}
          />
        )}
        {isWriting ? (
          <BusyMark />
        ) : (
          <IconButton
            icon="sparkles"
            color="textMuted"
            label={translate(AppStrings.NEW_POST_AI_ASSIST)}
            onPress={ai.open}
          />
        )}
        <IconButton
          icon="hash"
          color="textMuted"
          label={translate(AppStrings.NEW_POST_HASHTAGS)}
          onPress={() => hashtags.open()}
        />
        <View style={sharedStyles.fill} />
        {draft.isSending || isWriting ? <BusyMark /> : <SendButton disabled={!draft.canSend} onPress={draft.send} />}
      </View>
      <AISheets sheets={ai} providers={[provider]} onAddToPost={draft.append} />
      <HashtagsScreen {...hashtags.props} selectedAccount={account} addHashtag={draft.append} />
    </EditorBar>
  );
}

const styles = StyleSheet.create({
  accounts: { paddingTop: spacing.xs },
  field: { marginRight: spacing.md },
  toolbar: { flexDirection: 'row', alignItems: 'center', marginLeft: -spacing.md },
});
