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

/** What the members write about the post. */
interface Remarks {
  /** The service writes a note about each decision. */
  notes: Pick<Notes, 'put' | 'reload'>;
  /** The unsent reason for declining. */
  reason: string;
  setReason: (reason: string) => void;
}

/** Sends a decision and shows how it went. */
const decide =
  (
    { id }: Post,
    decision: ReturnType<typeof approvePost>,
    { notes, reason, setReason }: Remarks,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isApproval = decision.type === APPROVE_POST;
    const tell = () =>
      showSuccess(
        translate(isApproval ? AppStrings.POST_DETAILS_POST_APPROVED : AppStrings.POST_DETAILS_POST_DECLINED),
      );
    // The reason is emptied first: once the answer shows the post as decided, `useReason` would turn it into a note.
    setReason('');
    const result = await dispatch(decision);
    // Put back before the latest post is loaded, since the user may open the dialog again meanwhile.
    if (!succeeded(result)) setReason(reason);

    // A refusal mostly means that a colleague has decided first. If the colleague has approved the post too, the user
    // has what they wanted.
    if (failed(result) && !isOutage(result.payload) && !isUncertain(result)) {
      const latest = await dispatch(getPost(id));
      void notes.reload();
      if (isApproval && succeeded(latest) && isApprovedBy(getRole(getState()), latest.payload.data)) return tell();
    }
    if (!wentThrough(result)) return;

    tell();
    const { note, post } = result.payload.data;
    if (note) notes.put(note);
    if (!post) wentThrough(await dispatch(getPost(id)));
  };

/** Approves the post only as the user has read it. */
export const approve =
  (post: Post, remarks: Remarks): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const latest = await dispatch(getLatest(post));
    if (!latest) return;
    // The screen shows the change by now.
    if (contentOf(latest) !== contentOf(post)) showError(translate(AppStrings.POST_DETAILS_POST_CHANGED));
    else await dispatch(decide(post, approvePost(post.id, getState().users.userProfile?.id), remarks));
  };

export const decline =
  (post: Post, remarks: Remarks): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    dispatch(decide(post, declinePost(post.id, remarks.reason, getState().users.userProfile?.id), remarks));
