import { isAction, type Middleware } from '@reduxjs/toolkit';
import { LOG_OUT, NEW_POST_CUSTOMIZATIONS } from '@/core/actionTypes';
import { getAsyncStorageData, setAsyncStorageData } from '@/core/storage';
import { localAction } from '@/core/store/localAction';
import type { AppThunk, RootState, StoreAccess } from '@/core/store/types';
import { reportError } from '@/device/crashReports';
import { filesToKeep } from '@/device/earlierFiles';
import { isBrowser, isIOS } from '@/device/platform';
import type { OpenPicker, SharedEntry } from '@/device/types';
import { showError } from '@/foundation/banners';
import type { Customizations, Id, Version } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { isUploading } from '@/foundation/rules/mediaItems';
import { versionEntries } from '@/foundation/rules/versions';
import { asyncStorageKeys } from '@/foundation/tables/storageKeys';
import { AppStrings, translate } from '@/i18n';
import { navigationRef } from '@/kit/navigation/navigationRef';
import { newPostShareData } from './actions/post';
import type { NewPostState } from './newPost/state';
import { getEditedVersion, hasContent } from './selectors';

/** Which fields are kept with the post. Others belong to running calls and open screens, or are worked out again. */
const isKept: Record<keyof NewPostState, boolean> = {
  postSerial: true,
  editMode: true,
  marked: true,
  workspaceId: true,
  postToBeEdited: true,
  corrections: true,
  isUnsure: true,
  selectedAccounts: true,
  selectedProviders: false,
  customizing: true,
  customizesAgain: true,
  customizingProvider: true,
  customizations: true,
  setAside: true,
  leftOver: true,
  chosenKinds: true,
  chosenReminders: true,
  labels: true,
  failures: false,
  mediaFailures: false,
  mediaWarnings: false,
  textWarnings: false,
  pick: false,
  shareItem: false,
  shareData: false,
  searchAccountsValue: false,
  selectedText: false,
  allSelected: false,
  processingMedia: false,
  customizingLocation: false,
  locations: true,
  groupedLocations: true,
  hasDelay: true,
  delay: true,
  autoshare: true,
  autoDelete: true,
  followUpComments: true,
  ownDetails: true,
  followUpCommentsMediaToUpload: false,
  shouldGetLink: false,
  linkRequest: false,
  editedSuccessfully: false,
  needToUpdatePostListForState: false,
  newPostLastScheduledDate: true,
  newPostCreateFromCalendar: true,
  createPostLoading: false,
  editPostLoading: false,
  addLinkLoading: false,
  editMediaOptionsLoading: false,
  getAutoscheduleOptionsLoading: false,
  autoDeleteLoading: false,
  followUpCommentsLoading: false,
  validateMediaLoading: false,
};

const keptFields = (Object.keys(isKept) as (keyof NewPostState)[]).filter(field => isKept[field]);

const screens = ['NewPostNavigation', 'NewDraftScreen'] as const;

/** The open screen that edits `newPost`, if any: a second one would show the same post. */
export function findComposer() {
  const routes = navigationRef.getRootState()?.routes ?? [];
  return screens.find(composer => routes.some(({ name }) => name === composer));
}

/** An open post that is to outlive the session or the app. It comes back only to its author, in its own workspace. */
interface KeptPost {
  userId: Id;
  workspaceId: Id;
  screen: (typeof screens)[number];
  post: object;
  /** Files of the edited version whose upload was cut off when the app ended. */
  unsent?: SharedEntry[];
  /** The camera or picker that was open for the post when the app ended. */
  openPicker?: OpenPicker;
}

/** The post that was open when the session ended. */
let kept: KeptPost | undefined;

/** The running uploads end with the session, or with the app. */
function withoutUploads(version: Version): Version {
  const media = version.media?.filter(item => !isUploading(item));
  if (media?.length === version.media?.length) return version;
  return { ...version, media, type: media?.length ? version.type : 'status' };
}

