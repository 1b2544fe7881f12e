// Each result is frozen (not deeply), which keeps Immer from walking through thousands of records.
import { freeze } from '@reduxjs/toolkit';
import type { Id, Post, PostsPage, PostState } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { withoutDoubles } from '@/kit/list/rows';

export interface LoadedPosts extends PostsPage {
  /** The state of the listed posts; empty for all states. */
  listOf?: PostState | '';
  isNarrowed?: boolean;
  /** The list was loaded by pages. Without this flag, it holds the posts of a range of days. */
  isPaged?: boolean;
}

const holds = ({ posts }: PostsPage, id: Id) => posts.some(post => sameId(post.id, id));
const joined = (...lists: (readonly Post[])[]) => withoutDoubles(lists.flat(), ({ id }) => id);

/**
 * The held posts with the page. A first page replaces them all, but one that renews the list leaves those of the pages
 * behind it, so that the reader keeps their place. Not if the total tells that posts have come or gone there: nobody
 * knows which, and the list would end too early.
 */
export function withPage(
  held: PostsPage = { posts: [], total: 0 },
  { posts, total = 0 }: PostsPage,
  page: number,
  isRenewal?: boolean,
) {
  if (page > 0) return joined(held.posts, posts);
  const last = posts.findLast(({ id }) => holds(held, id));
  const renewed = joined(posts, held.posts.slice(held.posts.findIndex(({ id }) => id === last?.id) + 1));
  const isWhole = renewed.length - held.posts.length === total - (held.total ?? 0);
  return isRenewal && isWhole ? renewed : joined(posts);
}

export function withoutPosts<List extends PostsPage>(list: List, ids: readonly Id[]): List {
  const posts = list.posts.filter(post => !ids.some(id => sameId(id, post.id)));
  const removed = list.posts.length - posts.length;
  return removed === 0 ? list : freeze({ ...list, posts, total: list.total && list.total - removed });
}

/** Inserts the post before the first one that goes out later: the list shows the days in the order of its posts. */
function atItsTime(others: Post[], moved: Post) {
  const timeOf = ({ scheduled_at }: Post) => Date.parse(scheduled_at ?? '');
  const next = others.findIndex(post => timeOf(post) > timeOf(moved));
  return next < 0 ? [...others, moved] : [...others.slice(0, next), moved, ...others.slice(next)];
}

/**
 * A post that has left the state of the list leaves the list like a deleted one. The service no longer counts it, so
 * the pages have moved up by one.
 */
export function withChange(list: LoadedPosts, changed: Post): LoadedPosts {
  const former = list.posts.find(({ id }) => sameId(id, changed.id));
  if (!former) return list;
  const hasLeft = list.listOf && changed.state !== former.state && !changed.state.startsWith(list.listOf);
  if (hasLeft) return withoutPosts(list, [changed.id]);
  const hasMoved = !list.isPaged && changed.scheduled_at !== former.scheduled_at;
  const others = list.posts.filter(post => post !== former);
  const posts = hasMoved ? atItsTime(others, changed) : list.posts.map(post => (post === former ? changed : post));
  return freeze({ ...list, posts });
}

/**
 * Changes the post, or adds it to a list of its state. `total` may have counted it already, but grows all the same: the
 * next page corrects a total that is too large, but would never be asked for if it were too small.
 */
export function withPost(list: LoadedPosts, post: Post): LoadedPosts {
  if (holds(list, post.id)) return withChange(list, post);
  if (list.isNarrowed || !post.state.startsWith(list.listOf ?? '')) return list;
  const posts = list.isPaged ? [...list.posts, post] : atItsTime(list.posts, post);
  return freeze({ ...list, posts, total: list.total && list.total + 1 });
}
