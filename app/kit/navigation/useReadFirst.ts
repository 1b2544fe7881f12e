import { NavigationContext, type EventListenerCallback, type ParamListBase } from '@react-navigation/native';
import type { StackNavigationEventMap, StackNavigationProp } from '@react-navigation/stack';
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
    if (isBrowser || !navigation) return undefined;
    const holder: typeof navigation | undefined = navigation.getParent();
    const isInTab = (holder?.getState().type as string | undefined) === 'tab';

    const read: EventListenerCallback<StackNavigationEventMap, 'transitionEnd'> = ({ data: { closing } }) => {
      const isTab = isInTab && navigation.getState().index === 0;
      const isTaken = isTab || TextInput.State.currentlyFocusedInput() != null;
      if (!closing && !isTaken && navigation.isFocused() && title.current) moveFocusInto(title.current);
    };
    // The first screen of a stack has nothing to slide, and says at once that it is there. It comes with its stack.
    const stops = [navigation, !isInTab && holder].map(route => route && route.addListener('transitionEnd', read));
    return () => stops.forEach(stop => stop && stop());
  }, [navigation]);

  return title;
}
