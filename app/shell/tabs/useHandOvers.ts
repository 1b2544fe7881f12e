import { use, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { newPostSetShareItem } from '@/features/composer-state/actions/post';
import { resumeKeptPost } from '@/features/composer-state/keptPost';
import { showError } from '@/foundation/banners';
import { AppStrings, translate } from '@/i18n';
import { navigate } from '@/kit';
import { initShare } from '../intake/initShare';
import { routePush } from '../intake/routePush';
import { HeldBackContext } from '../launch/heldBack';

/** Takes up what has been waiting for the tabs: an unfinished post, a tool's result, a tapped push message, a share. */
export function useHandOvers(areTabsReady: boolean) {
  const dispatch = useAppDispatch();
  const isFree = !use(HeldBackContext) && areTabsReady;
  const toolResult = useAppSelector(({ tools }) => tools.mediaToBePostedToSocials || tools.textToBePostedToSocials);
  const mayPost = useAppSelector(state => state.users.userProfile?.post_actions);
  const message = useAppSelector(state => state.notifications.pushNotification);
  const shareItem = useAppSelector(state => state.newPost.shareItem);
  const isSending = useAppSelector(
    ({ newPost, drafts }) => newPost.createPostLoading || drafts.createDraftLoading || drafts.draftDeleteLoading,
  );

  useEffect(() => {
    if (isFree && mayPost) void dispatch(resumeKeptPost()).then(screen => screen && navigate(screen));
  }, [dispatch, isFree, mayPost]);

  // The composer takes the result and clears it. Where the user may not post, it waits for a workspace where they may.
  useEffect(() => {
    if (!isFree || !toolResult) return;
    if (mayPost) navigate('NewPostNavigation');
    else if (mayPost === false) showError(translate(AppStrings.APP_MAY_NOT_POST));
  }, [isFree, mayPost, toolResult]);

  useEffect(() => {
    if (isFree && message) dispatch(routePush(message));
  }, [dispatch, isFree, message]);

  // A share waits while a post or an idea is being sent, since that has to stay if it fails, and while an idea is deleted
  // that has yet to become a post. The timer is needed because the composer is emptied, or filled with the idea, only
  // after `isSending` has become false.
  useEffect(() => {
    if (!isFree || !shareItem || isSending) return undefined;
    const timer = setTimeout(() => {
      dispatch(newPostSetShareItem(undefined));
      void dispatch(initShare(shareItem)).then(isTaken => isTaken && navigate('NewPostNavigation'));
    });
    return () => clearTimeout(timer);
  }, [dispatch, isFree, isSending, shareItem]);
}
