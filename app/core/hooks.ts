import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { Id } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import type { AppDispatch, RootState } from './store/types';

export type { AppDispatch, AppThunk, RootState } from './store/types';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();

interface FormWorkspace {
  /** Chosen by the form's opener. */
  given?: Id;
  /** The form makes something, so it may have been opened for a workspace that the user is still switching to. */
  isNew?: boolean;
}

/**
 * The workspace in which the form was opened. A tapped reminder can switch to another one under the open form, so send
 * what the form saves with `inWorkspace`.
 */
export function useFormWorkspace({ given, isNew }: FormWorkspace = {}) {
  const current = useAppSelector(state => state.auth.workspaceId);
  const entering = useAppSelector(state => state.workspaces.enteringId);
  const [awaited, setAwaited] = useState(isNew ? entering : undefined);
  const [workspaceId, setWorkspaceId] = useState(given ?? awaited ?? current);
  if (awaited !== undefined && awaited !== entering) {
    setAwaited(undefined);
    // The switch has ended. If it failed, the user is still in the old workspace, and so is the form. If a tapped reminder
    // leads to a third one, the form stays with the user's choice.
    if (entering === undefined) setWorkspaceId(current);
  }
  return { workspaceId, isCurrent: sameId(current, workspaceId) };
}
