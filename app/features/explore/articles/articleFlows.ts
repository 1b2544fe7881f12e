import type { AppThunk } from '@/core/hooks';
import { firstError, wentThrough } from '@/core/request';
import { shareLink } from '@/features/composer';
import { showError } from '@/foundation/banners';
import { confirmDeletion } from '@/foundation/dialogs';
import type { Id } from '@/foundation/records';
import { hasId } from '@/foundation/rules/ids';
import { AppStrings } from '@/i18n';
import { deleteRSSWorkspaceItems, markUsedRSSWorkspaceItems } from '../actions/rss';

/** A feed's article counts as used once the composer has its link, whatever becomes of the post. */
export const shareArticle =
  (url: string, storedId: Id | undefined): AppThunk<Promise<void>> =>
  async dispatch => {
    const isShared = await dispatch(shareLink(url));
    if (isShared && storedId !== undefined) void dispatch(markUsedRSSWorkspaceItems([storedId])).then(wentThrough);
  };

export const deleteArticle =
  (id: Id): AppThunk<Promise<void>> =>
  async dispatch => {
    if (!(await confirmDeletion(AppStrings.NEWS_DELETE_ARTICLE, AppStrings.NEWS_DELETE_ARTICLE_DESCRIPTION))) return;
    const result = await dispatch(deleteRSSWorkspaceItems([id]));
    if (wentThrough(result) && !hasId(result.payload.data.deleted_ids, id)) showError(firstError(result));
  };
