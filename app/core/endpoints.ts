import type { AccountType, Id, Network } from '@/foundation/records';
import { encodeQuery, pathOf } from './request/address';

export { pathOf };

export const httpMethods = { get: 'get', post: 'post', put: 'put', delete: 'delete', patch: 'patch' } as const;

const api = (...parts: (Id | undefined)[]) => pathOf('/api/v1', ...parts);

const workspaceAccount = (workspaceId: Id, accountId: Id, word?: string) =>
  api('workspaces', workspaceId, 'accounts', accountId, word);

/** Every path of the service. Extend an entry with `pathOf`, which makes each value safe, never with a template. */
export const endpoints = {
  // Sign-in, sign-up and release check
  signIn: '/api/v1/auth/mobile/sign_in',
  socialSignIn: '/api/v1/oauth/authenticate',
  signUp: '/api/v1/auth/mobile/sign_up',
  refreshToken: '/api/v1/auth/mobile/token',
  verifyEmail: '/api/v1/auth/mobile/verify',
  sendEmailForConfirmation: '/api/v1/auth/mobile/email',
  resendCode: '/api/v1/auth/mobile/resend',
  fcmToken: '/api/v1/auth/mobile/fcm_token',
  mobileReleases: '/api/v1/mobile/releases',
  updateWorkspaceId: (userId: Id) => api('users', userId, 'default_workspace'),

  // Profile, security and settings
  users: '/api/v1/users',
  updateProfile: '/api/v1/users/update_profile',
  updateUserSettings: '/api/v1/users/update_user_settings',
  cancelEmailChange: '/api/v1/users/cancel_email_change',
  reconfirmEmail: '/api/v1/users/reconfirm_email',
  resetPassword: '/api/v1/users/reset_password',
  savedDevices: '/api/v1/saved_devices',
  settings: '/api/v1/settings',
  notificationSettings: '/api/v1/settings/notifications',
  sendFeedback: '/api/v1/settings/bonus/feedback',

  // Workspaces, members, groups and labels
  workspaces: '/api/v1/workspaces',
  homeWidgets: '/api/v1/workspaces/home_widgets',
  members: (workspaceId: Id, userId?: Id) => api('workspaces', workspaceId, 'members', userId),
  resendInvitation: (userId: Id) => api('users', userId, 'resend_invite'),
  groups: '/api/v1/groups',
  labels: '/api/v1/labels',

  // Social accounts and their connection
  accounts: '/api/v1/accounts',
  deleteAccount: (workspaceId: Id, accountId: Id) => workspaceAccount(workspaceId, accountId),
  reauthorize: (provider: Network, accountId: Id) => api('accounts', provider, accountId, 'reauthenticate'),
  accountConnectionRedirectUrl: (provider: Network, type: AccountType) =>
    `${api('accounts', 'connect', provider)}?${encodeQuery({ type, reauthorize: false, follow: true, user_agent: 'mobile' })}`,
  reauthAccountConnectionRedirectUrl: (provider: Network, type: AccountType, accountId: Id | undefined) =>
    `${api('accounts', 'connect', provider)}?${encodeQuery({ type, reauthorize: true, account_id: accountId, user_agent: 'mobile' })}`,
  facebookAccounts: '/api/v1/accounts/facebook',
  instagramAccounts: '/api/v1/accounts/instagram',
  googleAccounts: '/api/v1/accounts/google',
  linkedinAccounts: '/api/v1/accounts/linkedin',
  twitterAccounts: '/api/v1/accounts/twitter',
  pinterestAccounts: '/api/v1/accounts/pinterest',
  youtubeAccounts: '/api/v1/accounts/youtube',
  wordpressAccounts: '/api/v1/accounts/wordpress_oauth',
  tikTokAccounts: '/api/v1/accounts/tiktok',
  telegramAccounts: '/api/v1/accounts/telegram',
  mastodonAccounts: '/api/v1/accounts/mastodon',
  threadsAccounts: '/api/v1/accounts/threads',
  blueskyAccounts: '/api/v1/accounts/bluesky',

  // Settings of one account
  socialAccountImage: (workspaceId: Id, accountId: Id) => workspaceAccount(workspaceId, accountId, 'update_profile'),
  syncSocialAccountInfo: (provider: Network, accountId: Id) => api('accounts', provider, accountId, 'sync_info'),
  syncSocialAccountPosts: (provider: Network, accountId: Id) => api('accounts', provider, accountId, 'sync_posts'),
  autoSyncSocialAccountOptions: (accountId: Id) => api('accounts', accountId, 'auto_sync'),
  duplicateAccountSettings: (workspaceId: Id, accountId: Id) =>
    workspaceAccount(workspaceId, accountId, 'copy_settings'),
  moveWorkspace: (targetWorkspaceId: Id, accountId: Id) =>
    api('workspaces', targetWorkspaceId, 'move_social_account', accountId),
  deleteScheduled: (workspaceId: Id, accountId: Id) => workspaceAccount(workspaceId, accountId, 'delete_scheduled'),
  membersForSocialAccount: (workspaceId: Id, accountId: Id) => workspaceAccount(workspaceId, accountId, 'members'),
  putMembers: (workspaceId: Id, accountId: Id) => workspaceAccount(workspaceId, accountId),
  pinterestDefaultBoard: (accountId: Id) => api('accounts', 'pinterest', accountId, 'default_board'),
  wordpressDefaultAdmin: (provider: Network, accountId: Id) => api('accounts', provider, accountId, 'default_admin'),
  facebookDefaultLocation: (accountId: Id) => api('accounts', 'facebook', accountId, 'default_location'),

  // Posts, notes, approval and comments
  posts: '/api/v1/posts',
  /** A word that follows a post's path. */
  comments: 'comments',
  notes: '/api/v1/notes',
  updateDraftState: (postId: Id) => api('posts', postId, 'update_draft_state'),
  updatePostState: (postId: Id) => api('posts', postId, 'state'),
  destroyPost: (postId: Id) => api('posts', postId, 'destroy_single'),
  reschedulePost: (postId: Id) => api('posts', postId, 'reschedule'),
  postNow: (postId: Id) => api('posts', postId, 'publish_now'),
  approvePost: (postId: Id) => api('posts', postId, 'approve'),
  declinePost: (postId: Id) => api('posts', postId, 'decline'),
  reportPost: (postId: Id) => api('posts', postId, 'report'),
  updateRecurringSettings: (postId: Id) => api('posts', postId, 'recurring'),
  updateRecyclingSettings: (postId: Id) => api('posts', postId, 'recycle'),
  recyclePredictions: '/api/v1/posts/recycle_predictions',
  timeslots: '/api/v1/timeslots',
  holidays: '/api/v1/holidays',

  // Composer
  postsSchedule: '/api/v1/posts/schedule',
  preview: '/api/v1/posts/schedule/preview',
  links: '/api/v1/posts/links',
  mentions: '/api/v1/mentions',
  mentionsForPostMembers: '/api/v1/mentions/post_members',
  x_communities: '/api/v1/mentions/twitter_communities',
  hashtags: '/api/v1/hashtags',
  signatures: (workspaceId: Id) => api('workspaces', workspaceId, 'signatures'),
  locations: (provider: Network) => api('locations', provider),
  mediaOptions: (workspaceId: Id) => api('workspaces', workspaceId, 'media_options'),
  editMediaOptions: (postId: Id) => api('posts', postId, 'media_options'),
  editAutoshareOptions: (postId: Id) => api('callbacks', postId, 'share'),
  delete: (postId: Id) => api('callbacks', postId, 'delete'),
  editFollowUpComments: (postId: Id) => api('callbacks', postId, 'comments'),
  /** Takes a query that is encoded already. */
  getAutoScheduleOptions: (query: string) => `/api/v1/timeslot_labels?${query}`,
  ai: '/api/v1/ai/text',
  aiImage: '/api/v1/ai/image',
  urlToDataUri: '/api/v1/media/url_to_data_uri',
  uploadDataUri: '/api/v1/media/upload_data_uri',
  uploadMediaFromLibrary: '/api/v1/media/from-library',

  // Media library
  media: '/api/v1/media',
  saveMedia: (mediaId: Id) => api('media', mediaId),
  mediaFavorite: '/api/v1/media/favorite',
  mediaFromUrl: '/api/v1/media/from-url',

  // Notifications
  notifications: '/api/v1/notifications',
  notificationsClearUnread: '/api/v1/notifications/read',
  deleteNotification: (id: Id) => api('notifications', id),
  clearAllNotifications: '/api/v1/notifications/clear',

  // Analytics: `pathOf(endpoints.analytics, account?.id, endpoints.bestTimes)`
  analytics: '/api/v1/analytics',
  charts: 'charts',
  sync: 'sync',
  export: 'export',
  chartData: 'chart_data',
  bestTimes: 'best_times',
  postInsights: 'post_insights',
  hashtagInsights: 'hashtag_insights',
  hashtagPerformingPosts: 'hashtag_performing_posts',
  competitors: '/api/v1/competitors',

  // Explore
  news: '/api/v1/content/search',
  queries: '/api/v1/content_queries',
  rssFeeds: '/api/v1/rss_feeds',
  rssWorkspaceItems: '/api/v1/rss_feeds/workspace_rss_items',
  deleteRssItem: '/api/v1/rss_feeds/delete_rss_items',
  markUsedRssItem: '/api/v1/rss_feeds/mark_used_rss_items',
  trendingPosts: '/api/v1/trending_posts',

  // Tools lie directly under the base address.
  downloadMedia: 'tools/media',
  aiToolsConfig: 'tools/ai_configs',
  aiToolsSubmit: 'tools/ai',

  // Server jobs and the real-time channel
  longPolling: (jobId: Id) => api('job_status', jobId),
  /** A whole address. The host may bring its own "ws://" or "wss://". */
  actionCableURL: (host: string, userId: Id) =>
    `${/^wss?:\/\//i.test(host) ? '' : 'wss://'}${host.replace(/\/+$/, '')}/cable?${encodeQuery({ id: userId })}`,
} as const;
