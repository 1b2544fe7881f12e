import type { StackNavigationOptions } from '@react-navigation/stack';

export const fromTheSide: StackNavigationOptions = { animation: 'default' };

/** No swipe closes it: that would fight with the lists and editors inside. */
export const fromTheBottom: StackNavigationOptions = { animation: 'slide_from_bottom', gestureEnabled: false };

export const fromTheLeft: StackNavigationOptions = {
  animation: 'slide_from_left',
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
