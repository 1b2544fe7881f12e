import { getAccounts } from '@/core/actions/accounts';
import { getGroups } from '@/core/actions/groups';
import { getLabels } from '@/core/actions/labels';
import { changeWorkspace } from '@/core/actions/posts';
import { updateWorkspaceId } from '@/core/actions/session';
import type { AppThunk } from '@/core/hooks';
import { failed, firstError } from '@/core/request';
import { reportMessage } from '@/device/crashReports';
import { raiseMarkerForUnread, setPushNotification, type PushMessage } from '@/features/notifications';
import { showError } from '@/foundation/banners';
import { sameId } from '@/foundation/rules/ids';
import { pushNotificationType as types } from '@/foundation/tables/notifications';
import { openUrl } from '@/foundation/utils/browser';
import { withinTime } from '@/foundation/utils/withinTime';
import { pushRoute } from '@/kit';
import { LOAD_TIME_LIMIT, loadWorkspacesAndProfile } from '../launch/restoreSession';

const switchWorkspaceFor =
  (message: PushMessage, workspaceId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const user = getState().users.userProfile;
    if (!user) return;
    const result = await dispatch(updateWorkspaceId(user.id, workspaceId));
    if (!result) return;
    if (failed(result)) return showError(firstError(result));

    dispatch(changeWorkspace());
    const loads = [
      dispatch(loadWorkspacesAndProfile()),
      dispatch(getAccounts()),
      dispatch(getGroups()),
      dispatch(getLabels()),
    ];
    await withinTime(LOAD_TIME_LIMIT, Promise.all(loads));
    if (!sameId(getState().auth.workspaceId, workspaceId)) return;
    dispatch(raiseMarkerForUnread());
    // Through the store again: this workspace may demand two-factor sign-in, and then the message has to wait.
    dispatch(setPushNotification(message));
  };

/** Opens what a tapped push message is about. Only a reminder takes the user to another workspace. */
export const routePush =
  (message: PushMessage): AppThunk =>
  (dispatch, getState) => {
    const { type, postId, workspaceId, url } = message.data;
    dispatch(setPushNotification(null));

    switch (type) {
      case types.story:
      case types.post_reminder:
        if (!workspaceId || !postId) return reportMessage('Debug push notification', { message });
        if (sameId(workspaceId, getState().auth.workspaceId)) return pushRoute('ReminderPostScreen', { postId });
        return void dispatch(switchWorkspaceFor(message, workspaceId));
      case types.product_promotion:
      case types.product_update:
      case types.product_idea:
        return void openUrl(url ?? '').catch(() => {});
      case types.post_approval:
      case types.post_approved:
      case types.post_declined:
      case types.post_note:
      case types.post_failed:
        return postId ? pushRoute('PostDetailsModalScreen', { postId }) : undefined;
      case types.reauth:
        return pushRoute('WorkspaceDrawer');
      case types.empty_queue:
        return pushRoute('NewPostNavigation');
    }
  };
