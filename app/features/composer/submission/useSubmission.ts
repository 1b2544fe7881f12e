import { useEffect, useRef, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { useAppDispatch, type AppThunk } from '@/core/hooks';
import { failed, isUncertain, succeeded } from '@/core/request';
import { explainRefusal, getEditedVersion, submitPost } from '@/features/composer-state';
import { showError, showSuccess } from '@/foundation/banners';
import type { Bulk, Post, PostFailure } from '@/foundation/records';
import type { PostAction } from '@/foundation/tables/postActions';
import { AppStrings, translate } from '@/i18n';
import { refusalText } from '../pages/messages';

const OUTCOME_DURATION = 3000;

/** What the progress card shows. */
interface Progress {
  postAction: PostAction;
  loading: boolean;
  failures: boolean;
  isStory: boolean;
  isTikTok: boolean;
  hasReminder: boolean;
}

/** Read at the start, since a success empties the versions. */
const kindOfPost = (): AppThunk<Pick<Progress, 'isStory' | 'isTikTok' | 'hasReminder'>> => (_dispatch, getState) => {
  const { selectedProviders, customizations } = getState().newPost;
  return {
    isStory: selectedProviders.length === 1 && customizations.instagram?.details?.type === 'story',
    isTikTok: selectedProviders.includes('tiktok'),
    hasReminder: Boolean(getEditedVersion(getState()).details?.reminder),
  };
};

/** Whether a post that was to go out at once waits for somebody's approval instead. */
const awaitsApproval = ({ post }: { post?: Post }) => post?.state === 'scheduled_pending';

/** Sends one post at a time. `progress` is set from the start until shortly after the answer. */
export function useSubmission() {
  const dispatch = useAppDispatch();
  const [progress, setProgress] = useState<Progress>();
  const isSending = useRef(false);
  const refused = useRef<PostFailure[]>([]);

  const isAnswered = progress?.loading === false;
  useEffect(() => {
    if (!isAnswered) return undefined;
    const timer = setTimeout(() => setProgress(undefined), OUTCOME_DURATION);
    return () => clearTimeout(timer);
  }, [isAnswered]);

  async function createPost(bulk: Bulk, postAction: PostAction) {
    if (isSending.current) return;
    isSending.current = true;
    const kind = { postAction, ...dispatch(kindOfPost()) };
    setProgress({ ...kind, loading: true, failures: false });

    const { result, failures } = await dispatch(submitPost(bulk));
    isSending.current = false;
    refused.current = failures;
    const openFate = translate(AppStrings.APP_MAY_HAVE_GONE_THROUGH);
    const isOpen = isUncertain(result) || failures.some(({ message }) => message === openFate);
    const payload = succeeded(result) && result.payload.payload;
    const outcomes = Array.isArray(payload) ? payload : [];
    if (isOpen) showError(openFate);
    else if (failed(result)) showError(await dispatch(explainRefusal(result)));
    else if (outcomes.some(awaitsApproval)) {
      showSuccess(translate(AppStrings.POSTS_PENDING_APPROVAL));
      if (outcomes.every(awaitsApproval)) kind.postAction = 'schedule';
    }
    // A dropped call has no outcome to show, and the card has no text for an uncertain one.
    const hasOutcome = result && !isOpen;
    setProgress(hasOutcome ? { ...kind, loading: false, failures: failed(result) || failures.length > 0 } : undefined);
  }

  /** To be called when the pop-up is gone: beneath it, screen readers miss the refusals that come above the editor. */
  function speakRefusals() {
    if (refused.current.length > 0)
      AccessibilityInfo.announceForAccessibility(refused.current.map(refusalText).join('\n'));
  }

  return { progress, createPost, speakRefusals };
}
