import { StyleSheet, View } from 'react-native';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { ContextMenuList, Dropdown, Radio, SwitchRow } from '@/kit';
import type { NotificationSettings } from '../actions';
import type { NotificationSetting } from './notificationSettings';
import { changeOf, valueIn } from './settingValues';

interface Props {
  item: NotificationSetting;
  settings: NotificationSettings;
  /** Gets the body of the request. The row shows a new value only once `settings` holds it. */
  onChange: (change: object) => Promise<void>;
}

export function NotificationSettingsItem({ item, settings, onChange }: Props) {
  const { translate } = useTranslation();
  const { key, nestedKey } = item;
  const value = valueIn(settings, item, key);

  if (!item.dropdown) {
    return (
      <SwitchRow
        text={item.text ?? item.description}
        description={item.text && item.description}
        value={item.disabled ? item.defaultValue : Boolean(value)}
        disabled={item.disabled}
        onValueChange={isOn => onChange(changeOf(item, key, isOn))}
      />
    );
  }

  const title = translate(item.description);
  const chosen = item.dropdownOptions?.find(choice => choice.value === value);
  return (
    <View style={styles.choices}>
      <Dropdown
        mode="outlined"
        title={title}
        value={chosen?.text ?? AppStrings.SETTINGS_EMAIL_POST_FAILED_OPTION_4}
        dropdown={
          <ContextMenuList
            isTall
            items={item.dropdownOptions}
            renderItem={choice => translate(choice.text)}
            isSelected={choice => choice === chosen}
            onSelect={choice => void onChange(changeOf(item, key, choice.value))}
          />
        }
      />
      {nestedKey && value !== 'none' ? (
        <View role="radiogroup" aria-label={title}>
          {item.nestedOptions?.map(choice => (
            <Radio
              key={choice.text}
              text={choice.text}
              isChecked={choice.value === valueIn(settings, item, nestedKey)}
              onPress={() => onChange(changeOf(item, nestedKey, choice.value))}
            />
          ))}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ choices: { gap: spacing.sm, paddingVertical: spacing.sm } });
