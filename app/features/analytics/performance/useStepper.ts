import { useState } from 'react';
import { firstError } from '@/core/request';
import { showError } from '@/foundation/banners';
import type { Id } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';

interface Options<Post> {
  /** As they are now: a page that arrives makes the list longer, and a reload can change it altogether. */
  posts: readonly Post[];
  /** Of the post that is shown first. */
  index: number;
  hasMore: boolean;
  /** The `paging.more` of the list that the user came from. */
  loadMore?: () => Promise<boolean>;
}

export type Stepper = Omit<ReturnType<typeof useStepper>, 'post'>;

/** Walks through a paged list. There is no `post` while the next page is awaited. */
export function useStepper<Post extends { id: Id }>({ posts, index, hasMore, loadMore }: Options<Post>) {
  const [shown, setShown] = useState({ post: posts[index], place: index });
  const [isLoading, setIsLoading] = useState(false);
  const [isNextWanted, setIsNextWanted] = useState(false);

  const found = posts.findIndex(({ id }) => sameId(id, shown.post?.id));
  // A post that has left the list stays on screen, between those that were beside it.
  const gap = Math.min(shown.place, posts.length);
  const [before, after] = found < 0 ? [gap - 1, gap] : [found - 1, found + 1];
  const isLast = after === posts.length;
  const show = (place: number) => setShown({ post: posts[place], place });

  // The awaited page has come, or never will.
  if (isNextWanted && !(isLast && isLoading)) {
    setIsNextWanted(false);
    if (!isLast) show(after);
  }

  async function loadPage() {
    setIsLoading(true);
    const hasCome = await loadMore?.();
    setIsLoading(false);
    if (!hasCome) showError(firstError(undefined));
  }

  return {
    post: isNextWanted ? undefined : (posts[found] ?? shown.post),
    isWaiting: isNextWanted,
    hasPrevious: isNextWanted || before >= 0,
    hasNext: !isLast || (hasMore && loadMore !== undefined),
    previous: () => (isNextWanted ? setIsNextWanted(false) : show(before)),
    next() {
      if (!isLast) return show(after);
      setIsNextWanted(true);
      if (!isLoading) void loadPage();
    },
  };
}
