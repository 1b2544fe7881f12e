import { AppStrings, type TextKey } from '@/i18n';
import type { MediaType, Network, PostKind } from '../records';
import type { ByProvider } from './networks';
import type { PollNetwork } from './networkTraits';

/** A message without a severity is an error. */
export const errorType = { error: 0, warning: 1 } as const;

/** One message, or one for each post kind where the network's kinds take different media. */
type MediaError = TextKey | Partial<Record<PostKind, TextKey>>;

/** Null: the network refuses none. */
export const mediaErrors: Record<MediaType, Record<Network, MediaError | null> & { reddit?: MediaError }> = {
  photo: {
    facebook: {
      post: AppStrings.MEDIA_PHOTO_FACEBOOK_POST_ERROR,
      reel: AppStrings.MEDIA_PHOTO_FACEBOOK_REEL_ERROR,
      story: AppStrings.MEDIA_PHOTO_FACEBOOK_STORY_ERROR,
    },
    twitter: AppStrings.MEDIA_PHOTO_TWITTER_ERROR,
    linkedin: null,
    pinterest: null,
    google: AppStrings.MEDIA_PHOTO_GOOGLE_ERROR,
    instagram: {
      post: AppStrings.MEDIA_PHOTO_INSTAGRAM_POST_ERROR,
      reel: AppStrings.MEDIA_PHOTO_INSTAGRAM_REEL_ERROR,
      story: AppStrings.MEDIA_PHOTO_INSTAGRAM_STORY_ERROR,
    },
    youtube: {
      video: AppStrings.MEDIA_PHOTO_YOUTUBE_VIDEO_ERROR,
      short: AppStrings.MEDIA_PHOTO_YOUTUBE_SHORT_ERROR,
    },
    wordpress_basic: null,
    wordpress_oauth: null,
    tiktok: AppStrings.MEDIA_PHOTO_TIKTOK_ERROR,
    telegram: AppStrings.MEDIA_PHOTO_TELEGRAM_ERROR,
    mastodon: null,
    threads: AppStrings.MEDIA_PHOTO_THREADS_ERROR,
    bluesky: null,
  },
  gif: {
    facebook: {
      reel: AppStrings.MEDIA_GIF_FACEBOOK_REEL_ERROR,
      story: AppStrings.MEDIA_GIF_FACEBOOK_STORY_ERROR,
    },
    twitter: AppStrings.MEDIA_GIF_TWITTER_ERROR,
    mastodon: AppStrings.MEDIA_GIF_MASTODON_ERROR,
    reddit: AppStrings.MEDIA_GIF_REDDIT_ERROR,
    linkedin: AppStrings.MEDIA_GIF_LINKEDIN_ERROR,
    pinterest: AppStrings.MEDIA_GIF_PINTEREST_ERROR,
    google: AppStrings.MEDIA_GIF_GOOGLE_ERROR,
    instagram: {
      post: AppStrings.MEDIA_GIF_INSTAGRAM_POST_ERROR,
      reel: AppStrings.MEDIA_GIF_INSTAGRAM_REEL_ERROR,
      story: AppStrings.MEDIA_GIF_INSTAGRAM_STORY_ERROR,
    },
    youtube: {
      video: AppStrings.MEDIA_GIF_YOUTUBE_VIDEO_ERROR,
      short: AppStrings.MEDIA_GIF_YOUTUBE_SHORT_ERROR,
    },
    wordpress_basic: null,
    wordpress_oauth: null,
    tiktok: AppStrings.MEDIA_GIF_TIKTOK_ERROR,
    telegram: AppStrings.MEDIA_GIF_TELEGRAM_ERROR,
    threads: AppStrings.MEDIA_GIF_THREADS_ERROR,
    bluesky: AppStrings.MEDIA_GIF_BLUESKY_ERROR,
  },
  video: {
    facebook: {
      post: AppStrings.MEDIA_VIDEO_FACEBOOK_POST_ERROR,
      reel: AppStrings.MEDIA_VIDEO_FACEBOOK_REEL_ERROR,
      story: AppStrings.MEDIA_VIDEO_FACEBOOK_STORY_ERROR,
    },
    twitter: AppStrings.MEDIA_VIDEO_TWITTER_ERROR,
    mastodon: AppStrings.MEDIA_VIDEO_MASTODON_ERROR,
    threads: AppStrings.MEDIA_VIDEO_THREADS_ERROR,
    linkedin: AppStrings.MEDIA_VIDEO_LINKEDIN_ERROR,
    pinterest: AppStrings.MEDIA_VIDEO_PINTEREST_ERROR,
    google: AppStrings.MEDIA_VIDEO_GOOGLE_ERROR,
    instagram: {
      post: AppStrings.MEDIA_VIDEO_INSTAGRAM_POST_ERROR,
      reel: AppStrings.MEDIA_VIDEO_INSTAGRAM_REEL_ERROR,
      story: AppStrings.MEDIA_VIDEO_INSTAGRAM_STORY_ERROR,
    },
    youtube: {
      video: AppStrings.MEDIA_VIDEO_YOUTUBE_VIDEO_ERROR,
      short: AppStrings.MEDIA_VIDEO_YOUTUBE_SHORT_ERROR,
    },
    wordpress_basic: null,
    wordpress_oauth: null,
    tiktok: AppStrings.MEDIA_VIDEO_TIKTOK_ERROR,
    telegram: AppStrings.MEDIA_VIDEO_TELEGRAM_ERROR,
    bluesky: AppStrings.MEDIA_VIDEO_BLUESKY_ERROR,
  },
};

/** Null: a post with more photos than the network takes gets no warning. */
export const mediaWarningsDict: Record<'photo' | 'video' | 'backgrounds' | 'polls', ByProvider<TextKey | null>> = {
  photo: {
    facebook: AppStrings.MEDIA_PHOTO_FACEBOOK_WARNING,
    twitter: AppStrings.MEDIA_PHOTO_TWITTER_WARNING,
    linkedin: AppStrings.MEDIA_PHOTO_LINKEDIN_WARNING,
    pinterest: AppStrings.MEDIA_PHOTO_PINTEREST_WARNING,
    google: AppStrings.MEDIA_PHOTO_GOOGLE_WARNING,
    instagram: AppStrings.MEDIA_PHOTO_INSTAGRAM_WARNING,
    youtube: null,
    wordpress_basic: null,
    wordpress_oauth: null,
    tiktok: AppStrings.MEDIA_PHOTO_TIKTOK_WARNING,
    telegram: null,
    mastodon: AppStrings.MEDIA_PHOTO_MASTODON_WARNING,
    threads: AppStrings.MEDIA_PHOTO_THREADS_WARNING,
    bluesky: AppStrings.MEDIA_PHOTO_BLUESKY_WARNING,
  } satisfies Record<Network, TextKey | null>,
  video: {},
  backgrounds: {
    facebook: AppStrings.MEDIA_BACKGROUNDS_FACEBOOK_WARNING,
  },
  polls: {
    linkedin: AppStrings.MEDIA_POLLS_LINKEDIN_WARNING,
    twitter: AppStrings.MEDIA_POLLS_TWITTER_WARNING,
    mastodon: AppStrings.MEDIA_POLLS_MASTODON_WARNING,
  } satisfies Record<PollNetwork, TextKey>,
};
