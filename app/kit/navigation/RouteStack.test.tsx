import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { isIOS } from '@/device/platform';
import { navigate, navigationRef } from './navigationRef';
import { RouteStack } from './RouteStack';

test('an iPhone goes back by a swipe also for a user who wants less movement', async () => {
  // The transitions stay at their beginning.
  jest.useFakeTimers();
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(true);
  const Screen = () => <Text>Here</Text>;
  render(
    <NavigationContainer ref={navigationRef}>
      <RouteStack routes={{ SettingsScreen: { screen: Screen }, AccountScreen: { screen: Screen } }} />
    </NavigationContainer>,
  );
  await act(async () => navigate('AccountScreen'));
  const cards = screen.UNSAFE_root.findAll(({ props }) => 'gestureEnabled' in props && 'onGestureBegin' in props);
  expect(cards.map(({ props }) => props.gestureEnabled)).toEqual([false, isIOS]);
});
