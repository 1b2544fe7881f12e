import { useState } from 'react';
import { dateFormatterOptions, type Instant, MINUTE, useTime, type Wall } from '@/foundation/time';
import { AppStrings, useTranslation } from '@/i18n';
import { LiveText } from '../base/LiveText';
import { CancelAndSave } from '../buttons/CancelAndSave';
import { LayerContent } from '../overlays/LayerContent';
import { atClock, clockOf } from './clock';
import { ClockFields } from './ClockFields';
import { clamp, isWithin } from './limits';
import { MonthCalendar } from './MonthCalendar';

export interface DateTimeFormProps {
  /** "date" keeps the time of day of `date`, "time" its day. */
  mode: 'date' | 'time' | 'datetime';
  /** The date that is shown first: now, if it is left out. */
  date?: Instant | null;
  minimumDate?: Instant;
  /** If it lies before `minimumDate`, only `minimumDate` can be chosen. */
  maximumDate?: Instant;
  /** Gets the instant, in milliseconds, that the chosen time means in the profile's time zone. */
  onConfirm: (instant: number) => unknown;
  onCancel: () => void;
}

/** Everything here is wall-clock time, so no clock change can shift it. Only the result is turned into an instant. */
export function DateTimeForm({ mode, date, minimumDate, maximumDate, onConfirm, onCancel }: DateTimeFormProps) {
  const { translate } = useTranslation();
  const time = useTime();

  // Only whole minutes can be chosen.
  const earliest = minimumDate === undefined ? -Infinity : Math.ceil(time.instant(minimumDate) / MINUTE) * MINUTE;
  const asked = maximumDate === undefined ? Infinity : Math.floor(time.instant(maximumDate) / MINUTE) * MINUTE;
  const latest = Math.max(asked, earliest);
  const wallOf = (limit: number) => (Number.isFinite(limit) ? time.wall(limit) : undefined);
  const limits = { minimum: wallOf(earliest), maximum: wallOf(latest) };

  const [{ day, clock, isTyped }, setDraft] = useState(() => {
    const given = (date == null ? undefined : wallOf(time.instant(date))) ?? time.wall();
    const first = clamp(given, limits);
    return { day: first, clock: clockOf(mode === 'date' ? given : first, time.isMilitary), isTyped: false };
  });

  // A typed time beyond the limits is refused. Any other is moved to the limit, but `clock` keeps it, for when the user
  // chooses another day.
  const wanted = atClock(day, clock);
  const chosen = wanted && !isTyped ? clamp(wanted, limits) : wanted;
  const chooseDay = (newDay: Wall) => setDraft({ day: newDay, clock, isTyped: false });

  const objection = () => {
    if (!chosen) return translate(AppStrings.APP_TIME_INVALID);
    if (isWithin(chosen, limits, 'minute')) return undefined;
    const limit = clamp(chosen, limits);
    const text = limit === limits.minimum ? AppStrings.APP_TIME_EARLIEST : AppStrings.APP_TIME_LATEST;
    return translate(text, { time: time.format(limit, dateFormatterOptions.dateTimeFormat) });
  };
  const error = objection();

  // In the hour that the clocks pass twice, an allowed wall clock may still mean an instant beyond the limits.
  const confirm = () => chosen && onConfirm(Math.min(Math.max(time.instant(chosen, earliest), earliest), latest));

  return (
    <LayerContent
      // The time stands in the footer, where the keyboard leaves it in sight.
      footer={
        <>
          {mode !== 'date' && (
            <>
              <ClockFields
                clock={isTyped || !chosen ? clock : clockOf(chosen, time.isMilitary)}
                onChange={typed => setDraft({ day, clock: typed, isTyped: true })}
              />
              <LiveText color="errorText" align="center">
                {error ?? NO_BREAK_SPACE}
              </LiveText>
            </>
          )}
          <CancelAndSave
            saveTitle={AppStrings.PLACEHOLDERS_CONFIRM}
            canSave={error === undefined}
            onSave={confirm}
            onCancel={onCancel}
          />
        </>
      }
    >
      {mode !== 'time' && <MonthCalendar value={day} limits={limits} onChange={chooseDay} />}
    </LayerContent>
  );
}

/** Holds the line's height, so that the fields don't jump while the user types. */
const NO_BREAK_SPACE = '\u00a0';
