import { validationPatterns } from '@/foundation/rules/validationPatterns';
import { AppStrings, useTranslation } from '@/i18n';
import { TextInput, type TextInputProps } from '@/kit';

export function PasswordField(props: TextInputProps & { autoComplete: 'current-password' | 'new-password' }) {
  const { translate } = useTranslation();
  return (
    <TextInput
      title={AppStrings.SETTINGS_PASSWORD}
      pattern={validationPatterns.fieldNotEmpty}
      errorMessage={translate(AppStrings.SETTINGS_THIS_FIELD_IS_REQUIRED)}
      secureTextEntry
      autoCapitalize="none"
      returnKeyType="go"
      {...props}
    />
  );
}
