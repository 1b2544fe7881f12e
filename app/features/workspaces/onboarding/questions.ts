import type { UserProfile } from '@/foundation/records';
import { AppStrings, type TextKey } from '@/i18n';

export const onboardingSteps = { questionnaire: 0, workspaceName: 1, workspaceImage: 2, addAccount: 3 } as const;

export interface OnboardingQuestion {
  /** The field of the profile's `persona` that takes the translated answer. */
  key: keyof NonNullable<UserProfile['persona']>;
  question: TextKey;
  required: boolean;
  options: readonly TextKey[];
}

export const onboardingQuestionnaire: readonly OnboardingQuestion[] = [
  {
    key: 'role',
    question: AppStrings.WELCOME_TYPE_OF_KAVORI_USER_QUESTION,
    required: true,
    options: [
      AppStrings.WELCOME_TYPE_OF_KAVORI_USER_OPTION_1,
      AppStrings.WELCOME_TYPE_OF_KAVORI_USER_OPTION_2,
      AppStrings.WELCOME_TYPE_OF_KAVORI_USER_OPTION_3,
      AppStrings.WELCOME_TYPE_OF_KAVORI_USER_OPTION_4,
      AppStrings.WELCOME_TYPE_OF_KAVORI_USER_OPTION_5,
      AppStrings.WELCOME_TYPE_OF_KAVORI_USER_OPTION_6,
    ],
  },
  {
    key: 'source',
    question: AppStrings.WELCOME_HOW_DID_YOU_FIND_OUT_QUESTION,
    required: true,
    options: [
      AppStrings.WELCOME_HOW_DID_YOU_FIND_OUT_OPTION_1,
      AppStrings.WELCOME_HOW_DID_YOU_FIND_OUT_OPTION_2,
      AppStrings.WELCOME_HOW_DID_YOU_FIND_OUT_OPTION_3,
      AppStrings.WELCOME_HOW_DID_YOU_FIND_OUT_OPTION_4,
    ],
  },
  {
    key: 'goal',
    question: AppStrings.WELCOME_HOW_DO_YOU_EXPECT_KAVORI_TO_HELP_QUESTION,
    required: true,
    options: [
      AppStrings.WELCOME_HOW_DO_YOU_EXPECT_KAVORI_TO_HELP_OPTION_1,
      AppStrings.WELCOME_HOW_DO_YOU_EXPECT_KAVORI_TO_HELP_OPTION_2,
      AppStrings.WELCOME_HOW_DO_YOU_EXPECT_KAVORI_TO_HELP_OPTION_3,
      AppStrings.WELCOME_HOW_DO_YOU_EXPECT_KAVORI_TO_HELP_OPTION_4,
      AppStrings.WELCOME_HOW_DO_YOU_EXPECT_KAVORI_TO_HELP_OPTION_5,
      AppStrings.WELCOME_HOW_DO_YOU_EXPECT_KAVORI_TO_HELP_OPTION_6,
    ],
  },
];

/** The service is sent the translated text as a workspace's `industry`. */
export const industries: readonly TextKey[] = [
  AppStrings.WORKSPACES_AGENCY,
  AppStrings.WORKSPACES_AUTOMOTIVE,
  AppStrings.WORKSPACES_CONSULTING_SERVICES,
  AppStrings.WORKSPACES_CONSUMER_PACKAGED_GOODS,
  AppStrings.WORKSPACES_CONSUMER_SERVICES,
  AppStrings.WORKSPACES_EDUCATION,
  AppStrings.WORKSPACES_FINANCIAL_SERVICES,
  AppStrings.WORKSPACES_FOOD_AND_BEVERAGE,
  AppStrings.WORKSPACES_GOVERNMENT,
  AppStrings.WORKSPACES_HEALTHCARE,
  AppStrings.WORKSPACES_INSURANCE,
  AppStrings.WORKSPACES_MANUFACTURING,
  AppStrings.WORKSPACES_MEDIA_AND_ENTERTAINMENT,
  AppStrings.WORKSPACES_NON_PROFIT,
  AppStrings.WORKSPACES_OTHER,
  AppStrings.WORKSPACES_PHARMA_AND_BIOTECH,
  AppStrings.WORKSPACES_RETAIL,
  AppStrings.WORKSPACES_TECHNOLOGY,
  AppStrings.WORKSPACES_TRAVEL_HOSPITALITY_LEISURE,
];
