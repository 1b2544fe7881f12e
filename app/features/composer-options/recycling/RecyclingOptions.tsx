import { View } from 'react-native';
import { recyclingTimeUnits } from '@/foundation/tables/timeUnits';
import { sharedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { AmountField, CheckboxWithText, NumberBox, SwitchRow, Text } from '@/kit';
import { DateField } from '@/kit/dateTime';
import { layout } from '../fields/layout';
import { countFilter, gapFilter, type RecyclingForm } from './recyclingForm';

interface Props {
  form: RecyclingForm;
  change: (changes: Partial<RecyclingForm>) => void;
}

export function RecyclingOptions({ form, change }: Props) {
  const { translate } = useTranslation();
  return (
    <View style={layout.field}>
      <AmountField
        title={AppStrings.NEW_POST_RECYCLE_EVERY}
        amount={form.gap}
        filter={gapFilter}
        onAmountChange={gap => change({ gap })}
        units={recyclingTimeUnits}
        unit={form.gap_freq}
        onUnitChange={gap_freq => change({ gap_freq })}
      />
      <SwitchRow
        noTranslation
        text={translate(AppStrings.NEW_POST_RECYCLE_ONLY_IF_NO_SCHEDULED_POSTS).trim()}
        value={form.solo}
        onValueChange={solo => change({ solo })}
      />
      <SwitchRow
        text={AppStrings.NEW_POST_START_DATE}
        value={form.hasStart}
        onValueChange={hasStart => change({ hasStart })}
      />
      {form.hasStart && (
        <DateField
          title={AppStrings.NEW_POST_START_DATE}
          value={form.start_date}
          boundsAt={now => ({ minimumDate: now })}
          onChange={start_date => change({ start_date })}
        />
      )}
      <SwitchRow
        text={AppStrings.NEW_POST_AUTOMATICALLY_EXPIRE_RECYCLING}
        value={form.expires}
        onValueChange={expires => change({ expires })}
      />
      {form.expires && <Expiry form={form} change={change} />}
    </View>
  );
}

function Expiry({ form, change }: Props) {
  const { translate } = useTranslation();
  return (
    <>
      <CheckboxWithText
        text={AppStrings.NEW_POST_EXPIRE_AFTER_BEING_POSTED}
        checked={form.expiresByCount}
        onPress={() => change({ expiresByCount: !form.expiresByCount })}
      />
      {form.expiresByCount && (
        <View style={layout.line}>
          <NumberBox
            label={translate(AppStrings.NEW_POST_EXPIRE_AFTER_BEING_POSTED)}
            amount={form.expire_count}
            filter={countFilter}
            onAmountChange={expire_count => change({ expire_count })}
          />
          <Text variant="body" style={sharedStyles.fill}>
            {translate(AppStrings.NEW_POST_TIMES)}
          </Text>
        </View>
      )}
      <CheckboxWithText
        text={AppStrings.NEW_POST_EXPIRE_AFTER}
        checked={form.expiresByDate}
        onPress={() => change({ expiresByDate: !form.expiresByDate })}
      />
      {form.expiresByDate && (
        <DateField
          title={AppStrings.NEW_POST_EXPIRE_AFTER}
          value={form.expire_date}
          boundsAt={() => ({ minimumDate: form.start_date })}
          onChange={expire_date => change({ expire_date })}
        />
      )}
    </>
  );
}
