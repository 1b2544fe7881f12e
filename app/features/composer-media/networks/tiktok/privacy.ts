import type { TikTokPrivacy } from '@/foundation/records';
import { AppStrings, type TextKey } from '@/i18n';

export const humanizeTikTokOptions: Record<TikTokPrivacy, TextKey> = {
  PUBLIC_TO_EVERYONE: AppStrings.NEW_POST_PUBLIC_TO_EVERYONE_TIKTOK_OPTION,
  FOLLOWER_OF_CREATOR: AppStrings.NEW_POST_FOLLOWER_OF_CREATOR_TIKTOK_OPTION,
  MUTUAL_FOLLOW_FRIENDS: AppStrings.NEW_POST_MUTUAL_FOLLOW_FRIENDS_TIKTOK_OPTION,
  SELF_ONLY: AppStrings.NEW_POST_SELF_ONLY_TIKTOK_OPTION,
};
