import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState, type ReactNode } from 'react';
import { AccessibilityInfo } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { currentBanner } from '@/foundation/banners';
import { confirm } from '@/foundation/dialogs';
import { createAppStore } from '@/shell/root/createAppStore';
import { Text } from '../base/Text';
import { Touchable } from '../base/Touchable';
import { navigate, navigationRef } from '../navigation/navigationRef';
import { RouteStack } from '../navigation/RouteStack';
import { ActionSheet } from './ActionSheet';
import { OverlayHost } from './OverlayHost';
import { PopUp } from './PopUp';
import { useOverlay } from './useOverlay';

const mockBackHandlers: (() => boolean)[] = [];
jest.mock('@/device/backButton', () => ({
  onBackButton(handler: () => boolean) {
    mockBackHandlers.unshift(handler);
    return () => mockBackHandlers.splice(mockBackHandlers.indexOf(handler), 1);
  },
}));

const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 47, bottom: 34, left: 0, right: 0 } };
// Before the store is made, so that no real timer outlasts the test.
jest.useFakeTimers();
const { store } = createAppStore();

/** The app around an overlay host. */
const App = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <Provider store={store}>
      <OverlayHost>{children}</OverlayHost>
    </Provider>
  </SafeAreaProvider>
);

function Example({ isBusy }: { isBusy: boolean }) {
  const [hasSheet, setHasSheet] = useState(true);
  return (
    <App>
      <Text>Screen</Text>
      <ActionSheet isVisible={hasSheet} onHide={() => setHasSheet(false)} title="Sheet" />
      <PopUp isVisible={isBusy} title="Busy" />
    </App>
  );
}

/** What a screen reader can reach. */
const reachable = () => ['Screen', 'Sheet', 'Busy', 'Delete?'].filter(text => screen.queryByText(text));

async function pressBack() {
  let isTaken = false;
  await act(async () => void (isTaken = mockBackHandlers.some(handler => handler())));
  await act(() => jest.advanceTimersByTimeAsync(500));
  return isTaken;
}

test('the back button cancels an alert, leaves a pop-up, closes a sheet, and is then the screen’s again', async () => {
  render(<Example isBusy />);
  const onAnswer = jest.fn();
  await act(async () => void confirm('Delete?', undefined, { text: 'Delete' }).then(onAnswer));
  expect(reachable()).toEqual(['Delete?']);

  await pressBack();
  expect(onAnswer).toHaveBeenCalledWith(false);
  expect(await pressBack()).toBe(true);
  expect(reachable()).toEqual(['Busy']);

  screen.rerender(<Example isBusy={false} />);
  expect(reachable()).toEqual(['Sheet']);
  await pressBack();
  expect(reachable()).toEqual(['Screen']);
  expect(await pressBack()).toBe(false);
});

const Title = ({ text }: { text: string | null | undefined }) => <Text>{text!.trim()}</Text>;

test.each([ActionSheet, PopUp])('what can’t be drawn goes alone, says so, and can be opened again', async Layer => {
  jest.spyOn(console, 'error').mockImplementation(() => {});

  function Opener() {
    const overlay = useOverlay<string | null>();
    return (
      <>
        <Text onPress={() => overlay.open(null)}>Screen</Text>
        <Text onPress={() => overlay.open('Sheet')}>Once more</Text>
        <Layer {...overlay.props}>
          <Title text={overlay.value} />
        </Layer>
      </>
    );
  }
  render(<Opener />, { wrapper: App });

  await act(async () => fireEvent.press(screen.getByText('Screen')));
  expect([...reachable(), currentBanner.get()?.kind]).toEqual(['Screen', 'error']);
  await act(async () => fireEvent.press(screen.getByText('Once more')));
  expect(reachable()).toEqual(['Sheet']);
});

test('a screen reader comes back to what opened a sheet, also from a pop-up that followed on it', async () => {
  const read = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');

  function Post() {
    const [sheet, popUp] = [useOverlay(), useOverlay()];
    const editLabels = async () => {
      await sheet.close();
      popUp.open();
    };
    return (
      <>
        <Touchable aria-label="Options" onPress={() => sheet.open()} />
        <ActionSheet {...sheet.props} title="Options">
          <Touchable aria-label="Edit" onPress={editLabels} />
        </ActionSheet>
        <PopUp {...popUp.props} title="Labels">
          <Touchable aria-label="Save" onPress={popUp.hide} />
        </PopUp>
      </>
    );
  }
  render(<Post />, { wrapper: App });

  for (const name of ['Options', 'Edit', 'Save']) {
    fireEvent.press(screen.getByRole('button', { name }), { currentTarget: name });
    await act(() => jest.advanceTimersByTimeAsync(1000));
  }
  expect(read.mock.lastCall?.[0]).toBe('Options');
});

test.each([
  ['the row', true],
  ['the sheet, if the row is gone,', false],
])('where another route has covered a sheet, a screen reader comes back to %s', async (_place, isConnected) => {
  const row = { isConnected };
  const read = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');

  function Calendar() {
    const sheet = useOverlay();
    return (
      <>
        <Touchable aria-label="Day" onPress={() => sheet.open()} />
        <ActionSheet {...sheet.props} title="Posts">
          <Touchable aria-label="Post" onPress={() => navigate('AccountScreen')} />
        </ActionSheet>
      </>
    );
  }
  const Details = () => <Text>Details</Text>;
  render(
    <NavigationContainer ref={navigationRef}>
      <App>
        <RouteStack routes={{ SettingsScreen: { screen: Calendar }, AccountScreen: { screen: Details } }} />
      </App>
    </NavigationContainer>,
  );

  for (const [name, currentTarget] of [
    ['Day', {}],
    ['Post', row],
  ] as const) {
    fireEvent.press(screen.getByRole('button', { name }), { currentTarget });
    await act(() => jest.advanceTimersByTimeAsync(1000));
  }
  read.mockClear();
  await act(async () => navigationRef.goBack());
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(read).toHaveBeenCalled();
  expect(read.mock.lastCall?.[0] === row).toBe(isConnected);
});
