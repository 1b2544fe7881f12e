import { NavigationContext, type EventListenerCallback, type ParamListBase } from '@react-navigation/native';
import type { StackNavigationEventMap, StackNavigationProp } from '@react-navigation/stack';
import { use, useEffect, useRef } from 'react';
import { TextInput, type Text } from 'react-native';
import { isBrowser } from '@/device/platform';
import { moveFocusInto } from '../overlays/focus';

/**
 * For a screen's title: a phone's screen reader goes to it once the route has opened. Not while it slides in, which
 * Android ignores, not on a tab's first screen, where the tab's button keeps the focus, and not if a field has it.
 */
export function useReadFirst() {
  const navigation = use(NavigationContext) as StackNavigationProp<ParamListBase> | undefined;
  const title = useRef<Text>(null);

  useEffect(() => {
    // In the browser, `RouteFocus` moves the keyboard's focus.
    if (isBrowser || !navigation) return undefined;
    const holder: typeof navigation | undefined = navigation.getParent();
    const isInTab = (holder?.getState().type as string | undefined) === 'tab';

    const read: EventListenerCallback<StackNavigationEventMap, 'transitionEnd'> = ({ data: { closing } }) => {
      const isTab = isInTab && navigation.getState().index === 0;
      const isTaken = isTab || TextInput.State.currentlyFocusedInput() != null;
      if (!closing && !isTaken && navigation.isFocused() && title.current) moveFocusInto(title.current);
    };
    // A stack's first screen slides in with its stack, but reports the end at once. So the stack's own end counts too.
    const stops = [navigation, !isInTab && holder].map(route => route && route.addListener('transitionEnd', read));
    return () => stops.forEach(stop => stop && stop());
  }, [navigation]);

  return title;
}
