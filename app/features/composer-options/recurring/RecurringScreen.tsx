import { useState } from 'react';
import { useTime } from '@/foundation/time';
import { AppStrings } from '@/i18n';
import { CancelAndSave, FormScreen, type RouteProps } from '@/kit';
import { firstRecurrence, isComplete, onOtherClock } from './recurrence';
import { RecurringOption } from './RecurringOption';
import { TimezoneRow } from './TimezoneRow';

/** The rule of a post that goes out again and again. Hands it to `onScheduleRecurring` and sends nothing. */
export function RecurringScreen({ navigation, route }: RouteProps<'RecurringScreen'>) {
  const { recurring, editMode, onScheduleRecurring } = route.params;
  const time = useTime();
  const [first] = useState(() => firstRecurrence(recurring, time));
  const [rule, setRule] = useState(first);

  // The first row leads to the setting of the time zone: the user may come back with another one.
  const [clock, setClock] = useState(time);
  if (clock !== time) {
    setClock(time);
    setRule(onOtherClock(rule, first, clock, time));
  }

  const onSchedulePress = () => {
    if (isComplete(rule)) onScheduleRecurring(rule);
    navigation.goBack();
  };

  return (
    <FormScreen
      footer={
        <CancelAndSave
          saveTitle={editMode ? AppStrings.PLACEHOLDERS_SAVE : AppStrings.NEW_POST_SCHEDULE}
          canSave={isComplete(rule)}
          onSave={onSchedulePress}
          onCancel={navigation.goBack}
        />
      }
    >
      <TimezoneRow />
      <RecurringOption recurring={rule} onRecurringOptionsChange={setRule} />
    </FormScreen>
  );
}
