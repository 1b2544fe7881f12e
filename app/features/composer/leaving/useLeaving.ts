import { useNavigation, type NavigationAction } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useAppDispatch, type AppThunk } from '@/core/hooks';
import { watchPost } from '@/features/composer-state';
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

/** Holds the composer open until the user has agreed to lose what it holds, and clears the post behind it. */
export function useLeaving(savedPost: Post | undefined) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // The composer takes a moment to slide away. By then a share or a saved post may have begun the next post.
  const isLeftPost = useRef<() => boolean>(() => true);

  useEffect(() => {
    let isAsking = false;

    async function ask(action: NavigationAction) {
      isAsking = true;
      const mayGo = await dispatch(confirmDiscard());
      isAsking = false;
      if (!mayGo) return;
      isLeftPost.current = dispatch(watchPost());
      // An action that was held back is not announced a second time.
      navigation.dispatch(action);
    }

    return navigation.addListener('beforeRemove', event => {
      if (dispatch(needsQuestion(event.data.action, savedPost))) {
        event.preventDefault();
        if (!isAsking) void ask(event.data.action);
      } else {
        isLeftPost.current = dispatch(watchPost());
      }
    });
  }, [dispatch, navigation, savedPost]);

  useEffect(
    () => () => {
      if (isLeftPost.current()) dispatch(discardPost());
    },
    [dispatch],
  );
}