const finished = (versions: Partial<Customizations>) =>
  Object.fromEntries(versionEntries(versions).map(([name, version]) => [name, withoutUploads(version)]));

/** With their types: the address of an Android document has no file extension, and a HEIC picture's has a wrong one. */
const unsentFiles = (state: RootState): SharedEntry[] =>
  (getEditedVersion(state).media ?? [])
    .filter(isUploading)
    .map(({ uploadInfo: { file } }) => ({ data: file.uri, mimeType: file.type ?? '' }));

/** A pick that is still under way is in no version. */
const isInUse = (state: RootState) => state.newPost.pick !== undefined || hasContent(state);

function openPost(state: RootState): KeptPost | undefined {
  const { auth, users, newPost } = state;
  const [userId, workspaceId] = [users.userProfile?.id, auth.workspaceId];
  if (userId === undefined || workspaceId === undefined || !isInUse(state)) return undefined;
  // A saved post can also be in the slice for its preview alone.
  const screen = findComposer();
  if (!screen) return undefined;
  return {
    userId,
    workspaceId,
    screen,
    post: {
      ...Object.fromEntries(keptFields.map(field => [field, newPost[field]])),
      customizations: finished(newPost.customizations),
      setAside: finished(newPost.setAside),
    },
  };
}

export const keptPostMiddleware: Middleware =
  ({ getState }: StoreAccess) =>
  next =>
  action => {
    if (isAction(action) && action.type === LOG_OUT) kept = openPost(getState()) ?? kept;
    return next(action);
  };

/**
 * Android may end the app while its camera or picker is open. So this stores the post on the device, until the returned
 * function is called.
 */
export const keepOnDevice =
  (isCamera: boolean): AppThunk<() => void> =>
  (_dispatch, getState) => {
    const state = getState();
    const post = isIOS || isBrowser ? undefined : openPost(state);
    if (!post) return () => {};
    const openPicker = state.newPost.pick && { isCamera, openedAt: Date.now() };
    const waiting: KeptPost = { ...post, unsent: unsentFiles(state), openPicker };
    void setAsyncStorageData(asyncStorageKeys.openPost, waiting);
    return forgetOnDevice;
  };

const forgetOnDevice = () => void setAsyncStorageData(asyncStorageKeys.openPost, null);

async function picksFrom(openPicker: OpenPicker): Promise<SharedEntry[]> {
  try {
    const { takeInterruptedPick } = await import('@/device/pickers');
    return (await takeInterruptedPick(openPicker)).map(({ uri, type }) => ({ data: uri, mimeType: type }));
  } catch (error) {
    reportError(error);
    showError(translate(AppStrings.APP_REQUEST_FAILED));
    return [];
  }
}

/** Puts the kept post back into the composer's state, and gives the screen that shows it. */
export const resumeKeptPost = (): AppThunk<Promise<KeptPost['screen'] | undefined>> => async (dispatch, getState) => {
  // While a picker is open, the post stored on the device is the one that is still on the screen.
  if (isInUse(getState())) return undefined;
  const found = kept ?? ((await getAsyncStorageData(asyncStorageKeys.openPost)) as KeptPost | null);
  const { users, auth } = getState();
  const isOwn = sameId(found?.userId, users.userProfile?.id) && sameId(found?.workspaceId, auth.workspaceId);
  if (!found || !isOwn) return undefined;
  const { unsent = [], openPicker } = found;
  for (const { data } of unsent) filesToKeep.add(data);
  const files = openPicker ? [...unsent, ...(await picksFrom(openPicker))] : unsent;
  if (isInUse(getState())) return undefined;

  kept = undefined;
  forgetOnDevice();
  dispatch(localAction(NEW_POST_CUSTOMIZATIONS, found.post));
  if (files.length > 0) dispatch(newPostShareData(files));
  return found.screen;
};
