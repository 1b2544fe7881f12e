import { loadMembers, removeMember, resendInvitation } from '@/core/actions/members';
import { getUserProfile, setRemount } from '@/core/actions/profile';
import { getWorkspaces } from '@/core/actions/workspaces';
import { failed, wentThrough } from '@/core/request';
import type { AppThunk } from '@/core/store/types';
import { showSuccess } from '@/foundation/banners';
import { confirm } from '@/foundation/dialogs';
import type { Id } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { AppStrings, translate, type TextKey } from '@/i18n';

export const inviteAgain =
  (userId: Id): AppThunk<Promise<void>> =>
  async dispatch => {
    const result = await dispatch(resendInvitation(userId));
    if (wentThrough(result)) showSuccess(translate(AppStrings.NEW_POST_SUCCESSFULLY_RESENT_INVITATION_EMAIL));
  };

/** After a failed removal, `check` loads what shows whether it went through all the same. */
const askAndTakeOut =
  (
    userId: Id,
    [title, message, button]: readonly [TextKey, TextKey, TextKey],
    check: AppThunk<unknown>,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { workspaceId } = getState().auth;
    const agrees = await confirm(translate(title), translate(message), {
      text: translate(button),
      style: 'destructive',
    });
    // A push message can switch the workspace while the question is open.
    if (!agrees || !workspaceId || !sameId(workspaceId, getState().auth.workspaceId)) return false;

    const result = await dispatch(removeMember(workspaceId, userId));
    if (failed(result)) dispatch(check);
    return wentThrough(result);
  };

export const askAndRemoveMember = (userId: Id) =>
  askAndTakeOut(
    userId,
    [
      AppStrings.NEW_POST_REMOVE_WORKSPACE,
      AppStrings.NEW_POST_REMOVE_WORKSPACE_CONFIRMATION,
      AppStrings.PLACEHOLDERS_REMOVE,
    ],
    loadMembers(true),
  );

/** Tells whether the user has left. */
export const askAndLeaveWorkspace =
  (userId: Id): AppThunk<Promise<boolean>> =>
  async dispatch => {
    const hasLeft = await dispatch(
      askAndTakeOut(
        userId,
        [
          AppStrings.NEW_POST_LEAVE_WORKSPACE,
          AppStrings.NEW_POST_LEAVE_WORKSPACE_CONFIRMATION,
          AppStrings.NEW_POST_LEAVE,
        ],
        reload => Promise.all([reload(getUserProfile(true)), reload(getWorkspaces(true))]),
      ),
    );
    if (!hasLeft) return false;
    const reloads = await Promise.all([dispatch(getUserProfile()), dispatch(getWorkspaces())]);
    // Otherwise the app would stay in the workspace that was left. With `remount` set, it retries until both the
    // workspaces and the profile have loaded.
    if (reloads.some(failed)) dispatch(setRemount(true));
    return true;
  };
