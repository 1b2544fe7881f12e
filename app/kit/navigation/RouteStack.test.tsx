import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Animated, Text } from 'react-native';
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

test("a stack's first title is read once the whole stack has come in", async () => {
  jest.useFakeTimers();
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(false);
  // Like an iPhone's springs: an animation takes its time only if it has a way to go.
  const slide = (value: unknown, { toValue }: { toValue: unknown }) => {
    const isThere = (value as { __getValue: () => unknown }).__getValue() === toValue;
    const start: Animated.CompositeAnimation['start'] = done =>
      void setTimeout(() => done?.({ finished: true }), isThere ? 0 : 400);
    return { start, stop: () => {}, reset: () => {} };
  };
  jest.spyOn(Animated, 'spring').mockImplementation(slide);
  jest.spyOn(Animated, 'timing').mockImplementation(slide);
  const read = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');
  const Screen = () => <Text>Here</Text>;
  const Inner = () => (
    <RouteStack routes={{ AccountScreen: { screen: Screen, title: AppStrings.NAVIGATION_ACCOUNTS } }} />
  );
  render(
    <NavigationContainer ref={navigationRef}>
      <RouteStack routes={{ SettingsScreen: { screen: Screen }, SettingsNavigation: { screen: Inner } }} />
    </NavigationContainer>,
  );
  const settle = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  await settle(2000);
  await act(async () => navigate('SettingsNavigation'));
  await settle(300);
  read.mockClear();
  await settle(300);
  expect(read.mock.lastCall?.[0]).toHaveProperty('props.children', 'Accounts');
});
