export { getHomeNews, getHomeQueryNews, getQueries } from './actions/news';
export { getHomeRssItems } from './actions/rss';
export { getHomeTrendingPosts } from './actions/trending';
export { articleKey } from './articles/articleKey';
export { NewsItem } from './articles/NewsItem';
export { getHomeTrendingPostsSelector } from './trending/selectors';
export { trendingPicture } from './trending/trendingPicture';
