import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { approvePost, declinePost, postsSetShouldRefreshPost } from '@/core/actions/posts';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getRole } from '@/core/selectors';
import type { Note, Post } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Button, ButtonRow, Card, PopUp, useOverlay } from '@/kit';
import { NoteField } from '../notes/NoteField';
import { wentThrough } from '../outcome';
import { awaitsApprovalOf } from './rules';

interface Props {
  post: Post;
  /** Gets the note that the service has written about the decision. */
  onDecided: (note: Note) => void;
}

/** Approve and Decline, for a member whose word the post waits for. */
export function PostApproval({ post, onDecided }: Props) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const role = useAppSelector(getRole);
  const isApproving = useAppSelector(state => state.posts.postApproveLoading);
  const isDeclining = useAppSelector(state => state.posts.postDeclineLoading);
  const dialog = useOverlay();
  // Not the dialog's own: after a refusal it opens with the reason again.
  const [reason, setReason] = useState('');
  if (!awaitsApprovalOf(role, post)) return null;

  const decide = async (decision: ReturnType<typeof approvePost>) => {
    const result = await dispatch(decision);
    if (!wentThrough(result)) return;
    const { note, post: decided } = result.payload.data;
    setReason('');
    if (note) onDecided(note);
    dispatch(postsSetShouldRefreshPost(decided));
  };

  const cancel = () => {
    dialog.hide();
    setReason('');
  };

  const decline = () => {
    dialog.hide();
    return decide(declinePost(post.id, reason));
  };

  return (
    <View style={styles.bar}>
      <ButtonRow>
        {post.state === 'scheduled_declined' ? (
          <View />
        ) : (
          <Button
            buttonType="cancel"
            title={AppStrings.PLACEHOLDERS_DECLINE}
            isLoading={isDeclining}
            isDisabled={isApproving}
            onPress={() => dialog.open()}
          />
        )}
        <Button
          title={AppStrings.PLACEHOLDERS_APPROVE}
          isDisabled={isDeclining}
          onPress={() => decide(approvePost(post.id))}
        />
      </ButtonRow>
      <PopUp
        {...dialog.props}
        title={translate(AppStrings.POST_DETAILS_DECLINE_POST)}
        footer={
          <ButtonRow>
            <Button buttonType="cancel" title={AppStrings.PLACEHOLDERS_CANCEL} onPress={cancel} />
            <Button title={AppStrings.PLACEHOLDERS_DECLINE} isDisabled={reason === ''} onPress={decline} />
          </ButtonRow>
        }
      >
        <Card kind="outlined" style={styles.field}>
          <NoteField postId={post.id} value={reason} onTextChange={setReason} />
        </Card>
      </PopUp>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: spacing.xl, paddingBottom: spacing.md },
  field: { paddingHorizontal: spacing.md, paddingVertical: spacing.xs },
});
