import type { Id, IsoDateTime } from './common';

export interface NotificationRecord {
  id: Id;
  reason: string;
  created_at: IsoDateTime;
  details: {
    title: string;
    description: string;
    thumbnail?: string;
    post_id?: Id;
    workspace_id?: Id;
    url?: string;
    from_competitor?: boolean;
  };
}

export interface NotificationsPage {
  /** Newest first. */
  notifications: NotificationRecord[];
  /** The number of notifications on all pages. */
  total: number;
}
