import { act, renderHook } from '@testing-library/react-native';
import { useStepper } from './useStepper';

test('behind the last post comes the next page, and a post that leaves the list stays on screen', async () => {
  let arrive = (_hasCome: boolean) => {};
  const loadMore = () => new Promise<boolean>(resolve => (arrive = resolve));
  const open = { posts: ['a', 'b'], index: 1, hasMore: true, loadMore };
  const { result, rerender } = renderHook(useStepper<string>, { initialProps: open });
  const press = (step: 'previous' | 'next') => act(() => result.current[step]());

  press('next');
  expect(result.current).toMatchObject({ post: undefined, isWaiting: true });
  press('previous');
  expect(result.current).toMatchObject({ post: 'b', isWaiting: false });
  press('next');
  rerender({ ...open, posts: ['a', 'b', 'c'], hasMore: false });
  await act(async () => arrive(true));
  expect(result.current).toMatchObject({ post: 'c', hasNext: false });

  press('previous');
  rerender({ ...open, posts: ['a', 'c'], hasMore: false });
  expect(result.current).toMatchObject({ post: 'b', hasPrevious: true });
});
