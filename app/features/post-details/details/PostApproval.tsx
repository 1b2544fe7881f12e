import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getRole } from '@/core/selectors';
import type { Post } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { Button, ButtonRow, DoubleTapShield, useOverlay } from '@/kit';
import type { Notes } from '../notes/useNotes';
import { approve, decline } from './decisions';
import { DeclinePost } from './DeclinePost';
import { awaitsApprovalOf, contentOf, mayBeDeclinedBy } from './rules';
import { useReason } from './useReason';

/** Approve and Decline, for a member whose word the post waits for. */
export function PostApproval({ post, notes }: { post: Post; notes: Notes }) {
  const dispatch = useAppDispatch();
  const role = useAppSelector(getRole);
  const isApproving = useAppSelector(state => state.posts.postApproveLoading);
  const isDeclining = useAppSelector(state => state.posts.postDeclineLoading);
  const dialog = useOverlay();
  const mayDecline = mayBeDeclinedBy(role, post);
  const [reason, setReason] = useReason(post.id, mayDecline);
  // A colleague has decided while the dialog was open.
  if (dialog.isVisible && !mayDecline) dialog.hide();

  if (!awaitsApprovalOf(role, post)) return null;

  const remarks = { notes, reason, setReason };

  const cancel = () => {
    dialog.hide();
    setReason('');
  };

  const declineWithReason = async () => {
    await dialog.close();
    await dispatch(decline(post, remarks));
  };

  return (
    <View style={styles.bar}>
      <ButtonRow>
        {mayDecline ? (
          <Button
            buttonType="cancel"
            title={AppStrings.PLACEHOLDERS_DECLINE}
            isLoading={isDeclining}
            isDisabled={isApproving}
            onPress={() => dialog.open()}
          />
        ) : (
          <View />
        )}
        <Button
          title={AppStrings.PLACEHOLDERS_APPROVE}
          isDisabled={isDeclining}
          onPress={() => dispatch(approve(post, remarks))}
        />
      </ButtonRow>
      {/* The post may change just before a press, and has to be seen first. */}
      <DoubleTapShield key={contentOf(post)} />
      <DeclinePost
        {...dialog.props}
        post={post}
        reason={reason}
        onReasonChange={setReason}
        onCancel={cancel}
        onDecline={declineWithReason}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: spacing.xl, paddingBottom: spacing.md },
});
