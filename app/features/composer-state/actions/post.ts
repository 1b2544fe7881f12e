import {
  NEW_POST_CLEAR,
  NEW_POST_CLEAR_CONTENT,
  NEW_POST_CREATE_FROM_CALENDAR,
  NEW_POST_CUSTOMIZATIONS,
  NEW_POST_SET_LABELS,
  NEW_POST_SET_SHARE_ITEM,
  NEW_POST_SHARE_DATA,
  NEW_POST_UPDATE_LAST_SCHEDULED_DATE,
  PREPARE_EDIT_POST,
  REUSE_POST,
} from '@/core/actionTypes';
import { localAction } from '@/core/store/localAction';
import type { SharedContent, SharedEntry } from '@/device/types';
import type { Account, ChosenLabel, Customizations, Duration, IsoDateTime, Post, Version } from '@/foundation/records';

/** Empties the composer and ends its uploads. */
export const newPostClear = () => localAction(NEW_POST_CLEAR);

/** The same, but keeps the accounts, their locations and the labels. `delay` is that of the selected group, if any. */
export const newPostClearContent = (delay?: Duration) => localAction(NEW_POST_CLEAR_CONTENT, { delay });

export const reusePost = (post: Post) => localAction(REUSE_POST, { post });

/** `accounts` are the workspace's. */
export const prepareEditPost = (post: Post, accounts: readonly Account[] = []) =>
  localAction(PREPARE_EDIT_POST, { post, accounts });

export const newPostSetCustomizations = (customizations: Customizations) =>
  localAction(NEW_POST_CUSTOMIZATIONS, { customizations });

/** Notes that the service has this version of the edited post, which then counts as unchanged. */
export const newPostSetSaved = (saved: Version) =>
  localAction(NEW_POST_CUSTOMIZATIONS, { postToBeEdited: saved, corrections: undefined, isUnsure: false });

/** Notes that a save of the edited post got no answer. */
export const newPostSetUnsure = () => localAction(NEW_POST_CUSTOMIZATIONS, { isUnsure: true });

export const newPostSetLabels = (labels: ChosenLabel[]) => localAction(NEW_POST_SET_LABELS, { labels });

export const newPostCreateFromCalendar = () => localAction(NEW_POST_CREATE_FROM_CALENDAR);

export const newPostUpdateLastScheduledDate = (date: IsoDateTime | undefined) =>
  localAction(NEW_POST_UPDATE_LAST_SCHEDULED_DATE, { date });

export const newPostSetShareItem = (shareItem: SharedContent | undefined) =>
  localAction(NEW_POST_SET_SHARE_ITEM, { shareItem });

/** Shared or pasted files for the composer to upload; null once they have been dealt with. */
export const newPostShareData = (shareData: SharedEntry[] | null) => localAction(NEW_POST_SHARE_DATA, { shareData });
