import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { failed, firstError, succeeded, wentThrough } from '@/core/request';
import type { Account, Id, PostComment } from '@/foundation/records';
import { accountFromId, isFbPage } from '@/foundation/rules/accounts';
import { AppStrings, type TextKey } from '@/i18n';
import {
  addCompetitorComment,
  addCompetitorReply,
  deleteCompetitorComment,
  getCompetitorsComments,
  getCompetitorsReplies,
  type CommentContent,
} from '../actions';
import { useEntries } from '../conversation/useEntries';
import { accountsFor, firstOwnAccountId, networkOf, type CommentedPost } from './rules';

interface Source {
  post: CommentedPost | undefined;
  isOwnPost: boolean | undefined;
  /** The post's id. Without it nothing is loaded. */
  subject: Id | undefined;
  /** The comment whose replies these are. */
  parent?: PostComment;
  accountsCanComment: Account[];
  /** The account through which the list is loaded. */
  readerId: Id | undefined;
  addFailure: TextKey;
}

/** The comments on a post, or the replies to one of them. */
export type Thread = ReturnType<typeof useThread>;

function useThread(source: Source) {
  const { post, parent, readerId } = source;
  const dispatch = useAppDispatch();
  const accounts = useAppSelector(state => state.accounts.accounts);

  const load = (postId: Id) =>
    parent ? getCompetitorsReplies(postId, readerId, parent.id, parent.uri) : getCompetitorsComments(postId, readerId);

  const list = useEntries<PostComment>(source.subject, async (postId, isRenewed) => {
    const result = await dispatch(load(postId));
    if (failed(result)) return isRenewed ? {} : { failure: firstError(result) };
    return { entries: succeeded(result) ? result.payload.data : undefined };
  });

  return {
    ...source,
    ...list,

    /** Tells whether it went out. */
    async onAddComment(account: Account, content: CommentContent) {
      if (!post) return false;
      const result = await dispatch(
        parent
          ? addCompetitorReply(post.id, parent.id, account, content, parent.uri, list.loaded)
          : addCompetitorComment(post.id, account, content, list.loaded),
      );
      if (!wentThrough(result, source.addFailure)) return false;
      list.put(result.payload.data);
      return true;
    },

    /** Tells whether it is gone. */
    async onDelete(comment: PostComment) {
      if (!post) return false;
      const candidates = [parent ? undefined : post.account_id, comment.account?.id, readerId];
      const result = await dispatch(
        deleteCompetitorComment(post.id, firstOwnAccountId(candidates, accounts), comment.id),
      );
      if (!wentThrough(result, AppStrings.POST_DETAILS_DELETE_COMMENT_ERROR)) {
        // It may have gone through all the same.
        void list.renew();
        return false;
      }
      list.remove(result.payload.data.comment_id);
      return true;
    },
  };
}

interface Options {
  /** One of the workspace's posts, with its `account`. */
  isOwnPost?: boolean;
  /** While false, nothing is loaded. */
  isWanted?: boolean;
  /** The banner for a comment that did not go out. */
  addFailure?: TextKey;
}

/**
 * A post's comments, for `CommentList` and `CommentEditor`. They follow the post's id; without a post there are none.
 * Instagram gives no access to those on other people's posts.
 */
export function useComments(post: CommentedPost | undefined, options: Options = {}): Thread {
  const { isOwnPost, isWanted = true, addFailure = AppStrings.POST_DETAILS_UPLOAD_COMMENT_ERROR } = options;
  const accounts = useAppSelector(state => state.accounts.accounts);
  const network = post && networkOf(post, isOwnPost);
  const isClosed = !isOwnPost && network === 'instagram';
  const usable = isClosed ? [] : accountsFor(network, accounts);
  const accountsCanComment = isOwnPost && network === 'facebook' ? usable.filter(isFbPage) : usable;

  return useThread({
    post,
    isOwnPost,
    subject: isWanted && !isClosed ? post?.id : undefined,
    accountsCanComment,
    readerId: accountsCanComment[0]?.id,
    addFailure,
  });
}

export function useReplies(post: CommentedPost, parent: PostComment, isOwnPost: boolean | undefined): Thread {
  const accounts = useAppSelector(state => state.accounts.accounts);
  const usable = accountsFor(networkOf(post, isOwnPost), accounts);

  return useThread({
    post,
    isOwnPost,
    subject: post.id,
    parent,
    accountsCanComment: post.account_type === 'instagram' ? [] : usable,
    readerId: isOwnPost ? accountFromId(accounts, post.account?.id)?.id : usable[0]?.id,
    addFailure: AppStrings.EXPLORE_AN_ERROR_OCCURED_WHEN_ADDING_REPLY,
  });
}
