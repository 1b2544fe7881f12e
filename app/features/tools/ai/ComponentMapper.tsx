import { StyleSheet, View } from 'react-native';
import type { AiChoices, AiForm, AiFormField } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { CheckboxWithText, ContextMenuList, Dropdown, FieldLabel, TextInput } from '@/kit';

interface Props {
  toolsConfig: AiForm;
  aiOptions: AiChoices;
  setAIOptions: (change: (choices: AiChoices) => AiChoices) => void;
}

/** The fields that the service has configured for a tool. One of a kind that the app doesn't know is left out. */
export function ComponentMapper({ toolsConfig, aiOptions, setAIOptions }: Props) {
  return Object.entries(toolsConfig).map(([name, field]) =>
    name !== 'cta' && typeof field === 'object' && typeof field?.value === 'string' ? (
      <Field
        key={name}
        field={field}
        choice={aiOptions[name]}
        onChange={choice => setAIOptions(choices => ({ ...choices, [name]: choice }))}
      />
    ) : null,
  );
}

interface FieldProps {
  field: AiFormField;
  choice: string | boolean | undefined;
  onChange: (choice: string | boolean) => void;
}

function Field({ field: { value: label, description }, choice, onChange }: FieldProps) {
  const { translate } = useTranslation();
  const text = typeof choice === 'string' ? choice : undefined;

  if (Array.isArray(description)) {
    return (
      <Dropdown
        noTranslation
        mode="outlined"
        title={label}
        value={text ?? translate(AppStrings.EXPLORE_ALL)}
        dropdown={
          <ContextMenuList
            isTall
            items={description.filter(item => typeof item === 'string')}
            renderItem={item => item}
            isSelected={item => item === choice}
            onSelect={item => onChange(item)}
          />
        }
      />
    );
  }
  if (typeof description === 'string') {
    return (
      <View style={styles.labelled}>
        <FieldLabel text={label} />
        <TextInput label={label} placeholder={AppStrings.TOOLS_INPUT_TEXT_HERE} value={text} onChangeText={onChange} />
      </View>
    );
  }
  // The boolean only marks the kind: every box starts empty.
  if (typeof description === 'boolean') {
    return <CheckboxWithText noTranslation text={label} checked={choice === true} onPress={() => onChange(!choice)} />;
  }
  return null;
}

const styles = StyleSheet.create({ labelled: { gap: spacing.sm } });
