import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import type { Id } from '@/foundation/records';
import { hasId } from '@/foundation/rules/ids';
import type { TrendingPage } from '../actions/trending';

const blockedUsers = (state: RootState) => state.blockedContent.blockedUsers;
const blockedPosts = (state: RootState) => state.blockedContent.blockedPosts;

/** `total` still counts what is blocked. Before the first page there are no `posts`. */
function withoutBlocked(users: readonly Id[], posts: readonly Id[], page: TrendingPage | undefined) {
  const shown = page?.posts.filter(({ id, details }) => !hasId(users, details?.account?.id) && !hasId(posts, id));
  return { ...page, posts: shown };
}

const selectorOf = (page: (state: RootState) => TrendingPage | undefined) =>
  createSelector(blockedUsers, blockedPosts, page, withoutBlocked);

export const getTrendingPostsSelector = selectorOf(state => state.explore.trendingPosts);
export const getHomeTrendingPostsSelector = selectorOf(state => state.explore.homeTrendingPosts);
