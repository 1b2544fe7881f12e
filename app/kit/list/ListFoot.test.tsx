import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createAppStore } from '@/shell/root/createAppStore';
import { ListFoot } from './ListFoot';
import type { Paging } from './usePaging';

test('a further page that has failed is offered again only while nothing loads', () => {
  const load = { more: async () => true, reload: async () => {} };
  const failed: Paging = { key: '', loading: null, failed: 'more', answers: 1, hasMore: true, ...load };
  const { store } = createAppStore();
  const foot = (paging: Paging) => (
    <Provider store={store}>
      <ListFoot paging={paging} />
    </Provider>
  );
  render(foot(failed));
  expect(screen.getByRole('button')).toBeTruthy();
  screen.rerender(foot({ ...failed, loading: 'renewal' }));
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByLabelText('Loading')).toBeTruthy();
});
