import { useEffect } from 'react';
import { updateWorkspaceId } from '@/core/actions/session';
import { followOthers, loadMissing, loadWorkspaceRecords } from '@/core/actions/workspaceLoads';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { onReturn } from '@/device/appState';
import { watchConnection } from '@/device/network';
import { raiseMarkerForUnread } from '@/features/notifications';
import { navigationRef } from '@/kit';

/** Loads the current workspace's records. At each return to the app, loads again what others may have changed. */
export function useWorkspaceSetup() {
  const dispatch = useAppDispatch();
  // As text: the same id comes as a number from a body and as text from a header.
  const workspaceId = useAppSelector(({ auth }) => (auth.isSignedIn ? auth.workspaceId?.toString() : undefined));

  useEffect(() => {
    if (!workspaceId) return;
    dispatch(raiseMarkerForUnread());
    void dispatch(loadWorkspaceRecords());
  }, [dispatch, workspaceId]);

  useEffect(() => {
    const follow = followOthers(dispatch);
    // A phone may get its network back only some time after the user returns.
    const stops = [onReturn(follow), watchConnection(isOnline => isOnline && void follow())];
    return () => stops.forEach(stop => stop());
  }, [dispatch, workspaceId]);

  // The screen that the user goes to may need what has failed to load.
  useEffect(() => navigationRef.addListener('state', () => dispatch(loadMissing())), [dispatch]);

  // The user has signed in without a workspace and has since chosen one on another device.
  const unsettledUser = useAppSelector(({ auth, users }) => (auth.workspaceId ? undefined : users.userProfile));
  useEffect(() => {
    if (unsettledUser?.workspace) void dispatch(updateWorkspaceId(unsettledUser.id, unsettledUser.workspace));
  }, [dispatch, unsettledUser]);
}
