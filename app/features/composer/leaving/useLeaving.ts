import type { NavigationAction } from '@react-navigation/native';
import { useAppDispatch, type AppThunk } from '@/core/hooks';
import { flushEditors } from '@/features/text-editor';
import type { Post } from '@/foundation/records';
import { canLeave, confirmDiscard } from './discard';
import { useLeaveGuard } from './useLeaveGuard';

/** An edit is guarded only against going back, and only its common version counts. */
const needsQuestion =
  (action: NavigationAction, savedPost: Post | undefined): AppThunk<boolean> =>
  (dispatch, getState) => {
    if (!getState().newPost.editMode) return !dispatch(canLeave());
    flushEditors();
    return (
      action.type === 'GO_BACK' &&
      JSON.stringify(getState().newPost.customizations.default) !== JSON.stringify(savedPost)
    );
  };

export function useLeaving(savedPost: Post | undefined) {
  const dispatch = useAppDispatch();
  useLeaveGuard(
    action => dispatch(needsQuestion(action, savedPost)),
    () => dispatch(confirmDiscard()),
  );
}
