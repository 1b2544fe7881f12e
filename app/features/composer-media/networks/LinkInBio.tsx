import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getVersion, newPostUpdateInstagramLinkInBio } from '@/features/composer-state';
import type { Provider } from '@/foundation/records';
import { validateUrl } from '@/foundation/utils/links';
import { AppStrings, useTranslation } from '@/i18n';
import { LabelledInput, TextInput } from '@/kit';
import { addressField } from './addressField';
import { linkInBioReach } from './optionRules';

/** The address of an Instagram post in the account's bio, or the one to which a pin leads. */
export function LinkInBio({ provider, style }: { provider: Provider; style?: StyleProp<ViewStyle> }) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const url = useAppSelector(state => getVersion(state, provider).url);
  const reach = useAppSelector(state =>
    linkInBioReach(provider, getVersion(state, provider), state.newPost.selectedAccounts),
  );
  // A saved address is not marked as invalid before the user changes it.
  const [isChanged, setIsChanged] = useState(false);
  if (reach === 'none') return null;

  const onChangeText = (text: string) => {
    setIsChanged(true);
    dispatch(newPostUpdateInstagramLinkInBio(text, provider));
  };
  const field = { ...addressField, value: url, onChangeText, style };

  if (provider === 'pinterest') return <TextInput {...field} placeholder={AppStrings.NEW_POST_ADD_PIN_URL} />;
  return (
    <LabelledInput
      {...field}
      title={AppStrings.NEW_POST_LINK_IN_BIO}
      placeholder={AppStrings.NEW_POST_HTTPS}
      isInputValid={!isChanged || validateUrl(url ?? '')}
      errorMessage={translate(AppStrings.NEW_POST_INVALID_URL)}
      helperText={reach === 'some' ? translate(AppStrings.NEW_POST_LINK_IN_BIO_WARNING) : undefined}
    />
  );
}
