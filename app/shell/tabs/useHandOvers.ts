import { use, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { newPostSetShareItem } from '@/features/composer-state/actions/post';
import { navigate } from '@/kit';
import { initShare } from '../intake/initShare';
import { routePush } from '../intake/routePush';
import { HeldBackContext } from '../launch/heldBack';

/** Takes up what has been waiting in the store for the tabs: a tool's result, a tapped push message, a share. */
export function useHandOvers(areTabsReady: boolean) {
  const dispatch = useAppDispatch();
  const isFree = !use(HeldBackContext) && areTabsReady;
  const toolResult = useAppSelector(({ tools }) => tools.mediaToBePostedToSocials || tools.textToBePostedToSocials);
  const message = useAppSelector(state => state.notifications.pushNotification);
  const shareItem = useAppSelector(state => state.newPost.shareItem);

  // The composer takes the result and clears it.
  useEffect(() => {
    if (isFree && toolResult) navigate('NewPostNavigation');
  }, [isFree, toolResult]);

  useEffect(() => {
    if (isFree && message) dispatch(routePush(message));
  }, [dispatch, isFree, message]);

  useEffect(() => {
    if (!isFree || !shareItem) return;
    dispatch(newPostSetShareItem(undefined));
    void dispatch(initShare(shareItem)).then(isTaken => isTaken && navigate('NewPostNavigation'));
  }, [dispatch, isFree, shareItem]);
}
