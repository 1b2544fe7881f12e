import { changePostState, postsSetShouldRefreshPost } from '@/core/actions/posts';
import { useAppDispatch } from '@/core/hooks';
import { wentThrough } from '@/core/request';
import { getAsyncStorageData, setAsyncStorageData } from '@/core/storage';
import { useFormWorkspace } from '@/core/whichWorkspace';
import type { Post } from '@/foundation/records';
import { articleLinks } from '@/foundation/tables/reminders';
import { asyncStorageKeys } from '@/foundation/tables/storageKeys';
import { useOverlay, usePressLock } from '@/kit';
import { handOver } from './handOver';

/** The reminder's button shows the tutorial if one is due, opens the network's app and marks the post as published. */
export function useReminder(post: Post | undefined) {
  const dispatch = useAppDispatch();
  const { send } = useFormWorkspace();
  const progress = useOverlay();
  const tutorial = useOverlay();
  const provider = post?.account?.provider;

  const { press: publish, isLocked: isPublishing } = usePressLock(async () => {
    if (!post || !provider || !(await handOver(post, provider, progress))) return;
    const result = await send(changePostState(post.id, 'published'));
    // After a switch of workspace, no reducer sees the answer.
    if (wentThrough(result)) dispatch(postsSetShouldRefreshPost(result.payload.data));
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
