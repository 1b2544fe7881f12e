import { useNavigation, type NavigationAction } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppDispatch, type AppThunk } from '@/core/hooks';
import { flushEditors } from '@/features/text-editor';
import type { Post } from '@/foundation/records';
import { canLeave, confirmDiscard, discardPost } from './discard';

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

/** Holds the composer open until the user has agreed to lose what it holds. */
export function useLeaveGuard(savedPost: Post | undefined) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();

  useEffect(() => {
    let isAsking = false;

    async function ask(action: NavigationAction) {
      isAsking = true;
      const mayGo = await dispatch(confirmDiscard());
      isAsking = false;
      if (!mayGo) return;
      dispatch(discardPost());
      navigation.dispatch(action);
    }

    return navigation.addListener('beforeRemove', event => {
      if (!dispatch(needsQuestion(event.data.action, savedPost))) return;
      event.preventDefault();
      if (!isAsking) void ask(event.data.action);
    });
  }, [dispatch, navigation, savedPost]);
}
