import { CommonActions, useIsFocused, useNavigation, type NavigationAction } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { guardPage } from '@/device/pageGuard';
import { watchPost } from '@/features/composer-state';
import { dismissDialogs } from '@/foundation/dialogs';
import { canLeave, discardPost } from './discard';

/** Keeps a screen that edits `newPost` open until the user agrees to lose what is unsaved. Closing clears the post. */
export function useLeaveGuard(
  isGuarded: (action: NavigationAction) => boolean,
  confirmLeaving: () => Promise<boolean>,
) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const postSerial = useAppSelector(state => state.newPost.postSerial);
  const isAsking = useRef(false);
  const mustAsk = useEffectEvent((action: NavigationAction) => isGuarded(action) && !dispatch(canLeave()));
  const askUser = useEffectEvent(confirmLeaving);
  // The screen takes a moment to slide away. By then a share or a saved post may have begun the next post.
  const isLeftPost = useRef<() => boolean>(() => true);

  useEffect(() => {
    async function ask(action: NavigationAction) {
      isAsking.current = true;
      const mayGo = await askUser();
      isAsking.current = false;
      if (!mayGo) return;
      isLeftPost.current = dispatch(watchPost());
      // `beforeRemove` is not emitted again for an action that was prevented.
      navigation.dispatch(action);
    }

    return navigation.addListener('beforeRemove', event => {
      if (mustAsk(event.data.action)) {
        event.preventDefault();
        if (!isAsking.current) void ask(event.data.action);
      } else {
        isLeftPost.current = dispatch(watchPost());
      }
    });
  }, [dispatch, navigation]);

  useEffect(() => guardPage(() => mustAsk(CommonActions.goBack())), []);

  // While the question is open, a save can close the screen, a push message cover it, or a share replace the post.
  useEffect(
    () => () => {
      if (isAsking.current) dismissDialogs();
    },
    [isFocused, postSerial],
  );

  useEffect(
    () => () => {
      if (isLeftPost.current()) dispatch(discardPost());
    },
    [dispatch],
  );
}
