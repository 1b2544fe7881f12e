/** Local storage. Values pass through JSON. */
export const asyncStorageKeys = {
  isSignedIn: 'isSignedIn',
  /** True while the device is still registered for the push messages of a session which is over. */
  hasOldPushRegistration: 'hasOldPushRegistration',
  /** The post that is open behind the system's camera or picker. */
  openPost: 'openPost',
  latestOptionalAppVersionShown: 'latestOptionalAppVersionShown',
  trendingPostsInappropriateContentUsers: 'trendingPostsInappropriateContentUsers',
  trendingPostsInappropriateContentPosts: 'trendingPostsInappropriateContentPosts',
  /** Missing counts as true. */
  showTimeslots: 'showTimeslots',
  /** The view that was last chosen for the posts tab. */
  calendarMode: 'CALENDAR_MODE',
  /** True once the tutorial of reminder posts is turned off. */
  hasSeenInfoPopup: 'HAS_SEEN_INFO_POPUP',
} as const;

/** The secure store. Each entry holds one text. */
export const keychainKeys = {
  authorizationToken: 'authorizationToken',
  refreshToken: 'refreshToken',
  kavoriWorkspaceId: 'kavoriWorkspaceId',
  /** The push token that the service has last accepted from this user. */
  acceptedPushToken: 'acceptedPushToken',
} as const;

/** Local storage: true once the user has been asked for a store review. */
export const HAS_REVIEWED = 'HAS_REVIEWED';
