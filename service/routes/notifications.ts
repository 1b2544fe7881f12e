import type { NotificationsPage } from '@/foundation/records';

import { is } from '../http/is';
import { find } from '../http/reply';
import { route } from '../http/route';

const pageSize = 20;

export const notificationRoutes = [
  route.user(
    'GET /api/v1/notifications',
    { query: { page: is.count, reason: is.optional(is.text) } },
    ({ user, query: { page, reason } }): NotificationsPage => {
      const matching = user.notifications.filter(notification => !reason || notification.reason === reason);
      return { notifications: matching.slice(page * pageSize, (page + 1) * pageSize), total: matching.length };
    },
  ),

  route.user('PUT /api/v1/notifications/read', {}, ({ user }) => {
    user.unread_notifications = 0;
  }),

  route.user('DELETE /api/v1/notifications/clear', {}, ({ user }) => {
    user.notifications = [];
    user.unread_notifications = 0;
  }),

  route.user('DELETE /api/v1/notifications/:id', {}, ({ user, params }) => {
    const notification = find(user.notifications, params.id, 'Notification');
    user.notifications = user.notifications.filter(other => other !== notification);
  }),
];
