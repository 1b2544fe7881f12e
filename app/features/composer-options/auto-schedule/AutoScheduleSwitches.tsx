import { View } from 'react-native';
import { dateFormat, MINUTE } from '@/foundation/time';
import { AppStrings, type TextKey } from '@/i18n';
import { SwitchRow } from '@/kit';
import { DateField } from '@/kit/dateTime';
import { layout } from '../fields/layout';
import type { Placement } from './autoSchedule';

interface Props {
  placement: Placement;
  onChange: (placement: Placement) => void;
}

export function AutoScheduleSwitches({ placement, onChange }: Props) {
  const bound = (name: 'afterDate' | 'beforeDate', title: TextKey) => {
    const date = placement[name];
    const set = (value: Placement[typeof name]) => onChange({ ...placement, [name]: value });
    return (
      <>
        <SwitchRow text={title} value={date !== undefined} onValueChange={isOn => set(isOn ? null : undefined)} />
        {date !== undefined && (
          <DateField
            title={title}
            mode="datetime"
            pattern={dateFormat.dateFormat}
            value={date}
            boundsAt={now => ({ date: date ?? now + 5 * MINUTE, minimumDate: now + MINUTE })}
            onChange={set}
          />
        )}
      </>
    );
  };

  return (
    <View style={layout.field}>
      <SwitchRow
        text={AppStrings.NEW_POST_SCHEDULE_AT_TOP_OF_QUEUE}
        value={placement.topEnabled}
        onValueChange={topEnabled => onChange({ topEnabled, afterDate: placement.afterDate })}
      />
      {bound('afterDate', AppStrings.NEW_POST_SCHEDULE_AFTER)}
      {!placement.topEnabled && bound('beforeDate', AppStrings.NEW_POST_SCHEDULE_BEFORE)}
    </View>
  );
}
