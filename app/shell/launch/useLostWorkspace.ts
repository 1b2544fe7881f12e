import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getCurrentWorkspace } from '@/core/selectors';
import type { RootState } from '@/core/store/types';
import { enterWorkspace } from '@/features/workspaces/actions';
import type { Id } from '@/foundation/records';
import { findSelectedWorkspace } from '@/foundation/rules/members';

function hasLostWorkspace(state: RootState) {
  const { isOnboarded, mayLackCurrent } = state.workspaces;
  return Boolean(state.auth.workspaceId && isOnboarded && !mayLackCurrent && !getCurrentWorkspace(state));
}

const profilesWorkspaceId = ({ workspaces, users }: RootState) =>
  findSelectedWorkspace(workspaces.workspaces, users.userProfile?.workspace)?.id;

/**
 * A user who was removed from the current workspace goes on in the one that the profile names. Without one, or when
 * that fails, `isLost` stays true and the user has to choose. While `isRestoring`, the profile may be the last run's.
 */
export function useLostWorkspace(isRestoring: boolean) {
  const dispatch = useAppDispatch();
  const isLost = useAppSelector(hasLostWorkspace);
  const namedId = useAppSelector(profilesWorkspaceId);
  const [triedId, setTriedId] = useState<Id>();
  if (!isLost && triedId !== undefined) setTriedId(undefined);
  const nextId = isLost && !isRestoring && namedId !== triedId ? namedId : undefined;

  useEffect(() => {
    if (nextId) void dispatch(enterWorkspace(nextId)).then(() => setTriedId(nextId));
  }, [dispatch, nextId]);

  return { isLost, isMoving: nextId !== undefined };
}
