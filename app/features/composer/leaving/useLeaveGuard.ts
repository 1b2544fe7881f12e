import { useNavigation, type NavigationAction } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppDispatch } from '@/core/hooks';
import { watchPost } from '@/features/composer-state';
import { discardPost } from './discard';

/** Holds a screen that edits `newPost` open until the user has agreed to lose what it holds, and clears the post behind it. */
export function useLeaveGuard(
  needsQuestion: (action: NavigationAction) => boolean,
  confirmLeaving: () => Promise<boolean>,
) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const mustAsk = useEffectEvent(needsQuestion);
  const askUser = useEffectEvent(confirmLeaving);
  // The screen takes a moment to slide away. By then a share or a saved post may have begun the next post.
  const isLeftPost = useRef<() => boolean>(() => true);

  useEffect(() => {
    let isAsking = false;

    async function ask(action: NavigationAction) {
      isAsking = true;
      const mayGo = await askUser();
      isAsking = false;
      if (!mayGo) return;
      isLeftPost.current = dispatch(watchPost());
      // An action that was held back is not announced a second time.
      navigation.dispatch(action);
    }

    return navigation.addListener('beforeRemove', event => {
      if (mustAsk(event.data.action)) {
        event.preventDefault();
        if (!isAsking) void ask(event.data.action);
      } else {
        isLeftPost.current = dispatch(watchPost());
      }
    });
  }, [dispatch, navigation]);

  useEffect(
    () => () => {
      if (isLeftPost.current()) dispatch(discardPost());
    },
    [dispatch],
  );
}
