import { act, render, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { Provider } from 'react-redux';
import { createAppStore } from '@/shell/root/createAppStore';
import { Text } from '../base/Text';
import { PagedList, usePaging } from '.';

require('@shopify/flash-list/jestSetup');

test('only a pull shows the spinner at the top, and it goes even when the call is dropped', async () => {
  const answers: ((result: object | undefined) => void)[] = [];
  function Names() {
    const paging = usePaging({ load: () => new Promise(answer => answers.push(answer)) });
    return <PagedList items={['Maya']} keyOf={String} paging={paging} renderItem={name => <Text>{name}</Text>} />;
  }
  render(
    <Provider store={createAppStore().store}>
      <Names />
    </Provider>,
  );
  const control = () => screen.UNSAFE_getByType(RefreshControl).props;

  expect(control().refreshing).toBe(false);
  // A name that is held from an earlier load isn't shown as the answer to this one.
  expect(screen.queryByText('Maya')).toBeNull();
  await act(async () => answers[0]?.({ type: 'GET_MEMBERS_SUCCESS' }));

  await act(async () => control().onRefresh());
  expect(control().refreshing).toBe(true);
  await act(async () => answers[1]?.(undefined));
  expect(control().refreshing).toBe(false);
  expect(screen.getByText('Maya')).toBeTruthy();
});
