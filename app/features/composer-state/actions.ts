import {
  CLEAR_SELECTED_ACCOUNTS,
  NEW_POST_ADD_LINK,
  NEW_POST_CLEAR_CONTENT,
  NEW_POST_SET_SHARE_ITEM,
  NEW_POST_TEXT_CHANGE,
} from '@/core/actionTypes';
import { endpoints, httpMethods } from '@/core/endpoints';
import { request } from '@/core/request';
import { localAction } from '@/core/store/localAction';
import type { SharedContent } from '@/device/types';
import type { PostLink } from '@/foundation/records';

export const clearSelectedAccounts = () => localAction(CLEAR_SELECTED_ACCOUNTS);

export const newPostClearContent = () => localAction(NEW_POST_CLEAR_CONTENT);

/** The new text of the version that is being edited. */
export const newPostSetText = (text: string) => localAction(NEW_POST_TEXT_CHANGE, { text });

export const newPostAddLink = (url: string) =>
  request<{ link: PostLink }>(NEW_POST_ADD_LINK, {
    url: endpoints.links,
    method: httpMethods.post,
    answer: 'record',
    data: { url },
  });

export const newPostSetShareItem = (shareItem: SharedContent | undefined) =>
  localAction(NEW_POST_SET_SHARE_ITEM, { shareItem });
