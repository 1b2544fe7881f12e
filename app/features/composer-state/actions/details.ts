import {
  NEW_POST_ADD_POLL,
  NEW_POST_CORRECT_DETAILS,
  NEW_POST_REMOVE_POLL,
  NEW_POST_UPDATE_DETAILS_TYPE,
  NEW_POST_UPDATE_GOOGLE_DETAILS,
  NEW_POST_UPDATE_INSTAGRAM_FEED,
  NEW_POST_UPDATE_INSTAGRAM_LINK_IN_BIO,
  NEW_POST_UPDATE_INSTAGRAM_STORY,
  UPDATE_DETAIL,
  UPDATE_TIKTOK_OPTIONS,
} from '@/core/actionTypes';
import { localAction } from '@/core/store/localAction';
import type { Network, PostDetails, PostKind, Provider, Version } from '@/foundation/records';

type TikTokOption =
  'privacy' | 'comment' | 'duet' | 'stitch' | 'paid' | 'promotional' | 'hasDiscloseVideoContent' | 'auto_add_music';

export type Poll = Pick<Version, 'question' | 'options' | 'duration'>;

/** The common poll first, then one for each network that takes polls. */
export type PollData = { default: Poll } & Partial<Record<Network, Poll>>;

export const newPostUpdateDetailsType = (type: PostKind | null, provider: Provider) =>
  localAction(NEW_POST_UPDATE_DETAILS_TYPE, { type, provider });

/** One field in the `details` of the edited version. */
export const newPostUpdateDetail = <Key extends keyof PostDetails>(element: Key, value: PostDetails[Key]) =>
  localAction(UPDATE_DETAIL, { element, value });

/** For details that the app itself has to set: in a saved post, they don't count as the user's unsaved changes. */
export const newPostCorrectDetails = (details: PostDetails, provider: Provider) =>
  localAction(NEW_POST_CORRECT_DETAILS, { details, provider });

/** `type` is a field of Google's version or, with `isDetail`, of that version's `details`. */
export const newPostUpdateGoogleDetails = (
  type: 'title' | 'url' | 'start' | 'end' | 'coupon' | 'terms',
  value: string | null | undefined,
  isDetail = false,
) => localAction(NEW_POST_UPDATE_GOOGLE_DETAILS, { type, value, isDetail });

export const newPostUpdateInstagramFeed = (feed: boolean) => localAction(NEW_POST_UPDATE_INSTAGRAM_FEED, { feed });

export const newPostUpdateInstagramLinkInBio = (linkInBio: string, provider: Provider) =>
  localAction(NEW_POST_UPDATE_INSTAGRAM_LINK_IN_BIO, { linkInBio, provider });

/** Despite its name, for every network: whether the user gets a reminder and publishes the edited version by hand. */
export const newPostUpdateInstagramStory = (reminder: boolean) =>
  localAction(NEW_POST_UPDATE_INSTAGRAM_STORY, { reminder });

export const updateTikTokOptions = <Option extends TikTokOption>(value: PostDetails[Option], option: Option) =>
  localAction(UPDATE_TIKTOK_OPTIONS, { value, option });

/** With `customize` each network gets its own poll, else the common one. */
export const newPostAddPoll = (pollData: PollData, customize: boolean) =>
  localAction(NEW_POST_ADD_POLL, { data: { pollData, customize } });

export const newPostRemovePoll = (data: Partial<PollData>) => localAction(NEW_POST_REMOVE_POLL, { data });
