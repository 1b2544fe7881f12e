import { NEW_POST_ADD_LINK, NEW_POST_ADD_SUBLINK, NEW_POST_EDIT_LINK, NEW_POST_LINK_REMOVE } from '@/core/actionTypes';
import { endpoints, httpMethods } from '@/core/endpoints';
import { request } from '@/core/request';
import { localAction } from '@/core/store/localAction';
import type { PostLink, Provider } from '@/foundation/records';
import type { LinkRequest } from '../newPost/state';

/**
 * The card is for the versions that are being edited now, even if the user is elsewhere when it arrives. With
 * `isFromText`, it is dropped if the address is no longer in the text.
 */
export const newPostAddLink = (url: string, isFromText = false) =>
  request<{ link: PostLink }, Pick<LinkRequest, 'address' | 'isFromText'>>(
    NEW_POST_ADD_LINK,
    {
      url: endpoints.links,
      method: httpMethods.post,
      answer: 'record',
      data: { url },
      isRepeatable: true,
      onlyNewest: true,
    },
    { address: url, isFromText },
  );

/** `index` is the card's place in a carousel. */
export const newPostEditLink = (providerToBeEdited: Provider, link: PostLink, index = 0) =>
  localAction(NEW_POST_EDIT_LINK, { providerToBeEdited, link, index });

export const newPostRemoveLink = (index = 0) => localAction(NEW_POST_LINK_REMOVE, { index });

/** A further card for Facebook's carousel. */
export const newPostAddSublink = (link: PostLink) => localAction(NEW_POST_ADD_SUBLINK, { link });
