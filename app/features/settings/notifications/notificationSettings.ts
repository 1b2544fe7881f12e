import type { EmailSettings, PushSettings } from '@/foundation/records';
import { AppStrings, type TextKey } from '@/i18n';

export const notificationSettingsType = { email: 'email', push: 'push' } as const;

export type NotificationChannel = keyof typeof notificationSettingsType;

interface SettingChoice<Value> {
  text: TextKey;
  value: Value;
}

/** A switch, or with `dropdown` a list of choices. */
export interface NotificationSetting {
  text?: TextKey;
  description: TextKey;
  /** The object of the settings that holds `key`. Without it, `key` lies at their top. */
  object?: keyof EmailSettings | keyof PushSettings;
  key: string;
  dropdown?: true;
  dropdownOptions?: readonly SettingChoice<string>[];
  /** Radio buttons under the list while its value is not "none". They set `nestedKey` of the same `object`. */
  nestedOptions?: readonly SettingChoice<boolean>[];
  nestedKey?: string;
  disabled?: true;
  /** What a disabled switch shows. */
  defaultValue?: boolean;
}

export interface NotificationSettingsSection {
  title: TextKey;
  data: readonly NotificationSetting[];
}

export const pushPostFailedOptions: readonly SettingChoice<string>[] = [
  { text: AppStrings.NOTIFICATIONS_PUSH_POST_FAILED_OPTION_1, value: 'immediate' },
  { text: AppStrings.NOTIFICATIONS_PUSH_POST_FAILED_OPTION_2, value: 'throttled' },
  { text: AppStrings.NOTIFICATIONS_PUSH_POST_FAILED_OPTION_3, value: 'none' },
];

export const emailPostFailedOptions: readonly SettingChoice<string>[] = [
  { text: AppStrings.SETTINGS_EMAIL_POST_FAILED_OPTION_1, value: 'immediate' },
  { text: AppStrings.SETTINGS_EMAIL_POST_FAILED_OPTION_2, value: 'throttled' },
  { text: AppStrings.SETTINGS_EMAIL_POST_FAILED_OPTION_3, value: 'daily' },
  { text: AppStrings.SETTINGS_EMAIL_POST_FAILED_OPTION_4, value: 'none' },
];

export const pdfReportsOptions: readonly SettingChoice<string>[] = [
  { text: AppStrings.NOTIFICATIONS_PDF_REPORT_OPTION_1, value: 'weekly' },
  { text: AppStrings.NOTIFICATIONS_PDF_REPORT_OPTION_2, value: 'monthly' },
  { text: AppStrings.NOTIFICATIONS_PDF_REPORT_OPTION_3, value: 'none' },
];

export const combinedPdfReportsData: readonly SettingChoice<boolean>[] = [
  { text: AppStrings.NOTIFICATIONS_COMBINED_PDF_REPORTS_OPTION_1, value: true },
  { text: AppStrings.NOTIFICATIONS_COMBINED_PDF_REPORTS_OPTION_2, value: false },
];

export const notificationSettingsSections: readonly NotificationSettingsSection[] = [
  {
    title: AppStrings.NOTIFICATIONS_POST_FAILURES,
    data: [
      {
        description: AppStrings.NOTIFICATIONS_POST_FAILURES_DESCRIPTION,
        object: 'post_failed',
        key: 'frequency',
        dropdown: true,
        dropdownOptions: pushPostFailedOptions,
      },
    ],
  },
  {
    title: AppStrings.NOTIFICATIONS_COLLABORATIONS,
    data: [
      { description: AppStrings.NOTIFICATIONS_COLLABORATIONS_DESCRIPTION_1, key: 'post_note' },
      { description: AppStrings.NOTIFICATIONS_COLLABORATIONS_DESCRIPTION_2, key: 'post_pending_approval' },
      { description: AppStrings.NOTIFICATIONS_COLLABORATIONS_DESCRIPTION_3, key: 'post_approved' },
      { description: AppStrings.NOTIFICATIONS_COLLABORATIONS_DESCRIPTION_4, key: 'post_declined' },
    ],
  },
  {
    title: AppStrings.NOTIFICATIONS_MISCELLANEOUS,
    data: [
      {
        description: AppStrings.NOTIFICATIONS_MISCELLANEOUS_DESCRIPTION_1,
        key: '',
        disabled: true,
        defaultValue: true,
      },
      { description: AppStrings.NOTIFICATIONS_MISCELLANEOUS_DESCRIPTION_2, key: 'empty_queue' },
      { description: AppStrings.NOTIFICATIONS_MISCELLANEOUS_DESCRIPTION_3, key: 'reauth' },
    ],
  },
  {
    title: AppStrings.NOTIFICATIONS_UPDATES_TIPS_PROMOTIONS,
    data: [{ description: AppStrings.NOTIFICATIONS_UPDATES_TIPS_PROMOTIONS_DESCRIPTION, key: 'marketing' }],
  },
];

