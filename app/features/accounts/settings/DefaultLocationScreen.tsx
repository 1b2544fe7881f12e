import { useState } from 'react';
import { putFacebookDefaultLocation } from '@/core/actions/socialAccountSettings';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { helpArticles } from '@/foundation/config';
import type { Place } from '@/foundation/records';
import { infoType } from '@/foundation/tables/infoType';
import { AppStrings, useTranslation } from '@/i18n';
import { InfoText, LocationField, openLink } from '@/kit';
import { useChosenAccount } from './chosenAccount';
import { Section } from './Section';
import { SettingsForm } from './SettingsForm';

export function DefaultLocationScreen() {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const { account } = useChosenAccount();
  const isSaving = useAppSelector(state => state.socialAccountSettings.putFacebookDefaultLocationLoading);
  const [picked, setPicked] = useState<Place | null>();
  const location = picked === undefined ? (account.location ?? null) : picked;

  return (
    <SettingsForm
      save={() => dispatch(putFacebookDefaultLocation(account.id, location))}
      success={translate(AppStrings.SETTINGS_SUCCESSFULLY_UPDATED_DEFAULT_LOCATION)}
      isSaving={isSaving}
    >
      <InfoText
        type={infoType.info}
        text={translate(AppStrings.SETTINGS_DEFAULT_LOCATION_WHENEVER_NEW_POST)}
        pressableText={translate(AppStrings.SETTINGS_NEED_HELP)}
        onPress={() => openLink(helpArticles.defaultLocation)}
      />
      <Section title={AppStrings.SETTINGS_DEFAULT_LOCATION}>
        <LocationField provider={account.provider} searchingFor={account.id} value={location} onChange={setPicked} />
      </Section>
    </SettingsForm>
  );
}
