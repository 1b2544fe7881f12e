import { act, renderHook } from '@testing-library/react-native';
import { useStepper } from './useStepper';

const postsOf = (...ids: number[]) => ids.map(id => ({ id, text: `${id} of ${ids.length}` }));

function open(ids: number[], index: number) {
  const hook = renderHook(useStepper<ReturnType<typeof postsOf>[number]>, {
    initialProps: { posts: postsOf(...ids), index, hasMore: false },
  });
  return {
    reload: (...posts: number[]) => hook.rerender({ posts: postsOf(...posts), index, hasMore: false }),
    press: (step: 'previous' | 'next') => act(() => hook.result.current[step]()),
    shown: () => hook.result.current.post?.text,
    ways: () => [hook.result.current.hasPrevious, hook.result.current.hasNext],
  };
}

test('a post stays on screen when its list has changed, and leads to those that are beside it by then', () => {
  const { reload, press, shown, ways } = open([1, 2, 3], 1);
  reload(9, 1, 2, 3);
  expect(shown()).toBe('2 of 4');
  press('next');
  expect(shown()).toBe('3 of 4');

  reload(9, 1, 2);
  expect([shown(), ...ways()]).toEqual(['3 of 4', true, false]);
  press('previous');
  expect(shown()).toBe('2 of 3');
});
