import { AppStrings, type TextKey } from '@/i18n';
import type { Id, PostKind, PostState, PostType } from '../records';

export interface StateFilter {
  name: TextKey;
  /** Empty: every state. */
  state: PostState | '';
  /** Heads the list while the filter is on; without it, `name` does. */
  longName?: TextKey;
}

/** Notifications and the home screen address entries by position. The first of a group stands for the whole group. */
export const postStateFilters = {
  all: [{ name: AppStrings.POSTS_ALL_POSTS, state: '' }],
  scheduled: [
    { name: AppStrings.POSTS_SCHEDULED, state: 'scheduled', longName: AppStrings.POSTS_SCHEDULED },
    { name: AppStrings.POSTS_LOCKED, state: 'scheduled_locked', longName: AppStrings.POSTS_LOCKED_LONG },
    { name: AppStrings.POSTS_APPROVED, state: 'scheduled_approved', longName: AppStrings.POSTS_APPROVED_LONG },
    {
      name: AppStrings.POSTS_PENDING_APPROVAL,
      state: 'scheduled_pending',
      longName: AppStrings.POSTS_PENDING_APPROVAL_LONG,
    },
    {
      name: AppStrings.POSTS_REAUTH_REQUIRED,
      state: 'scheduled_reauth',
      longName: AppStrings.POSTS_REAUTH_REQUIRED_LONG,
    },
  ],
  published: [
    { name: AppStrings.POSTS_PUBLISHED, state: 'published', longName: AppStrings.POSTS_PUBLISHED },
    { name: AppStrings.POSTS_DELETED, state: 'published_deleted', longName: AppStrings.POSTS_DELETED_LONG },
    { name: AppStrings.POSTS_HIDDEN, state: 'published_hidden', longName: AppStrings.POSTS_HIDDEN_LONG },
  ],
  draft: [
    { name: AppStrings.POSTS_ALL, state: 'draft', longName: AppStrings.POSTS_DRAFT_ALL_LONG },
    { name: AppStrings.POSTS_DATED, state: 'draft_dated', longName: AppStrings.POSTS_DATED_LONG },
    { name: AppStrings.POSTS_UNDATED, state: 'draft_undated', longName: AppStrings.POSTS_UNDATED_LONG },
    { name: AppStrings.POSTS_PRIVATE, state: 'draft_private', longName: AppStrings.POSTS_PRIVATE_LONG },
    { name: AppStrings.POSTS_PUBLIC, state: 'draft_public', longName: AppStrings.POSTS_PUBLIC_LONG },
  ],
  failed: [{ name: AppStrings.POSTS_FAILED, state: 'failed', longName: AppStrings.POSTS_FAILED }],
  recycling: [
    { name: AppStrings.POSTS_RECYCLING, state: 'recycling', longName: AppStrings.POSTS_RECYCLING },
    { name: AppStrings.POSTS_ACTIVE, state: 'recycling_active', longName: AppStrings.POSTS_ACTIVE_LONG },
    { name: AppStrings.POSTS_PAUSED, state: 'recycling_paused', longName: AppStrings.POSTS_PAUSED_LONG },
    { name: AppStrings.POSTS_EXPIRED, state: 'recycling_expired', longName: AppStrings.POSTS_EXPIRED_LONG },
    { name: AppStrings.POSTS_FAILED, state: 'recycling_failed', longName: AppStrings.POSTS_FAILED_LONG },
    { name: AppStrings.POSTS_PENDING, state: 'recycling_pending', longName: AppStrings.POSTS_PENDING_LONG },
    { name: AppStrings.POSTS_DECLINED, state: 'recycling_declined', longName: AppStrings.POSTS_DECLINED_LONG },
    { name: AppStrings.POSTS_REAUTH, state: 'recycling_reauth', longName: AppStrings.POSTS_REAUTH_LONG },
    { name: AppStrings.POSTS_LOCKED, state: 'recycling_locked', longName: AppStrings.POSTS_LOCKED_RECYCLING_LONG },
  ],
  recurring: [{ name: AppStrings.POSTS_RECURRING, state: 'recurring', longName: AppStrings.POSTS_RECURRING }],
} as const satisfies Record<string, readonly StateFilter[]>;

export type StateFilterGroup = keyof typeof postStateFilters;

export interface TypeFilter {
  text: TextKey;
  /** Missing: every type. */
  key?: PostType | PostKind;
}

const allTypes: TypeFilter = { text: AppStrings.CALENDAR_ALL_TYPES };

export const postTypeList: readonly TypeFilter[] = [
  allTypes,
  { text: AppStrings.CALENDAR_TEXT, key: 'status' },
  { text: AppStrings.CALENDAR_LINK, key: 'link' },
  { text: AppStrings.CALENDAR_PHOTO, key: 'photo' },
  { text: AppStrings.CALENDAR_GIF, key: 'gif' },
  { text: AppStrings.CALENDAR_VIDEO, key: 'video' },
  { text: AppStrings.CALENDAR_REEL, key: 'reel' },
  { text: AppStrings.CALENDAR_STORY, key: 'story' },
  { text: AppStrings.CALENDAR_SHORT, key: 'short' },
  { text: AppStrings.CALENDAR_POLL, key: 'poll' },
  { text: AppStrings.CALENDAR_PDF_DOCUMENT, key: 'document' },
  { text: AppStrings.CALENDAR_LINK_CAROUSEL, key: 'carousel' },
  { text: AppStrings.CALENDAR_ARTICLE, key: 'article' },
];

/** A member by name and id, or the entry for all members. */
export type MemberFilter = { text: string; key: Id } | { text: TextKey; key?: undefined };

export interface PostFilters {
  state: StateFilter;
  postType: TypeFilter;
  member_id: MemberFilter;
}

export const defaultPostsFilters: PostFilters = {
  state: postStateFilters.all[0],
  postType: allTypes,
  member_id: { text: AppStrings.CALENDAR_ALL_MEMBERS },
};
