import { isRecord } from '@/foundation/utils/isRecord';
import type { NotificationSetting } from './notificationSettings';

// A setting lies either at the top of the record or in the group that its row names.

export function valueIn(settings: unknown, { object }: NotificationSetting, key: string): unknown {
  const holder = object && isRecord(settings) ? settings[object] : settings;
  return isRecord(holder) ? holder[key] : undefined;
}

export const changeOf = ({ object }: NotificationSetting, key: string, value: string | boolean) =>
  object ? { [object]: { [key]: value } } : { [key]: value };
