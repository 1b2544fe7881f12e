import { AppStrings } from '@/i18n';

const methods = [
  { method: 'publish', title: AppStrings.NEW_POST_PUBLISH, icon: 'send' },
  { method: 'schedule', title: AppStrings.NEW_POST_SCHEDULE, icon: 'calendarClock' },
  { method: 'auto_schedule', title: AppStrings.NEW_POST_AUTO_SCHEDULE, icon: 'zap' },
  { method: 'recurring', title: AppStrings.NEW_POST_RECURRING, icon: 'repeat' },
  { method: 'recycling', title: AppStrings.NEW_POST_RECYCLE, icon: 'recycle' },
  { method: 'draft', title: AppStrings.NEW_POST_DRAFT, icon: 'fileText' },
] as const;

export type Method = (typeof methods)[number]['method'];

/** The ways to send a post. A post that was begun on a day of the calendar is meant for that day. */
export const offeredMethods = (isFromCalendar: boolean | undefined) =>
  methods.filter(({ method }) => !isFromCalendar || method === 'schedule' || method === 'draft');
