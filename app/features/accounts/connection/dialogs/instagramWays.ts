import type { AccountType, Network } from '@/foundation/records';
import { AppStrings, type TextKey } from '@/i18n';

interface InstagramWay {
  /** Whose authorization page it takes. */
  provider: Network;
  type: AccountType;
  title: TextKey;
  groups: [heading: TextKey, ...lines: TextKey[]][];
  confirmTitle: TextKey;
}

const throughFacebook: InstagramWay = {
  provider: 'facebook',
  type: 'ig_business',
  title: AppStrings.SETTINGS_INSTAGRAM_WITH_FACEBOOK_VS,
  groups: [
    [
      AppStrings.SETTINGS_INSTAGRAM_WITH_FACEBOOK_PROS,
      AppStrings.SETTINGS_INSTAGRAM_WITH_FACEBOOK_PRO_1,
      AppStrings.SETTINGS_INSTAGRAM_WITH_FACEBOOK_PRO_2,
      AppStrings.SETTINGS_INSTAGRAM_WITH_FACEBOOK_PRO_3,
    ],
    [
      AppStrings.SETTINGS_INSTAGRAM_WITH_FACEBOOK_CONS,
      AppStrings.SETTINGS_INSTAGRAM_WITH_FACEBOOK_CON_1,
      AppStrings.SETTINGS_INSTAGRAM_WITH_FACEBOOK_CON_2,
    ],
    [
      AppStrings.SETTINGS_INSTAGRAM_WITH_FACEBOOK_IN_BOTH_CASES,
      AppStrings.SETTINGS_INSTAGRAM_WITH_FACEBOOK_IN_BOTH_CASES_DESCRIPTION,
    ],
  ],
  confirmTitle: AppStrings.PLACEHOLDERS_CONFIRM,
};

const direct: InstagramWay = {
  provider: 'instagram',
  type: 'instagram',
  title: AppStrings.SETTINGS_INSTAGRAM_WITHOUT_FACEBOOK_VS,
  groups: [
    [
      AppStrings.SETTINGS_INSTAGRAM_WITHOUT_FACEBOOK_PROS,
      AppStrings.SETTINGS_INSTAGRAM_WITHOUT_FACEBOOK_PRO_1,
      AppStrings.SETTINGS_INSTAGRAM_WITHOUT_FACEBOOK_PRO_2,
    ],
    [
      AppStrings.SETTINGS_INSTAGRAM_WITHOUT_FACEBOOK_CONS,
      AppStrings.SETTINGS_INSTAGRAM_WITHOUT_FACEBOOK_CON_1,
      AppStrings.SETTINGS_INSTAGRAM_WITHOUT_FACEBOOK_CON_2,
      AppStrings.SETTINGS_INSTAGRAM_WITHOUT_FACEBOOK_CON_3,
    ],
    [
      AppStrings.SETTINGS_INSTAGRAM_WITHOUT_FACEBOOK_IN_BOTH_CASES,
      AppStrings.SETTINGS_INSTAGRAM_WITHOUT_FACEBOOK_IN_BOTH_CASES_DESCRIPTION,
    ],
  ],
  confirmTitle: AppStrings.PLACEHOLDERS_CONTINUE,
};

export const instagramWayOf = (type: AccountType) => (type === 'ig_business' ? throughFacebook : direct);
