import type { StackNavigationOptions } from '@react-navigation/stack';
import { Easing } from 'react-native';
import { isBrowser, isIOS } from '@/device/platform';

/** The browser's default grows from the centre. A list that measures itself meanwhile would stay too narrow. */
export const fromTheSide: StackNavigationOptions = { animation: isBrowser ? 'slide_from_right' : 'default' };

/** No swipe closes it: that would fight with the lists and editors inside. */
export const fromTheBottom: StackNavigationOptions = { animation: 'slide_from_bottom', gestureEnabled: false };

const glide = (duration: number) =>
  ({ animation: 'timing', config: { duration, easing: Easing.out(Easing.cubic) } }) as const;

/** For the drawer, which is opened too often for the library's half second. */
export const fromTheLeft: StackNavigationOptions = {
  animation: 'slide_from_left',
  transitionSpec: { open: glide(280), close: glide(220) },
  cardStyleInterpolator: ({ current, layouts }) => ({
    cardStyle: {
      transform: [
        { translateX: current.progress.interpolate({ inputRange: [0, 1], outputRange: [-layouts.screen.width, 0] }) },
      ],
    },
  }),
};

/** The screen beneath stays in sight. */
export const seeThrough: StackNavigationOptions = {
  presentation: 'transparentModal',
  animation: 'fade',
  cardShadowEnabled: false,
};

/**
 * Replaces every other transition for a user who wants less movement. Without any transition, the library also takes
 * away the swipe that goes back, so an iPhone fades instead, as iOS itself does then.
 */
export const withoutMotion: StackNavigationOptions = isIOS
  ? { animation: 'fade', gestureDirection: 'horizontal', transitionSpec: undefined, cardStyleInterpolator: undefined }
  : { animation: 'none' };
