import { AppStrings, type TextKey } from '@/i18n';

/** The `reason` of a notification. Two properties differ from their values. */
export const notificationStates = {
  all: '',
  product_update: 'product_update',
  post_fail: 'post_failed',
  instagram_stories: 'instagram_story',
  post_note: 'post_note',
  post_declined: 'post_declined',
  post_pending_approval: 'post_pending_approval',
  recycle_declined: 'recycle_declined',
  recycle_failed: 'recycle_failed',
  recycle_pending_approval: 'recycle_pending_approval',
  product_promotion: 'product_promotion',
  product_idea: 'product_idea',
  post_reminder: 'post_reminder',
  insights_ready: 'insights_ready',
  reauth: 'reauth',
  empty_queue: 'empty_queue',
  posts_sync_ready: 'posts_sync_ready',
  post_approved: 'post_approved',
  boost_failed: 'boost_failed',
  csv_report_failed: 'csv_report_failed',
  pdf_failed: 'pdf_failed',
  new_member: 'new_member',
  rss_feed_failed: 'rss_feed_failed',
  bonus_declined: 'bonus_declined',
  commission_approved: 'commission_approved',
  commission_declined: 'commission_declined',
  commission_pending: 'commission_pending',
  payout: 'payout',
  posts_sync_failed: 'posts_sync_failed',
  csv_failed: 'csv_failed',
  csv_ready: 'csv_ready',
} as const;

export type NotificationState = (typeof notificationStates)[keyof typeof notificationStates];

export const notificationStateFilters: readonly { name: TextKey; state: NotificationState }[] = [
  { name: AppStrings.NOTIFICATIONS_ALL, state: notificationStates.all },
  { name: AppStrings.NOTIFICATIONS_PRODUCT_UPDATES, state: notificationStates.product_update },
];

export const notificationOptionsStates = { delete: 'delete' } as const;

export const notificationOptions = [
  { name: AppStrings.NOTIFICATIONS_DELETE, state: notificationOptionsStates.delete },
] as const;

export const notificationHeaderTitles = {
  today: AppStrings.NOTIFICATIONS_TODAY,
  thisMonth: AppStrings.NOTIFICATIONS_THIS_MONTH,
  thisYear: AppStrings.NOTIFICATIONS_THIS_YEAR,
  older: AppStrings.NOTIFICATIONS_OLDER,
} as const;

export const notificationTimeKeywords = {
  second: 'second',
  minute: 'minute',
  hour: 'hour',
  day: 'day',
  week: 'week',
  month: 'month',
  year: 'year',
} as const;

/** The `type` of a push message. */
export const pushNotificationType = {
  post_reminder: 'post_reminder',
  post_approval: 'post_approval',
  post_declined: 'post_declined',
  post_approved: 'post_approved',
  post_failed: 'post_failed',
  post_note: 'post_note',
  empty_queue: 'empty_queue',
  reauth: 'reauth',
  product_promotion: 'product_promotion',
  product_update: 'product_update',
  product_idea: 'product_idea',
  story: 'story',
} as const;
