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
  // The post itself is held too, so that it stays on screen when it leaves the list: its author may have been blocked.
  const [shown, setShown] = useState({ post: posts[index], place: index });
  const [isLoading, setIsLoading] = useState(false);
  // The awaited page may have brought nothing.
  const place = isLoading ? shown.place : Math.min(shown.place, posts.length - 1);
  const post = shown.post ?? posts[place];
  const isWaiting = isLoading && !post;
  const show = (next: number) => setShown({ post: posts[next], place: next });

  async function loadPage() {
    setIsLoading(true);
    const hasCome = await loadMore?.();
    setIsLoading(false);
    if (!hasCome) showError(firstError(undefined));
  }

  return {
    post,
    isWaiting,
    hasPrevious: place > 0,
    hasNext: place < posts.length - 1 || (hasMore && loadMore !== undefined),
    previous: () => show(place - 1),
    next() {
      show(place + 1);
      if (place === posts.length - 1 && !isLoading) void loadPage();
    },
  };
}
