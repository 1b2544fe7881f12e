import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { Id } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import type { AppDispatch, RootState } from './store/types';

export type { AppDispatch, AppThunk, RootState } from './store/types';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();

/**
 * The workspace in which the form was opened, or the one that its opener gives. A tapped reminder can switch to another
 * workspace under the open form, so send what the form saves with `inWorkspace`.
 */
export function useFormWorkspace(given?: Id) {
  const current = useAppSelector(state => state.auth.workspaceId);
  const [workspaceId] = useState(given ?? current);
  return { workspaceId, isCurrent: sameId(current, workspaceId) };
}
