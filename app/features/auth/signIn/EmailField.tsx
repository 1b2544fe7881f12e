import { validationPatterns } from '@/foundation/rules/validationPatterns';
import { AppStrings, useTranslation } from '@/i18n';
import { TextInput, type TextInputProps } from '@/kit';

/** The address by which the account is known: to a password manager that is the user name. */
export function EmailField(props: TextInputProps) {
  const { translate } = useTranslation();
  return (
    <TextInput
      title={AppStrings.SETTINGS_EMAIL}
      pattern={validationPatterns.email}
      errorMessage={translate(AppStrings.SETTINGS_WRONG_EMAIL)}
      keyboardType="email-address"
      autoCapitalize="none"
      autoComplete="username"
      returnKeyType="next"
      {...props}
    />
  );
}
