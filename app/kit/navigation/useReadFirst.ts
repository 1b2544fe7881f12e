import { NavigationContext, type ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { use, useEffect, useRef } from 'react';
import { TextInput, type Text } from 'react-native';
import { isBrowser } from '@/device/platform';
import { moveFocusInto } from '../overlays/focus';

/**
 * For a screen's title: a phone's screen reader goes to it once its route has opened. Not before, since Android ignores
 * what still slides in, not with the first screen of a tab, whose button keeps the place, and not if a field has it.
 */
export function useReadFirst() {
  const navigation = use(NavigationContext) as StackNavigationProp<ParamListBase> | undefined;
  const title = useRef<Text>(null);

  useEffect(() => {
    // There `RouteFocus` moves the keyboard's focus.
    if (isBrowser) return undefined;
    return navigation?.addListener('transitionEnd', ({ data: { closing } }) => {
      const isTab = navigation.getState().index === 0 && navigation.getParent()?.getState().type === 'tab';
      const isTaken = isTab || TextInput.State.currentlyFocusedInput() != null;
      if (!closing && !isTaken && navigation.isFocused() && title.current) moveFocusInto(title.current);
    });
  }, [navigation]);

  return title;
}
