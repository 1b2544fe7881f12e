import type { Draft } from '@reduxjs/toolkit';
import type { approvePost, postNow, postsListUpdated, reschedulePost } from '@/core/actions/posts';
import {
  APPROVE_POST,
  CHANGE_POST_STATE,
  CREATE_POST,
  DECLINE_POST,
  DESTROY_POST,
  EDIT_DRAFT,
  EDIT_POST,
  GET_AUTOSCHEDULE_OPTIONS,
  LOG_OUT,
  NEW_POST_CREATE_FROM_CALENDAR,
  NEW_POST_CUSTOMIZATIONS,
  NEW_POST_FAILURES,
  NEW_POST_MEDIA_FAILURES,
  NEW_POST_MEDIA_WARNINGS,
  NEW_POST_POST_LIST_UPDATED,
  NEW_POST_SET_LABELS,
  NEW_POST_SET_SHARE_ITEM,
  NEW_POST_SHARE_DATA,
  NEW_POST_UPDATE_LAST_SCHEDULED_DATE,
  POST_NOW,
  REAUTHORIZE_ACCOUNT,
  REAUTHORIZE_BLUESKY,
  REAUTHORIZE_TELEGRAM,
  RESCHEDULE_POST,
  TOGGLE_EDITED_SUCCESS,
  UPDATE_DRAFT_STATE,
  UPDATE_POST_STATE,
  UPDATE_RECYCLING_SETTINGS,
  VALIDATE_MEDIA,
} from '@/core/actionTypes';
import { sliceReducer } from '@/core/store/sliceReducer';
import type { Post } from '@/foundation/records';
import type { newPostSetMediaFailures, newPostSetMediaWarnings } from '../actions/media';
import type * as post from '../actions/post';
import type { newPostSetFailures, toggleEditedSuccess } from '../actions/submission';
import { accountRules } from './accounts';
import { storePayload } from './changes';
import { detailRules } from './details';
import { linkRules } from './links';
import { mediaRules } from './media';
import { optionRules, savedOptionRules } from './options';
import { pollRules } from './polls';
import { initialState, type NewPostState } from './state';
import { textRules } from './text';
import { uploadRules } from './uploads';
import { wholePostRules } from './wholePost';

export const newPostReducer = sliceReducer(initialState, on => {
  accountRules(on);
  textRules(on);
  mediaRules(on);
  uploadRules(on);
  linkRules(on);
  detailRules(on);
  pollRules(on);
  optionRules(on);
  savedOptionRules(on);
  wholePostRules(on);

  // `postSerial` goes on counting: with a number of the last session, a new post could pass for an old one.
  on.action(LOG_OUT, ({ postSerial }) => ({ ...initialState, postSerial }));
  on.action<typeof post.newPostSetCustomizations>(NEW_POST_CUSTOMIZATIONS, storePayload);
  on.action<typeof post.newPostSetLabels>(NEW_POST_SET_LABELS, storePayload);
  on.action<typeof newPostSetMediaFailures>(NEW_POST_MEDIA_FAILURES, storePayload);
  on.action<typeof newPostSetMediaWarnings>(NEW_POST_MEDIA_WARNINGS, storePayload);

  // What other features hand to the composer.
  on.action<typeof post.newPostSetShareItem>(NEW_POST_SET_SHARE_ITEM, storePayload);
  on.action<typeof post.newPostShareData>(NEW_POST_SHARE_DATA, storePayload);
  on.action(NEW_POST_CREATE_FROM_CALENDAR, state => void (state.newPostCreateFromCalendar = true));
  on.action<typeof post.newPostUpdateLastScheduledDate>(NEW_POST_UPDATE_LAST_SCHEDULED_DATE, (state, { date }) => {
    state.newPostLastScheduledDate = date;
  });
  on.loading('validateMediaLoading', VALIDATE_MEDIA);

  // Sending, and which lists of posts have to reload after it.
  on.loading('getAutoscheduleOptionsLoading', GET_AUTOSCHEDULE_OPTIONS);
  on.loading('createPostLoading', CREATE_POST);
  on.loading('editPostLoading', EDIT_POST);
  on.success([EDIT_POST, EDIT_DRAFT], state => void (state.editedSuccessfully = true));
  // With a new time or state, a post may belong in a list that doesn't hold it yet.
  const renewLists = (state: Draft<NewPostState>, post: Post | undefined) => {
    if (post) state.needToUpdatePostListForState = [post.state];
  };
  on.success<typeof reschedulePost>(
    [CHANGE_POST_STATE, RESCHEDULE_POST, UPDATE_DRAFT_STATE, UPDATE_POST_STATE, UPDATE_RECYCLING_SETTINGS],
    (state, { data }) => renewLists(state, data),
  );
  on.success<typeof approvePost>([APPROVE_POST, DECLINE_POST, DESTROY_POST], (state, { data }) =>
    renewLists(state, data.post),
  );
  on.success<typeof postNow>(POST_NOW, (state, { payload }) => renewLists(state, payload?.[0]?.post));
  // Posts may have waited for the account's access. It may be back after a failure too, if only the answer was lost.
  on.end([REAUTHORIZE_ACCOUNT, REAUTHORIZE_BLUESKY, REAUTHORIZE_TELEGRAM], state => {
    state.needToUpdatePostListForState = [];
  });
  on.action<typeof toggleEditedSuccess>(TOGGLE_EDITED_SUCCESS, storePayload);
  on.action<typeof newPostSetFailures>(NEW_POST_FAILURES, storePayload);
  on.action<typeof postsListUpdated>(NEW_POST_POST_LIST_UPDATED, (state, { state: postStates }) => {
    state.needToUpdatePostListForState = postStates;
  });
});
