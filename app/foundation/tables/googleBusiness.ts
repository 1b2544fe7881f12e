import type { PostKind } from '../records';
import { AppStrings, type TextKey } from '@/i18n';

/** A post's button, kept in the version's `title`. "NO_BUTTON" stores nothing; "CALL" takes no address. */
export const callToActionValues = {
  BOOK: 'BOOK',
  ORDER: 'ORDER',
  SHOP: 'SHOP',
  LEARN_MORE: 'LEARN_MORE',
  SIGN_UP: 'SIGN_UP',
  CALL: 'CALL',
  NO_BUTTON: 'NO_BUTTON',
} as const;

type CallToAction = keyof typeof callToActionValues;

/** In menu order. */
export const CallToActionOption: Record<CallToAction, TextKey> = {
  BOOK: AppStrings.NEW_POST_BOOK,
  ORDER: AppStrings.NEW_POST_ORDER,
  SHOP: AppStrings.NEW_POST_SHOP,
  LEARN_MORE: AppStrings.NEW_POST_LEARN_MORE,
  SIGN_UP: AppStrings.NEW_POST_SIGN_UP,
  CALL: AppStrings.NEW_POST_CALL,
  NO_BUTTON: AppStrings.NEW_POST_NO_BUTTON,
};

/** The category of a photo, kept in the version's `title`. In menu order. */
export const googleCategoryOptions = {
  CATEGORY_UNSPECIFIED: AppStrings.NEW_POST_CATEGORY_UNSPECIFIED,
  COVER: AppStrings.NEW_POST_COVER,
  PROFILE: AppStrings.NEW_POST_PROFILE,
  LOGO: AppStrings.NEW_POST_LOGO,
  EXTERIOR: AppStrings.NEW_POST_EXTERIOR,
  INTERIOR: AppStrings.NEW_POST_INTERIOR,
  PRODUCT: AppStrings.NEW_POST_PRODUCT,
  AT_WORK: AppStrings.NEW_POST_AT_WORK,
  FOOD_AND_DRINK: AppStrings.NEW_POST_FOOD_AND_DRINK,
  MENU: AppStrings.NEW_POST_MENU,
  COMMON_AREA: AppStrings.NEW_POST_COMMON_AREA,
  ROOMS: AppStrings.NEW_POST_ROOMS,
  TEAMS: AppStrings.NEW_POST_TEAMS,
  ADDITIONAL: AppStrings.NEW_POST_ADDITIONAL,
} as const;

/** The `title` with which a post of that kind starts: a photo always has a category. */
export const firstGoogleTitle = (kind: PostKind | null | undefined) =>
  kind === 'photo' ? 'CATEGORY_UNSPECIFIED' : null;
