import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { approvePost, declinePost, getPost } from '@/core/actions/posts';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { wentThrough } from '@/core/request';
import { getRole } from '@/core/selectors';
import type { Note, Post } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { Button, ButtonRow, useOverlay } from '@/kit';
import { DeclinePost } from './DeclinePost';
import { awaitsApprovalOf } from './rules';

interface Props {
  post: Post;
  /** Gets the note that the service has written about the decision. */
  onDecided: (note: Note) => void;
}

/** Approve and Decline, for a member whose word the post waits for. */
export function PostApproval({ post, onDecided }: Props) {
  const dispatch = useAppDispatch();
  const role = useAppSelector(getRole);
  const userId = useAppSelector(state => state.users.userProfile?.id);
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
    if (!decided) wentThrough(await dispatch(getPost(post.id)));
  };

  const cancel = () => {
    dialog.hide();
    setReason('');
  };

  const decline = () => {
    dialog.hide();
    return decide(declinePost(post.id, reason, userId));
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
          onPress={() => decide(approvePost(post.id, userId))}
        />
      </ButtonRow>
      <DeclinePost
        {...dialog.props}
        post={post}
        reason={reason}
        onReasonChange={setReason}
        onCancel={cancel}
        onDecline={decline}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: spacing.xl, paddingBottom: spacing.md },
});
