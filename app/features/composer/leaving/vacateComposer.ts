import { CommonActions } from '@react-navigation/native';
import type { AppThunk } from '@/core/hooks';
import { findComposer } from '@/features/composer-state';
import { navigationRef } from '@/kit';
import { discardPost, mayDiscard } from './discard';

/** Removes the composer, and the screens that it has opened, from below the top screen. Settles when they are gone. */
function closeComposer() {
  const state = navigationRef.getRootState();
  const index = state?.routes.findIndex(({ name }) => name === findComposer()) ?? -1;
  if (!state || index < 0) return undefined;
  const routes = [...state.routes.slice(0, index), ...state.routes.slice(index + 1).slice(-1)];

  return new Promise<void>(resolve => {
    const stopListening = navigationRef.addListener('state', () => {
      stopListening();
      resolve();
    });
    navigationRef.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
  });
}

/**
 * A push message can open a screen above the composer. Before that screen fills `newPost`, it has to ask here, and may
 * go on only if the answer is true: the composer is then closed, and the user has agreed to lose what it held.
 */
export const vacateComposer = (): AppThunk<Promise<boolean>> => async dispatch => {
  if (!findComposer()) return true;
  if (!(await dispatch(mayDiscard()))) return false;
  dispatch(discardPost());
  // The composer clears the slice once more as it closes, which must not hit the next post.
  await closeComposer();
  return true;
};
