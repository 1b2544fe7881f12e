import { getScheduledPosts } from '@/core/actions/posts';
import { deleteScheduledPosts } from '@/core/actions/socialAccountSettings';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { wentThrough } from '@/core/request';
import { showSuccess } from '@/foundation/banners';
import { AppStrings, translate } from '@/i18n';
import { useChosenAccount } from '../chosenAccount';
import { DangerSection } from './DangerSection';

const texts = {
  title: AppStrings.SETTINGS_DELETE_SCHEDULED_POSTS,
  description: AppStrings.SETTINGS_DELETE_SCHEDULED_POSTS_DESCRIPTION,
  link: AppStrings.SETTINGS_DELETE_ALL_SCHEDULED_POSTS,
  question: AppStrings.SOCIAL_ACCOUNTS_DELETE_SCHEDULED_POSTS,
  warning: AppStrings.SOCIAL_ACCOUNTS_DELETE_SCHEDULED_POSTS_WARNING,
  agreement: AppStrings.SETTINGS_AGREE_TO_DELETE_ALL_SCHEDULED_POSTS,
  action: AppStrings.PLACEHOLDERS_DELETE,
};

/** The pop-up, and the section that opens it. */
export function DeleteScheduledPostsModal() {
  const dispatch = useAppDispatch();
  const { account, workspaceId } = useChosenAccount();
  const isRunning = useAppSelector(state => state.socialAccountSettings.deleteScheduledPostsLoading);

  const deletePosts = async () => {
    const result = await dispatch(deleteScheduledPosts(workspaceId, account.id));
    // After a failure too: they may be gone all the same.
    if (result) void dispatch(getScheduledPosts());
    if (wentThrough(result)) showSuccess(translate(AppStrings.SOCIAL_ACCOUNTS_DELETE_SCHEDULED_POSTS_SUCCESS));
  };

  return <DangerSection texts={texts} onConfirm={deletePosts} isRunning={isRunning} />;
}
