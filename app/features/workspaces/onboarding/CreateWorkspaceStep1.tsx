import { StyleSheet, View } from 'react-native';
import { validationPatterns } from '@/foundation/rules/validationPatterns';
import { charLimit } from '@/foundation/tables/limits';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { LabelledInput } from '@/kit';
import { ChoiceField } from './ChoiceField';
import { industries } from './questions';

interface Props {
  name: string;
  onNameChange: (name: string) => void;
  onNameValidation: (isValid: boolean) => void;
  industry: TextKey | undefined;
  onIndustryChange: (industry: TextKey) => void;
}

export function CreateWorkspaceStep1({ name, onNameChange, onNameValidation, industry, onIndustryChange }: Props) {
  const { translate } = useTranslation();
  return (
    <View style={styles.fields}>
      <LabelledInput
        required
        title={AppStrings.WORKSPACES_NAME_PLACEHOLDER}
        value={name}
        onChangeText={onNameChange}
        pattern={validationPatterns.fieldNotEmpty}
        onValidation={onNameValidation}
        errorMessage={translate(AppStrings.SETTINGS_THIS_FIELD_IS_REQUIRED)}
        charactersLimit={charLimit().workspaceName}
        autoCapitalize="words"
      />
      <ChoiceField
        title={AppStrings.WORKSPACES_SELECT_INDUSTRY}
        required
        options={industries}
        value={industry}
        onChange={onIndustryChange}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: spacing.sm } });
