import { approvePost, declinePost, getPost } from '@/core/actions/posts';
import { APPROVE_POST } from '@/core/actionTypes';
import type { AppThunk } from '@/core/hooks';
import { failed, isOutage, isUncertain, succeeded, wentThrough } from '@/core/request';
import { getRole } from '@/core/selectors';
import { showError, showSuccess } from '@/foundation/banners';
import type { Post } from '@/foundation/records';
import { AppStrings, translate } from '@/i18n';
import type { Notes } from '../notes/useNotes';
import { getLatest } from '../outcome';
import { contentOf, isApprovedBy } from './rules';

/** The notes on the post: the service writes one about each decision. */
type PostNotes = Pick<Notes, 'put' | 'reload'>;

/** Sends a decision and shows how it went. Tells whether the service has taken it. */
const decide =
  ({ id }: Post, decision: ReturnType<typeof approvePost>, notes: PostNotes): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isApproval = decision.type === APPROVE_POST;
    const tell = () =>
      showSuccess(
        translate(isApproval ? AppStrings.POST_DETAILS_POST_APPROVED : AppStrings.POST_DETAILS_POST_DECLINED),
      );
    const result = await dispatch(decision);

    // A refusal mostly means that a colleague has decided first. If the colleague has approved the post too, the user
    // has what they wanted.
    if (failed(result) && !isOutage(result.payload) && !isUncertain(result)) {
      const latest = await dispatch(getPost(id));
      void notes.reload();
      if (isApproval && succeeded(latest) && isApprovedBy(getRole(getState()), latest.payload.data)) {
        tell();
        return false;
      }
    }
    if (!wentThrough(result)) return false;

    tell();
    const { note, post } = result.payload.data;
    if (note) notes.put(note);
    if (!post) wentThrough(await dispatch(getPost(id)));
    return true;
  };

/** Approves the post only as the user has read it. */
export const approve =
  (post: Post, notes: PostNotes): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const latest = await dispatch(getLatest(post));
    if (!latest) return false;
    // The screen shows the change by now.
    if (contentOf(latest) !== contentOf(post)) {
      showError(translate(AppStrings.POST_DETAILS_POST_CHANGED));
      return false;
    }
    return dispatch(decide(post, approvePost(post.id, getState().users.userProfile?.id), notes));
  };

export const decline =
  (post: Post, reason: string, notes: PostNotes): AppThunk<Promise<boolean>> =>
  (dispatch, getState) =>
    dispatch(decide(post, declinePost(post.id, reason, getState().users.userProfile?.id), notes));
