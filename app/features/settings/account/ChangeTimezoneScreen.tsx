import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { updateUserTimezone, type TimeSettings } from '@/core/actions/profile';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { wentThrough } from '@/core/request';
import { showSuccess } from '@/foundation/banners';
import type { UserSettings } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { getTimeOnly, timeZoneNames } from '@/foundation/time';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { Button, ContextMenuList, Dropdown, FieldLabel, FormScreen, Radio, Text, type RouteProps } from '@/kit';

const zones = timeZoneNames();
const dayStarts = Array.from({ length: 13 }, (_, hour) => `${String(hour).padStart(2, '0')}:00`);
const namedHours: Partial<Record<string, TextKey>> = {
  '00:00': AppStrings.SETTINGS_MIDNIGHT,
  '12:00': AppStrings.SETTINGS_NOON,
};

const timeSettingsOf = (settings: UserSettings | undefined): TimeSettings => ({
  timezone: settings?.timezone ?? '',
  is_military: Boolean(settings?.is_military),
  week_starts_on_monday: Boolean(settings?.week_starts_on_monday),
  start_day_at: getTimeOnly(settings?.start_day_at),
});

export function ChangeTimezoneScreen({ navigation }: RouteProps<'ChangeTimezoneScreen'>) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const saved = useAppSelector(state => state.users.userProfile?.settings);
  const [changes, setChanges] = useState<Partial<TimeSettings>>({});
  const settings = { ...timeSettingsOf(saved), ...changes };
  const { timezone, is_military, week_starts_on_monday, start_day_at } = settings;
  const change = (next: Partial<TimeSettings>) => setChanges({ ...changes, ...next });

  // All settings are sent together, so without the profile the unknown ones would be overwritten.
  async function save() {
    if (!wentThrough(await dispatch(updateUserTimezone(settings)))) return;
    showSuccess(translate(AppStrings.SETTINGS_TIME_SETTINGS_CHANGES_SUCCESSFULLY));
    if (navigation.isFocused()) navigation.goBack();
  }

  return (
    <FormScreen
      style={styles.form}
      footer={<Button title={AppStrings.PLACEHOLDERS_SAVE} isDisabled={!saved} onPress={save} />}
    >
      <Dropdown
        noTranslation
        mode="outlined"
        title={translate(AppStrings.SETTINGS_TIMEZONE)}
        placeholder={AppStrings.SETTINGS_SELECT_TIMEZONE}
        value={timezone || null}
        dropdown={
          <ContextMenuList
            isTall
            opensAtSelected
            items={zones}
            renderItem={zone => (
              <Text variant="body" numberOfLines={1}>
                {zone}
              </Text>
            )}
            isSelected={zone => zone === timezone}
            onSelect={zone => change({ timezone: zone })}
          />
        }
      />
      <EitherOr
        title={AppStrings.SETTINGS_TIME_FORMAT}
        choices={[AppStrings.SETTINGS_24_HR_FORMAT, AppStrings.SETTINGS_12_HR_FORMAT]}
        isFirst={is_military}
        onChange={isFirst => change({ is_military: isFirst })}
      />
      <EitherOr
        title={AppStrings.SETTINGS_FIRST_DAY_OF_THE_WEEK}
        choices={[AppStrings.SETTINGS_MONDAY, AppStrings.SETTINGS_SUNDAY]}
        isFirst={week_starts_on_monday}
        onChange={isFirst => change({ week_starts_on_monday: isFirst })}
      />
      <Dropdown
        noTranslation
        mode="outlined"
        title={translate(AppStrings.SETTINGS_START_DAY)}
        placeholder={AppStrings.SETTINGS_SELECT_TIMEZONE}
        value={start_day_at}
        dropdown={
          <ContextMenuList
            isTall
            items={dayStarts}
            renderItem={time => (namedHours[time] ? `${time} (${translate(namedHours[time])})` : time)}
            isSelected={time => time === start_day_at}
            onSelect={time => change({ start_day_at: time })}
          />
        }
      />
    </FormScreen>
  );
}

interface EitherOrProps {
  title: TextKey;
  choices: [TextKey, TextKey];
  isFirst: boolean;
  onChange: (isFirst: boolean) => void;
}

function EitherOr({ title, choices: [first, second], isFirst, onChange }: EitherOrProps) {
  const { translate } = useTranslation();
  return (
    <View style={styles.field}>
      <FieldLabel text={translate(title)} />
      <View role="radiogroup" aria-label={translate(title)} style={styles.choices}>
        <Radio isPill text={first} isChecked={isFirst} onPress={() => onChange(true)} />
        <Radio isPill text={second} isChecked={!isFirst} onPress={() => onChange(false)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: spacing.xxl },
  field: { gap: spacing.sm },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
});
