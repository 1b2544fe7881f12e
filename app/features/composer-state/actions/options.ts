import {
  NEW_POST_ADD_MEDIA_OPTIONS,
  NEW_POST_ADD_SIGNATURE,
  NEW_POST_EDIT_AUTOSHARE_OPTIONS,
  NEW_POST_EDIT_AUTO_DELETE,
  NEW_POST_EDIT_FOLLOW_UP_COMMENTS,
  NEW_POST_EDIT_MEDIA_OPTIONS,
  NEW_POST_LOCATION_CUSTOMIZING,
  NEW_POST_RESET_AUTO_DELETE,
  NEW_POST_RESET_FOLLOW_UP_COMMENTS,
  NEW_POST_RESET_LOCATIONS,
  NEW_POST_RESET_POST_OPTIONS,
  NEW_POST_SET_AUTO_DELETE,
  NEW_POST_SET_FOLLOW_UP_COMMENTS,
  NEW_POST_SET_LOCATIONS,
  TOGGLE_POST_DELAY,
  UPDATE_AUTOSHARE_INFO,
  UPDATE_POST_DELAY,
} from '@/core/actionTypes';
import { endpoints, httpMethods } from '@/core/endpoints';
import { request } from '@/core/request';
import { localAction } from '@/core/store/localAction';
import type { AutoDelete, AutoShare, FollowUpComment, Id, Post, SelectedAccount } from '@/foundation/records';
import type { AutoShareEntry, NewPostState } from '../newPost/state';

export const newPostAddSignature = (selectedAccounts: SelectedAccount[]) =>
  localAction(NEW_POST_ADD_SIGNATURE, { selectedAccounts });

export const newPostAddMediaOptions = (selectedAccounts: SelectedAccount[]) =>
  localAction(NEW_POST_ADD_MEDIA_OPTIONS, { selectedAccounts });

/** Makes these the selected accounts, each with its default signature, watermark and album. */
export const newPostResetPostOptions = (accounts: readonly SelectedAccount[]) =>
  localAction(NEW_POST_RESET_POST_OPTIONS, { accounts });

export const newPostSetLocations = (
  locations: NewPostState['locations'],
  groupedLocations: NewPostState['groupedLocations'],
) => localAction(NEW_POST_SET_LOCATIONS, { locations, groupedLocations });

/** Switches between one location for each account and one for each group of networks. */
export const locationSetCustomizing = () => localAction(NEW_POST_LOCATION_CUSTOMIZING);

export const newPostResetLocations = (accountIds: readonly Id[]) =>
  localAction(NEW_POST_RESET_LOCATIONS, { accountIds });

export const togglePostDelay = (hasDelay: boolean) => localAction(TOGGLE_POST_DELAY, { hasDelay });

export const updateDelay = (duration: number, unit: string) => localAction(UPDATE_POST_DELAY, { duration, unit });

export const newPostSetAutoDelete = (autoDelete?: Record<Id, AutoDelete>) =>
  localAction(NEW_POST_SET_AUTO_DELETE, { autoDelete });

export const newPostResetAutoDelete = (accountIds: readonly Id[]) =>
  localAction(NEW_POST_RESET_AUTO_DELETE, { accountIds });

export const newPostSetAutoshareOptions = (autoshareInfo: AutoShareEntry[] | null) =>
  localAction(UPDATE_AUTOSHARE_INFO, { autoshareInfo });

export const newPostSetFollowUpComments = (followUpComments?: Record<Id, FollowUpComment[]>) =>
  localAction(NEW_POST_SET_FOLLOW_UP_COMMENTS, { followUpComments });

export const newPostResetFollowUpComments = (accountIds: readonly Id[]) =>
  localAction(NEW_POST_RESET_FOLLOW_UP_COMMENTS, { accountIds });

// The options of a saved post go to the service at once, without the composer's Save.

export const newPostEditMediaOptions = (postId: Id, accountId: Id, album_id: Post['album_id']) =>
  request<Post>(NEW_POST_EDIT_MEDIA_OPTIONS, {
    url: endpoints.editMediaOptions(postId),
    method: httpMethods.put,
    answer: 'record',
    data: { id: accountId, album_id },
  });

export const newPostEditAutoDelete = (postId: Id, accountId: Id, options?: AutoDelete) =>
  request<Post>(NEW_POST_EDIT_AUTO_DELETE, {
    url: endpoints.delete(postId),
    method: httpMethods.put,
    answer: 'record',
    data: { id: accountId, delete: options && { ...options, account_id: accountId } },
  });

export const newPostEditAutoShare = (postId: Id, share?: AutoShare) =>
  request<Post>(NEW_POST_EDIT_AUTOSHARE_OPTIONS, {
    url: endpoints.editAutoshareOptions(postId),
    method: httpMethods.put,
    answer: 'record',
    data: { share },
  });

export const newPostEditFollowUpComments = (postId: Id, accountId: Id, comments?: readonly FollowUpComment[]) =>
  request<Post>(NEW_POST_EDIT_FOLLOW_UP_COMMENTS, {
    url: endpoints.editFollowUpComments(postId),
    method: httpMethods.put,
    answer: 'record',
    data: { id: accountId, comments },
  });
