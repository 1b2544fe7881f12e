import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { getAccounts } from '@/core/actions/accounts';
import { launchSignedIn } from '@/core/testing';
import { AccountsScreen } from './AccountsScreen';

require('@shopify/flash-list/jestSetup');

const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };

test('accounts that could not be loaded are offered again, and not called missing', async () => {
  const { store, dispatch, service } = await launchSignedIn();
  void dispatch(getAccounts());
  await (await service.next()).answer({}, { status: 500 });
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <AccountsScreen {...({} as Parameters<typeof AccountsScreen>[0])} />
      </SafeAreaProvider>
    </Provider>,
  );
  expect(screen.queryByText(/no social accounts/)).toBeNull();

  fireEvent.press(screen.getByText('Try again'), { currentTarget: undefined });
  await act(async () => (await service.next()).answer([]));
  expect(screen.getByText(/no social accounts/)).toBeTruthy();
});
