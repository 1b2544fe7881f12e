import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { isIOS } from '@/device/platform';
import { hideSplash } from '@/device/splash';
import { navigate, navigationRef } from './navigationRef';
import { RouteStack } from './RouteStack';

jest.mock('@/device/splash');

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

test('a route that throws, be it a whole navigator, shows its failure in place of an empty window', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const Screen = () => {
    throw new Error('No workspace');
  };
  render(
    <NavigationContainer>
      <RouteStack routes={{ RootNavigation: { screen: Screen } }} />
    </NavigationContainer>,
  );
  expect(await screen.findByText('Try again')).toBeTruthy();
  expect(hideSplash).toHaveBeenCalled();
});
