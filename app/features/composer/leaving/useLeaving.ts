import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { canLeave, confirmDiscard } from './discard';
import { useLeaveGuard } from './useLeaveGuard';

/** An edit is guarded only against going back: Save closes the composer too, and needs no question. */
export function useLeaving() {
  const dispatch = useAppDispatch();
  const editMode = useAppSelector(state => state.newPost.editMode);
  useLeaveGuard(
    ({ type }) => (!editMode || type === 'GO_BACK') && !dispatch(canLeave()),
    () => dispatch(confirmDiscard()),
  );
}
