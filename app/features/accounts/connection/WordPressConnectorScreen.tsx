import { useState } from 'react';
import { addAccount } from '@/core/actions/accounts';
import { useAppDispatch } from '@/core/hooks';
import { useFormWorkspace } from '@/core/whichWorkspace';
import { validationPatterns } from '@/foundation/rules/validationPatterns';
import { AppStrings, useTranslation } from '@/i18n';
import { Button, FormScreen, TextInput, type RouteProps } from '@/kit';
import { changeAccounts } from './steps';

/** Connects a self-hosted WordPress site with the sign-in of one of its users. */
export function WordPressConnectorScreen({ navigation }: RouteProps<'WordPressConnectorScreen'>) {
  const dispatch = useAppDispatch();
  const { workspaceId } = useFormWorkspace({ isNew: true });
  const { translate } = useTranslation();
  const [site, setSite] = useState({ wordpress_url: '', username: '', password: '' });
  const isComplete = Object.values(site).every(text => validationPatterns.fieldNotEmpty.test(text));

  const field = (name: keyof typeof site) => ({
    value: site[name],
    onChangeText: (text: string) => setSite(last => ({ ...last, [name]: text })),
    pattern: validationPatterns.fieldNotEmpty,
    errorMessage: translate(AppStrings.SETTINGS_THIS_FIELD_IS_REQUIRED),
    autoCapitalize: 'none' as const,
    autoCorrect: false,
  });

  const add = async () => {
    const account = addAccount({ ...site, username: site.username.trim() }, 'wordpress_basic');
    const isAdded = await dispatch(changeAccounts(workspaceId, account));
    if (isAdded && navigation.isFocused()) navigation.goBack();
  };

  return (
    <FormScreen footer={<Button title={AppStrings.PLACEHOLDERS_ADD} isDisabled={!isComplete} onPress={add} />}>
      <TextInput title={AppStrings.SETTINGS_WORDPRESS_SITE_URL} keyboardType="url" {...field('wordpress_url')} />
      <TextInput title={AppStrings.SETTINGS_USERNAME_OR_EMAIL} {...field('username')} />
      <TextInput title={AppStrings.SETTINGS_PASSWORD} secureTextEntry {...field('password')} />
    </FormScreen>
  );
}
