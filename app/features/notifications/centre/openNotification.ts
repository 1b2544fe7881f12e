import { renewAnalytics, setAnalyticsNavigationOptions } from '@/core/actions/analytics';
import { getMembers } from '@/core/actions/members';
import { followToWorkspace, staysIn } from '@/core/actions/workspaceLoads';
import type { AppThunk } from '@/core/hooks';
import { mayCompose } from '@/core/mayCompose';
import { webAppUrl } from '@/foundation/config';
import type { NotificationRecord } from '@/foundation/records';
import { notificationStates as reasons } from '@/foundation/tables/notifications';
import { postStateFilters, type StateFilter } from '@/foundation/tables/postFilters';
import { navigate, navigationRef, openLink, type RouteName } from '@/kit';

type Details = Partial<NotificationRecord['details']>;

const RSS_TAB = 1;

/** Whether nothing lies above this route, which belongs to the root stack. */
const isOnTop = (name: RouteName) => navigationRef.getRootState()?.routes.at(-1)?.name === name;

const openPosts = (applyFilter?: StateFilter) =>
  navigate('PostsNavigation', { screen: 'PostsTab', params: { applyFilter } });

const openPost =
  (route: 'PostDetailsModalScreen' | 'ReminderPostScreen', details: Details): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { post_id: postId, workspace_id: workspaceId } = details;
    if (!postId) return openPosts();

    if (workspaceId && !staysIn(getState(), workspaceId)) {
      // A user who goes on meanwhile may be writing, and would be asked to discard the text.
      let isWanted = false;
      const isThere = await dispatch(
        followToWorkspace(workspaceId, () => {
          isWanted = isOnTop('NotificationsScreen');
          if (isWanted) openPosts();
          return dispatch(getMembers(workspaceId));
        }),
      );
      // Nothing opens above the screen that demands two-factor sign-in.
      if (!isThere || !isWanted || !isOnTop('RootNavigation') || getState().auth.mustEnable) return;
    }
    navigate(route, { postId });
  };

/** Opens what a notification is about. Only one about a single post takes the user to another workspace. */
export const openNotification =
  (notification: NotificationRecord): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const details: Details = notification.details ?? {};

    switch (notification.reason) {
      case reasons.post_fail:
        if (!details.post_id) return openPosts(postStateFilters.failed[0]);
        return dispatch(openPost('PostDetailsModalScreen', details));
      case reasons.instagram_stories:
      case reasons.post_reminder:
        return dispatch(openPost('ReminderPostScreen', details));
      case reasons.recycle_declined:
      case reasons.recycle_failed:
      case reasons.post_note:
      case reasons.recycle_pending_approval:
      case reasons.post_approved:
      case reasons.boost_failed:
        return dispatch(openPost('PostDetailsModalScreen', details));
      case reasons.post_declined:
        return openPosts(postStateFilters.all[0]);
      case reasons.post_pending_approval:
        return openPosts(postStateFilters.scheduled[3]);
      case reasons.posts_sync_ready:
        return openPosts(postStateFilters.published[0]);
      case reasons.insights_ready:
      case reasons.csv_report_failed:
      case reasons.pdf_failed:
        if (notification.reason === reasons.insights_ready) dispatch(renewAnalytics());
        dispatch(setAnalyticsNavigationOptions(details.from_competitor ?? false, true));
        return navigate('StatisticsNavigation', { screen: 'StatisticsScreen' });
      case reasons.reauth:
      case reasons.new_member:
        return navigate('WorkspaceDrawer');
      case reasons.empty_queue:
        return mayCompose(getState()) ? navigate('NewPostNavigation') : undefined;
      case reasons.rss_feed_failed:
        return navigate('ExploreNavigation', { screen: 'ExploreScreen', params: { tab: RSS_TAB } });
      case reasons.bonus_declined:
      case reasons.commission_approved:
      case reasons.commission_declined:
      case reasons.commission_pending:
      case reasons.payout:
      case reasons.posts_sync_failed:
      case reasons.csv_failed:
      case reasons.csv_ready:
        return openLink(`${webAppUrl}/notifications/${encodeURIComponent(notification.id)}`);
      default:
        if (details.url) openLink(details.url);
    }
  };
