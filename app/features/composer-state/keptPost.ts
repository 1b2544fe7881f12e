import { isAction, type Middleware } from '@reduxjs/toolkit';
import { CREATE_DRAFT, CREATE_POST, LOG_OUT, NEW_POST_CUSTOMIZATIONS } from '@/core/actionTypes';
import type { SignOut } from '@/core/request/apiMiddleware';
import { localAction } from '@/core/store/localAction';
import type { AppThunk, RootState, StoreAccess } from '@/core/store/types';
import { showError } from '@/foundation/banners';
import type { Id, Version } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { versionEntries } from '@/foundation/rules/versions';
import { AppStrings, translate } from '@/i18n';
import { navigationRef } from '@/kit/navigation/navigationRef';
import type { NewPostState } from './newPost/state';
import { hasContent } from './selectors';

const keptFields = [
  'editMode',
  'customizing',
  'customizingProvider',
  'selectedAccounts',
  'labels',
  'locations',
  'groupedLocations',
  'hasDelay',
  'delay',
  'autoshare',
  'autoDelete',
  'followUpComments',
] as const satisfies (keyof NewPostState)[];

const screens = ['NewPostNavigation', 'NewDraftScreen'] as const;

/** The post that was open when the session ended. Only its author sees it again, and in its own workspace. */
let kept:
  { userId: Id; workspaceId: Id; screen: (typeof screens)[number]; post: object; mayHaveGoneOut: boolean } | undefined;

/** The running uploads have ended with the session. */
function withoutUploads(version: Version): Version {
  const media = version.media?.filter(({ id }) => id !== undefined);
  if (media?.length === version.media?.length) return version;
  return { ...version, media, type: media?.length ? version.type : 'status' };
}

function keep(state: RootState, { payload: { handedOver } }: SignOut) {
  const { auth, users, newPost } = state;
  const [userId, workspaceId] = [users.userProfile?.id, auth.workspaceId];
  if (userId === undefined || workspaceId === undefined || !hasContent(state)) return;
  // A saved post can also be in the slice for its preview alone.
  const routes = navigationRef.getRootState()?.routes ?? [];
  const screen = screens.find(composer => routes.some(({ name }) => name === composer));
  if (!screen) return;
  const versions = versionEntries(newPost.customizations).map(([name, version]) => [name, withoutUploads(version)]);
  const fields = keptFields.map(field => [field, newPost[field]]);
  kept = {
    userId,
    workspaceId,
    screen,
    mayHaveGoneOut: handedOver.includes(CREATE_POST) || handedOver.includes(CREATE_DRAFT),
    post: { customizations: Object.fromEntries(versions), ...Object.fromEntries(fields) },
  };
}

export const keptPostMiddleware: Middleware =
  ({ getState }: StoreAccess) =>
  next =>
  action => {
    if (isAction(action) && action.type === LOG_OUT) keep(getState(), action as SignOut);
    return next(action);
  };

/** Puts it back into the composer's state, and gives the screen that shows it. */
export const resumeKeptPost = (): AppThunk<(typeof screens)[number] | undefined> => (dispatch, getState) => {
  const state = getState();
  const isOwn = sameId(kept?.userId, state.users.userProfile?.id) && sameId(kept?.workspaceId, state.auth.workspaceId);
  if (!kept || !isOwn || hasContent(state)) return undefined;
  const { screen, post, mayHaveGoneOut } = kept;
  kept = undefined;
  if (mayHaveGoneOut) showError(translate(AppStrings.APP_MAY_HAVE_GONE_OUT));
  dispatch(localAction(NEW_POST_CUSTOMIZATIONS, post));
  return screen;
};
