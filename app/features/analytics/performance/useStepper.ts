import { useState } from 'react';
import { firstError } from '@/core/request';
import { showError } from '@/foundation/banners';

interface Options<Post> {
  /** As they are now: a page that arrives makes the list longer. */
  posts: readonly Post[];
  /** Of the post that is shown first. */
  index: number;
  hasMore: boolean;
  /** The `paging.more` of the list that the user came from. */
  loadMore?: () => Promise<boolean>;
}

export type Stepper = Omit<ReturnType<typeof useStepper>, 'post'>;

/** Walks through a paged list. There is no `post` while the next page is awaited. */
export function useStepper<Post>({ posts, index, hasMore, loadMore }: Options<Post>) {
  const [wanted, setWanted] = useState(index);
  const [isLoading, setIsLoading] = useState(false);
  const last = posts.length - 1;
  const position = isLoading ? wanted : Math.min(wanted, last);
  const isWaiting = isLoading && position > last;

  async function loadPage() {
    setIsLoading(true);
    const hasCome = await loadMore?.();
    setIsLoading(false);
    if (hasCome) return;
    setWanted(held => Math.min(held, last));
    showError(firstError(undefined));
  }

  return {
    post: posts[position],
    isWaiting,
    hasPrevious: position > 0,
    hasNext: position < last || (hasMore && loadMore !== undefined),
    previous: () => setWanted(position - 1),
    next() {
      setWanted(position + 1);
      if (position === last && !isLoading) void loadPage();
    },
  };
}
