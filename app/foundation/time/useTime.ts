import { use } from 'react';

import { makeTime, type Time, type TimeSettings } from './makeTime';
import { TimeContext } from './TimeProvider';

const made = new WeakMap<TimeSettings, Time>();

/** All components share one, until the settings change. */
function timeOf(settings: TimeSettings) {
  const time = made.get(settings) ?? makeTime(settings);
  made.set(settings, time);
  return time;
}

export function useTime(): Time {
  const settings = use(TimeContext);
  if (!settings) throw new Error('useTime needs a TimeProvider above it.');
  return timeOf(settings);
}
