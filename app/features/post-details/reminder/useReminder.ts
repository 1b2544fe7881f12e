import { changePostState } from '@/core/actions/posts';
import { useAppDispatch } from '@/core/hooks';
import { getAsyncStorageData, setAsyncStorageData } from '@/core/storage';
import type { Post } from '@/foundation/records';
import { articleLinks } from '@/foundation/tables/reminders';
import { asyncStorageKeys } from '@/foundation/tables/storageKeys';
import { useOverlay, usePressLock } from '@/kit';
import { changePost } from '../outcome';
import { handOver } from './handOver';

/** The button of the reminder: the tutorial where one is due, the network's app, and then the mark. */
export function useReminder(post: Post | undefined) {
  const dispatch = useAppDispatch();
  const progress = useOverlay();
  const tutorial = useOverlay();
  const provider = post?.account?.provider;

  const { press: publish, isLocked: isPublishing } = usePressLock(async () => {
    if (!post || !provider || !(await handOver(post, provider, progress))) return;
    await dispatch(changePost(changePostState(post.id, 'published')));
  });

  async function start() {
    const hasTutorial = provider && articleLinks[provider];
    if (hasTutorial && !(await getAsyncStorageData(asyncStorageKeys.hasSeenInfoPopup))) tutorial.open();
    else publish();
  }

  async function onContinue(isLastTime: boolean) {
    if (isLastTime) void setAsyncStorageData(asyncStorageKeys.hasSeenInfoPopup, true);
    await tutorial.close();
    publish();
  }

  return { progress, tutorial, isPublishing, start, onContinue };
}
