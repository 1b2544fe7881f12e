import type { notificationOptions, notificationStateFilters } from '@/foundation/tables/notifications';

/** In the app's root stack. */
export type NotificationsRoutes = {
  NotificationsScreen:
    | { notificationStateFilters: typeof notificationStateFilters; notificationOptions: typeof notificationOptions }
    | undefined;
};
