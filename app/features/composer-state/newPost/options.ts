import {
  NEW_POST_ADD_MEDIA_OPTIONS,
  NEW_POST_ADD_SIGNATURE,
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
  REMOVE_FOLLOW_UP_COMMENTS_MEDIA,
  TOGGLE_POST_DELAY,
  UPDATE_AUTOSHARE_INFO,
  UPDATE_POST_DELAY,
  UPLOAD_FROM_LIBRARY,
} from '@/core/actionTypes';
import type { Version } from '@/foundation/records';
import { withDefaultOptions } from '../accountOptions';
import type { uploadMediaFromLibrary } from '../actions/media';
import type * as actions from '../actions/options';
import { withoutAccounts } from './accountMaps';
import { changes, storePayload, type NewPostRules } from './changes';
import { changeVersions } from './versions';

export function optionRules(on: NewPostRules) {
  on.action<typeof actions.newPostAddSignature>(NEW_POST_ADD_SIGNATURE, storePayload);
  on.action<typeof actions.newPostAddMediaOptions>(NEW_POST_ADD_MEDIA_OPTIONS, storePayload);
  on.action<typeof actions.newPostSetLocations>(NEW_POST_SET_LOCATIONS, storePayload);
  on.action<typeof actions.newPostSetAutoDelete>(NEW_POST_SET_AUTO_DELETE, storePayload);
  on.action<typeof actions.newPostSetFollowUpComments>(NEW_POST_SET_FOLLOW_UP_COMMENTS, storePayload);
  on.action<typeof actions.togglePostDelay>(TOGGLE_POST_DELAY, storePayload);
  on.action<typeof actions.updateDelay>(UPDATE_POST_DELAY, (state, delay) => void (state.delay = delay));
  on.action<typeof actions.newPostSetAutoshareOptions>(UPDATE_AUTOSHARE_INFO, (state, { autoshareInfo }) => {
    state.autoshare = autoshareInfo;
  });
  on.action(NEW_POST_LOCATION_CUSTOMIZING, state => void (state.customizingLocation = !state.customizingLocation));

  on.action<typeof actions.newPostResetPostOptions>(
    NEW_POST_RESET_POST_OPTIONS,
    changes((_state, { accounts }) => ({ selectedAccounts: accounts.map(withDefaultOptions) })),
  );
  on.action<typeof actions.newPostResetLocations>(
    NEW_POST_RESET_LOCATIONS,
    changes(({ locations }, { accountIds }) => ({ locations: withoutAccounts(locations, accountIds) })),
  );
  on.action<typeof actions.newPostResetAutoDelete>(NEW_POST_RESET_AUTO_DELETE, (state, { accountIds }) => {
    state.autoDelete = withoutAccounts(state.autoDelete, accountIds);
  });
  on.action<typeof actions.newPostResetFollowUpComments>(NEW_POST_RESET_FOLLOW_UP_COMMENTS, (state, { accountIds }) => {
    state.followUpComments = withoutAccounts(state.followUpComments, accountIds);
  });

  on.success<typeof uploadMediaFromLibrary>(UPLOAD_FROM_LIBRARY, (state, { data }) => {
    state.followUpCommentsMediaToUpload = data;
  });
  on.action(REMOVE_FOLLOW_UP_COMMENTS_MEDIA, state => void (state.followUpCommentsMediaToUpload = null));
}

/** The options of a saved post, which the service changes at once. */
export function savedOptionRules(on: NewPostRules) {
  on.loading('editMediaOptionsLoading', NEW_POST_EDIT_MEDIA_OPTIONS);
  on.loading('autoDeleteLoading', NEW_POST_EDIT_AUTO_DELETE);
  on.loading('followUpCommentsLoading', NEW_POST_EDIT_FOLLOW_UP_COMMENTS);
  // The album alone: the versions hold text and media that are not saved yet.
  on.success<typeof actions.newPostEditMediaOptions>(
    NEW_POST_EDIT_MEDIA_OPTIONS,
    changes(({ customizations, postToBeEdited }, { data: { id, album_id } }) => {
      const renewed = (version: Version) => (version.id === id ? { ...version, album_id } : version);
      return {
        customizations: changeVersions(customizations, renewed),
        postToBeEdited: postToBeEdited && renewed(postToBeEdited),
      };
    }),
  );
}
