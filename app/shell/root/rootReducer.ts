import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { LOG_OUT, REHYDRATE, WORKSPACE_LEFT } from '@/core/actionTypes';
import { accountsReducer } from '@/core/slices/accounts';
import { authReducer } from '@/core/slices/auth';
import { groupsReducer } from '@/core/slices/groups';
import { labelsReducer } from '@/core/slices/labels';
import { usersReducer } from '@/core/slices/users';
import { workspacesReducer } from '@/core/slices/workspaces';
import { socialAccountSettingsReducer } from '@/features/accounts/slices/socialAccountSettings';
import { socialsReducer } from '@/features/accounts/slices/socials';
import { analyticsReducer } from '@/features/analytics/slice';
import { newPostReducer } from '@/features/composer-state/newPost';
import { newPostOptionsReducer } from '@/features/composer-state/newPostOptions';
import { blockedContentReducer } from '@/features/explore/slices/blockedContent';
import { exploreReducer } from '@/features/explore/slices/explore';
import { draftsReducer } from '@/features/home/slice';
import { mediaLibraryReducer } from '@/features/media-library/slice';
import { notificationsReducer } from '@/features/notifications/slice';
import { filtersReducer } from '@/features/posts/slices/filters';
import { holidaysReducer } from '@/features/posts/slices/holidays';
import { postsReducer } from '@/features/posts/slices/posts';
import { timeslotsReducer } from '@/features/posts/slices/timeslots';
import { accountSettingsReducer } from '@/features/settings/slice';
import { aiReducer } from '@/features/text-editor/ai/slice';
import { mentionsReducer } from '@/features/text-editor/suggestions/slice';
import { toolsReducer } from '@/features/tools/slice';
import { membersReducer } from '@/features/workspaces/members/slice';
import { sameId } from '@/foundation/rules/ids';

const slices = combineReducers({
  accounts: accountsReducer,
  accountSettings: accountSettingsReducer,
  ai: aiReducer,
  analytics: analyticsReducer,
  auth: authReducer,
  blockedContent: blockedContentReducer,
  drafts: draftsReducer,
  explore: exploreReducer,
  filters: filtersReducer,
  groups: groupsReducer,
  holidays: holidaysReducer,
  labels: labelsReducer,
  mediaLibrary: mediaLibraryReducer,
  members: membersReducer,
  mentions: mentionsReducer,
  newPost: newPostReducer,
  newPostOptions: newPostOptionsReducer,
  notifications: notificationsReducer,
  posts: postsReducer,
  socialAccountSettings: socialAccountSettingsReducer,
  socials: socialsReducer,
  timeslots: timeslotsReducer,
  tools: toolsReducer,
  users: usersReducer,
  workspaces: workspacesReducer,
});

export type RootState = ReturnType<typeof slices>;

export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  // Every slice starts anew. Only `auth` and `newPost` get their old state, since the release record and the number of
  // the post outlive the session.
  if (action.type === LOG_OUT) return slices({ auth: state?.auth, newPost: state?.newPost }, action);
  if (action.type === REHYDRATE) return slices({ ...state, ...(action.payload as Partial<RootState>) }, action);

  const next = slices(state, action);
  const left = state?.auth.workspaceId;
  const entered = next.auth.workspaceId;
  if (left === undefined || sameId(left, entered)) return next;
  // In the same step, so that nothing is ever drawn with one workspace's id and another one's records.
  return slices(next, { type: WORKSPACE_LEFT, payload: { entered, left } });
}
