import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import {
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
  type ReactNode,
} from 'react';
import { Animated, Easing } from 'react-native';
import { showError } from '@/foundation/banners';
import { USE_NATIVE_DRIVER } from '@/foundation/utils/device';
import { AppStrings, translate } from '@/i18n';
import { Boundary } from '../base/Boundary';
import { putOnStack, takeOffStack, type StackEntry } from './stack';

interface Presence {
  /** False while it closes and while another route covers it. */
  isOpen: boolean;
  isClosing: boolean;
  /** Runs from 0 to 1 as it opens, and back as it closes. */
  progress: Animated.Value;
}

const PresenceContext = createContext<Presence | undefined>(undefined);

export function usePresence(): Presence {
  const presence = use(PresenceContext);
  if (!presence) throw new Error('Only the content of an Overlay has a presence.');
  return presence;
}

export const useIsInOverlay = () => use(PresenceContext) !== undefined;

interface Props extends Pick<StackEntry, 'kind' | 'onBack' | 'onHideAll'> {
  isVisible: boolean;
  /** Of the opening and of the closing, in milliseconds. */
  duration: number;
  onHidden?: () => void;
  children: ReactNode;
}

/**
 * Draws its children in the overlay host, from `isVisible` turning true until they have faded out. They see the host's
 * React contexts, not the screen's. Only the screen's navigation and route are handed over.
 */
export function Overlay({ isVisible, onHidden, children, ...rest }: Props) {
  const [opening, setOpening] = useState({ count: 0, isVisible: false, isPresent: false });
  // While it closes it keeps its last content, even if the caller has already dropped the record that it showed.
  const [content, setContent] = useState(children);

  if (isVisible && content !== children) setContent(children);
  if (isVisible !== opening.isVisible) {
    setOpening(isVisible ? { count: opening.count + 1, isVisible, isPresent: true } : { ...opening, isVisible });
  }

  const hasClosed = opening.count > 0 && !opening.isPresent;
  const reportHidden = useEffectEvent(() => onHidden?.());
  useEffect(() => {
    if (hasClosed) reportHidden();
  }, [hasClosed]);

  // Whoever opened it learns that it is closed, and can open it again.
  const fail = () => {
    showError(translate(AppStrings.APP_REQUEST_FAILED));
    rest.onBack?.();
    setOpening(last => ({ ...last, isPresent: false }));
  };

  if (!opening.isPresent) return null;
  return (
    // The key gives each opening a fresh state and the top of the stack, even while the last one is still closing.
    <Portal
      key={opening.count}
      {...rest}
      isVisible={isVisible}
      onHidden={() => setOpening(last => ({ ...last, isPresent: last.isVisible }))}
    >
      <Boundary onFailure={fail}>{content}</Boundary>
    </Portal>
  );
}

function Portal({ kind, isVisible, duration, onBack, onHideAll, onHidden, children }: Props) {
  const id = useId();
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  const isRouteFocused = useIsRouteFocused();
  const [progress] = useState(() => new Animated.Value(0));

  const finish = useEffectEvent(() => onHidden?.());
  useEffect(() => {
    const easing = Easing.out(Easing.cubic);
    Animated.timing(progress, {
      toValue: isVisible ? 1 : 0,
      duration,
      easing,
      useNativeDriver: USE_NATIVE_DRIVER,
    }).start();
    if (isVisible) return undefined;
    // A timer, since the animation stands still in a window that isn't visible.
    const timer = setTimeout(finish, duration);
    return () => clearTimeout(timer);
  }, [isVisible, duration, progress]);

  useLayoutEffect(() => {
    const state = !isRouteFocused ? 'covered' : isVisible ? 'open' : 'closing';
    const node = (
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>
          <PresenceContext value={{ isOpen: state === 'open', isClosing: !isVisible, progress }}>
            {children}
          </PresenceContext>
        </NavigationRouteContext>
      </NavigationContext>
    );
    putOnStack({ id, kind, state, onBack, onHideAll, node });
  }, [id, kind, isVisible, isRouteFocused, onBack, onHideAll, navigation, route, progress, children]);

  useLayoutEffect(() => () => takeOffStack(id), [id]);

  return null;
}

/** True outside of any route, too. */
function useIsRouteFocused() {
  const navigation = use(NavigationContext);
  return useSyncExternalStore(
    onChange => {
      const stops = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)];
      return () => stops.forEach(stop => stop?.());
    },
    () => navigation?.isFocused() ?? true,
  );
}
