import type { PostComment } from '@/foundation/records';
import { infoType } from '@/foundation/tables/infoType';
import { AppStrings, useTranslation } from '@/i18n';
import { InfoText, navigate } from '@/kit';
import { EntryList } from '../conversation/EntryList';
import { Comment } from './Comment';
import { networkOf } from './rules';
import type { Thread } from './useThread';

export function CommentList({ thread }: { thread: Thread }) {
  const { translate } = useTranslation();
  const { post, parent, isOwnPost } = thread;
  if (!post) return null;

  // X shows other people's comments only to an account of its own.
  if (!parent && !isOwnPost && networkOf(post, isOwnPost) === 'twitter' && thread.accountsCanComment.length === 0)
    return <InfoText type={infoType.info} text={translate(AppStrings.POST_DETAILS_REAUTH_TO_SEE_COMMENTS)} />;

  const open = (comment: PostComment) =>
    navigate('CommentOverviewScreen', { comment, post, isOwnPost, updateList: thread.remove });

  return (
    <EntryList
      list={thread}
      loadingText={parent ? AppStrings.EXPLORE_GETTING_POST_REPLIES : AppStrings.POST_DETAILS_GETTING_POST_COMMENTS}
      emptyText={parent ? AppStrings.POST_DETAILS_NO_REPLIES : AppStrings.POST_DETAILS_NO_COMMENTS}
    >
      {thread.entries.map(comment => (
        <Comment
          key={comment.id}
          comment={comment}
          onOpen={parent ? undefined : () => open(comment)}
          onDelete={() => thread.onDelete(comment)}
        />
      ))}
    </EntryList>
  );
}
