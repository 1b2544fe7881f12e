import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/hooks';
import { firstError, succeeded, wentThrough } from '@/core/request';
import { showError } from '@/foundation/banners';
import type { Id, NotificationRecord } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import type { NotificationState } from '@/foundation/tables/notifications';
import { usePages } from '@/kit/list';
import {
  clearUnreadNotifications,
  deleteNotification,
  getNotifications,
  toggleFocus,
  toggleIndicator,
  toggleNewNotification,
} from '../actions';
import { fcmService } from '../fcmService';
import type { ListedNotification } from './sections';

const holds = (list: readonly NotificationRecord[], id: Id) => list.some(other => sameId(other.id, id));
const without = (list: readonly ListedNotification[], id: Id) => list.filter(other => !sameId(other.id, id));

/** Tells whether the marker was raised. */
const markAllRead = (): AppThunk<boolean> => (dispatch, getState) => {
  const { showIndicator } = getState().notifications;
  dispatch(toggleFocus(true));
  dispatch(toggleIndicator(false));
  void dispatch(clearUnreadNotifications());
  void fcmService.clearBadge();
  return showIndicator;
};

/** The centre holds its pages itself: the channel loads the first page of all reasons into the slice at any time. */
export function useNotifications(reason: NotificationState) {
  const dispatch = useAppDispatch();
  const arrival = useAppSelector(({ notifications }) => notifications.receivedNew && notifications.newNotification);
  // What has arrived since the first page was asked for. That page may or may not hold it.
  const arrived = useRef<ListedNotification[]>([]);

  const { items, paging, change } = usePages<ListedNotification>({
    query: reason,
    keyOf: ({ id }) => id,
    async load(page) {
      if (page === 0) arrived.current = [];
      const result = await dispatch(getNotifications(page, reason, 'centre'));
      if (!succeeded(result)) return result;
      const { notifications, total } = result.payload.data;
      const onTop = page === 0 ? arrived.current.filter(({ id }) => !holds(notifications, id)) : [];
      // New ones show whatever the filter, but the service's total counts only those with the chosen reason.
      const uncounted = page === 0 ? onTop : arrived.current.filter(other => reason && other.reason !== reason);
      return { items: [...onTop, ...notifications], total: total + uncounted.length };
    },
  });

  const putOnTop = useEffectEvent((notification: NotificationRecord) => {
    const live = { ...notification, isLive: true };
    arrived.current = [live, ...without(arrived.current, live.id)];
    change(held => (holds(held, live.id) ? held : [live, ...held]));
    dispatch(toggleNewNotification(false));
  });
  useEffect(() => {
    if (arrival) putOnTop(arrival);
  }, [arrival]);

  /** The user keeps their place in the list, unless more than a page is new. */
  const addMissed = useEffectEvent((notifications: readonly ListedNotification[], askedReason: NotificationState) => {
    if (askedReason !== reason) return;
    if (!notifications.some(({ id }) => holds(items, id))) return void paging.reload();
    // What came over the channel earlier is no longer the newest.
    const settle = (earlier: ListedNotification) => ({ ...earlier, isLive: false });
    change(held => [...notifications, ...held.filter(({ id }) => !holds(notifications, id)).map(settle)]);
  });

  const catchUp = useEffectEvent(async () => {
    // A first page that is still loading may lack what was missed, and would replace what is added.
    if (paging.loading === 'first' || paging.loading === 'reload') return paging.reload();
    // Not as a load for the centre, which would cancel a further page that is still loading.
    const result = await dispatch(getNotifications(0, reason));
    if (wentThrough(result)) addMissed(result.payload.data.notifications, reason);
  });

  const isFocused = useIsFocused();
  const wasInFront = useRef(false);
  const comeToFront = useEffectEvent(() => {
    const hasMissedSome = dispatch(markAllRead());
    if (hasMissedSome && wasInFront.current) void catchUp();
    wasInFront.current = true;
  });
  useEffect(() => {
    if (!isFocused) return undefined;
    comeToFront();
    return () => void dispatch(toggleFocus(false));
  }, [dispatch, isFocused]);

  // If the marker is raised while the centre is open, something was missed, for example without a connection.
  const isBehind = useAppSelector(
    ({ notifications: { screenIsFocused, showIndicator } }) => screenIsFocused && showIndicator,
  );
  useEffect(() => {
    if (isBehind) comeToFront();
  }, [isBehind]);

  /** Tells whether it is gone. */
  async function remove({ id }: NotificationRecord) {
    const result = await dispatch(deleteNotification(id));
    if (!succeeded(result) || result.payload.status !== 200) {
      if (result) showError(firstError(succeeded(result) ? undefined : result));
      return false;
    }
    arrived.current = without(arrived.current, id);
    change(held => without(held, id));
    return true;
  }

  return { notifications: items, paging, remove };
}
