import type { PostState } from '../records';

export const postStates = {
  scheduled: 'scheduled',
  approved: 'approved',
  scheduledLocked: 'scheduled_locked',
  scheduledApproved: 'scheduled_approved',
  scheduledReauth: 'scheduled_reauth',
  scheduledPending: 'scheduled_pending',
  scheduledDeclined: 'scheduled_declined',

  published: 'published',
  publishedDeleted: 'published_deleted',
  publishedHidden: 'published_hidden',

  failed: 'failed',

  draft: 'draft',
  draft_private: 'draft_private',
  draft_public: 'draft_public',
  draft_dated: 'draft_dated',
  draft_undated: 'draft_undated',

  recurring: 'recurring',

  recycling: 'recycling',
  recyclingActive: 'recycling_active',
  recyclingLocked: 'recycling_locked',
  recyclingPending: 'recycling_pending',
  recyclingDeclined: 'recycling_declined',
  recyclingReauth: 'recycling_reauth',
  recyclingFailed: 'recycling_failed',
  recyclingPaused: 'recycling_paused',
  recyclingExpired: 'recycling_expired',
} as const satisfies Record<string, PostState>;
