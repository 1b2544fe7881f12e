import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { isIOS } from '@/device/platform';
import { hideSplash } from '@/device/splash';
import { AppStrings } from '@/i18n';
import { Touchable } from '../base/Touchable';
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

test('a screen reader goes to the title of a route that opens, and back to what opened it', async () => {
  jest.useFakeTimers();
  const read = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');
  const Settings = () => <Touchable testID="opener" onPress={() => navigate('AccountScreen')} />;
  const Screen = () => <Text>Here</Text>;
  render(
    <NavigationContainer ref={navigationRef}>
      <RouteStack
        routes={{
          SettingsScreen: { screen: Settings, title: AppStrings.NAVIGATION_SETTINGS },
          AccountScreen: { screen: Screen, title: AppStrings.NAVIGATION_ACCOUNTS },
        }}
      />
    </NavigationContainer>,
  );
  const settle = () => act(() => jest.advanceTimersByTimeAsync(2000));
  const last = () => read.mock.lastCall?.[0];
  await settle();

  fireEvent.press(screen.getByTestId('opener'), { currentTarget: 'the opener' });
  await settle();
  expect(last()).toHaveProperty('props.children', 'Accounts');
  await act(async () => navigationRef.goBack());
  await settle();
  expect(last()).toBe('the opener');
});
