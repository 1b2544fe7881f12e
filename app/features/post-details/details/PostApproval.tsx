import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { approvePost, declinePost, getPost } from '@/core/actions/posts';
import { APPROVE_POST } from '@/core/actionTypes';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { failed, isOutage, isUncertain, succeeded, wentThrough } from '@/core/request';
import { getRole } from '@/core/selectors';
import { showError, showSuccess } from '@/foundation/banners';
import type { Post } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { AppStrings, translate } from '@/i18n';
import { Button, ButtonRow, DoubleTapShield, useOverlay } from '@/kit';
import { useUnsent } from '../conversation/useUnsent';
import type { Notes } from '../notes/useNotes';
import { getLatest } from '../outcome';
import { DeclinePost } from './DeclinePost';
import { awaitsApprovalOf, contentOf, isApprovedBy } from './rules';

interface Props {
  post: Post;
  /** Those on the post: the service writes one about each decision. */
  notes: Notes;
}

/** Approve and Decline, for a member whose word the post waits for. */
export function PostApproval({ post, notes }: Props) {
  const dispatch = useAppDispatch();
  const role = useAppSelector(getRole);
  const userId = useAppSelector(state => state.users.userProfile?.id);
  const isApproving = useAppSelector(state => state.posts.postApproveLoading);
  const isDeclining = useAppSelector(state => state.posts.postDeclineLoading);
  const dialog = useOverlay();
  // Kept outside the dialog, so that it opens with the same reason again after a refusal.
  const [reason, setReason] = useUnsent(['reason', post.id], '');
  const [, setNote] = useUnsent(['note', post.id], '');
  const isAwaited = awaitsApprovalOf(role, post);
  const mayDecline = isAwaited && post.state !== 'scheduled_declined';

  // A colleague was quicker: the button has disappeared, and the reason would be out of reach with it. As a note it can
  // still be sent.
  const moveReason = useEffectEvent(() => {
    dialog.hide();
    // Read anew: if the post is open twice, the other screen may have moved it just now.
    setReason(current => {
      setNote(note => [note, current].filter(Boolean).join('\n'));
      return '';
    });
  });
  const isStranded = !mayDecline && (dialog.isVisible || reason !== '');
  useEffect(() => {
    if (isStranded) moveReason();
  }, [isStranded]);

  if (!isAwaited) return null;

  const decide = async (decision: ReturnType<typeof approvePost>) => {
    const isApproval = decision.type === APPROVE_POST;
    const tell = () =>
      showSuccess(
        translate(isApproval ? AppStrings.POST_DETAILS_POST_APPROVED : AppStrings.POST_DETAILS_POST_DECLINED),
      );
    setReason('');
    const result = await dispatch(decision);
    if (!succeeded(result)) setReason(reason);
    // A colleague may have decided first. The latest post shows it, and a second approval still counts as a success.
    if (failed(result) && !isOutage(result.payload) && !isUncertain(result)) {
      const latest = await dispatch(getPost(post.id));
      void notes.reload();
      if (isApproval && succeeded(latest) && isApprovedBy(role, latest.payload.data)) return tell();
    }
    if (!wentThrough(result)) return;
    tell();
    const { note, post: decided } = result.payload.data;
    if (note) notes.put(note);
    if (!decided) wentThrough(await dispatch(getPost(post.id)));
  };

  const cancel = () => {
    dialog.hide();
    setReason('');
  };

  const decline = async () => {
    await dialog.close();
    await decide(declinePost(post.id, reason, userId));
  };

  const approve = async () => {
    const latest = await dispatch(getLatest(post));
    if (!latest) return;
    // The screen shows the change by now, and the user hasn't read it yet.
    if (contentOf(latest) !== contentOf(post)) showError(translate(AppStrings.POST_DETAILS_POST_CHANGED));
    else await decide(approvePost(post.id, userId));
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
        <Button title={AppStrings.PLACEHOLDERS_APPROVE} isDisabled={isDeclining} onPress={approve} />
      </ButtonRow>
      {/* The post may change just before a press, and has to be seen first. */}
      <DoubleTapShield key={contentOf(post)} />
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