export const emailSettingsSections: readonly NotificationSettingsSection[] = [
  {
    title: AppStrings.SETTINGS_POST_FAILURES,
    data: [
      {
        description: AppStrings.SETTINGS_POST_FAILURES_DESCRIPTION,
        object: 'post_failed',
        key: 'frequency',
        dropdown: true,
        dropdownOptions: emailPostFailedOptions,
      },
    ],
  },
  {
    title: AppStrings.SETTINGS_ANALYTICS,
    data: [
      {
        description: AppStrings.SETTINGS_ANALYTICS_DESCRIPTION,
        object: 'pdf_reports',
        key: 'frequency',
        dropdown: true,
        dropdownOptions: pdfReportsOptions,
        nestedOptions: combinedPdfReportsData,
        nestedKey: 'combined',
      },
    ],
  },
  {
    title: AppStrings.SETTINGS_COLLABORATIONS,
    data: [
      {
        text: AppStrings.SETTINGS_COLLABORATIONS_TITLE_1,
        description: AppStrings.SETTINGS_COLLABORATIONS_DESCRIPTION_1,
        key: 'post_note',
      },
      {
        text: AppStrings.SETTINGS_COLLABORATIONS_TITLE_2,
        description: AppStrings.SETTINGS_COLLABORATIONS_DESCRIPTION_2,
        object: 'post_pending_approval',
        key: 'email',
      },
      {
        text: AppStrings.SETTINGS_COLLABORATIONS_TITLE_3,
        description: AppStrings.SETTINGS_COLLABORATIONS_DESCRIPTION_3,
        object: 'post_approved',
        key: 'email',
      },
      {
        text: AppStrings.SETTINGS_COLLABORATIONS_TITLE_4,
        description: AppStrings.SETTINGS_COLLABORATIONS_DESCRIPTION_4,
        object: 'post_declined',
        key: 'email',
      },
    ],
  },
  {
    title: AppStrings.SETTINGS_MISCELLANEOUS,
    data: [
      {
        text: AppStrings.SETTINGS_MISCELLANEOUS_TITLE_1,
        description: AppStrings.SETTINGS_MISCELLANEOUS_DESCRIPTION_1,
        object: 'empty_queue',
        key: 'email',
      },
      {
        text: AppStrings.SETTINGS_MISCELLANEOUS_TITLE_2,
        description: AppStrings.SETTINGS_MISCELLANEOUS_DESCRIPTION_2,
        key: 'reauth',
      },
    ],
  },
  {
    title: AppStrings.SETTINGS_AMBASSADOR_PROGRAM,
    data: [
      {
        text: AppStrings.SETTINGS_AMBASSADOR_PROGRAM_TITLE_1,
        description: AppStrings.SETTINGS_AMBASSADOR_PROGRAM_DESCRIPTION_1,
        key: 'ambassador_rankings',
      },
      {
        text: AppStrings.SETTINGS_AMBASSADOR_PROGRAM_TITLE_2,
        description: AppStrings.SETTINGS_AMBASSADOR_PROGRAM_DESCRIPTION_2,
        key: 'ambassador_commission',
      },
      {
        text: AppStrings.SETTINGS_AMBASSADOR_PROGRAM_TITLE_3,
        description: AppStrings.SETTINGS_AMBASSADOR_PROGRAM_DESCRIPTION_3,
        key: 'ambassador_payout',
      },
    ],
  },
  {
    title: AppStrings.SETTINGS_MARKETING_EMAILS,
    data: [
      {
        text: AppStrings.SETTINGS_MARKETING_EMAILS_TITLE_1,
        description: AppStrings.SETTINGS_MARKETING_EMAILS_DESCRIPTION_1,
        object: 'marketing',
        key: 'announcements',
      },
      {
        text: AppStrings.SETTINGS_MARKETING_EMAILS_TITLE_2,
        description: AppStrings.SETTINGS_MARKETING_EMAILS_DESCRIPTION_2,
        object: 'marketing',
        key: 'newsletter',
      },
      {
        text: AppStrings.SETTINGS_MARKETING_EMAILS_TITLE_3,
        description: AppStrings.SETTINGS_MARKETING_EMAILS_DESCRIPTION_3,
        object: 'marketing',
        key: 'tips',
      },
    ],
  },
];
