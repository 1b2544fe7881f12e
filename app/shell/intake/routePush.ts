import { followToWorkspace, staysIn } from '@/core/actions/workspaceLoads';
import type { AppThunk } from '@/core/hooks';
import { mayCompose } from '@/core/mayCompose';
import { reportMessage } from '@/device/crashReports';
import { findComposer } from '@/features/composer-state/keptPost';
import { raiseMarkerForUnread, setPushNotification, type PushMessage } from '@/features/notifications';
import { pushNotificationType as types } from '@/foundation/tables/notifications';
import { navigate, openLink, pushRoute } from '@/kit';

const switchWorkspaceFor =
  (message: PushMessage, workspaceId: string): AppThunk<Promise<void>> =>
  async dispatch => {
    if (!(await dispatch(followToWorkspace(workspaceId)))) return;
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
        if (staysIn(getState(), workspaceId)) return pushRoute('ReminderPostScreen', { postId });
        return void dispatch(switchWorkspaceFor(message, workspaceId));
      case types.product_promotion:
      case types.product_update:
      case types.product_idea:
        return url ? openLink(url) : undefined;
      case types.post_approval:
      case types.post_approved:
      case types.post_declined:
      case types.post_note:
      case types.post_failed:
        return postId ? pushRoute('PostDetailsModalScreen', { postId }) : undefined;
      case types.reauth:
        return pushRoute('WorkspaceDrawer');
      case types.empty_queue:
        return mayCompose(getState()) ? navigate(findComposer() ?? 'NewPostNavigation') : undefined;
    }
  };
