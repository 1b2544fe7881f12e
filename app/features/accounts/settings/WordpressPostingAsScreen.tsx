import { useState } from 'react';
import { putWordpressDefaultAdmin } from '@/core/actions/socialAccountSettings';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import type { Account } from '@/foundation/records';
import { infoType } from '@/foundation/tables/infoType';
import { AppStrings, useTranslation } from '@/i18n';
import { InfoText } from '@/kit';
import { useChosenAccount } from './chosenAccount';
import { NamedDropdown } from './NamedDropdown';
import { SettingsForm } from './SettingsForm';

type Author = NonNullable<Account['admins']>[number];

export function WordpressPostingAsScreen() {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const { id, provider, admins = [] } = useChosenAccount().account;
  const isSaving = useAppSelector(state => state.socialAccountSettings.putWordpressDefaultAdminLoading);
  const [picked, setPicked] = useState<Author>();
  const author = picked ?? admins.find(admin => admin.default);

  return (
    <SettingsForm
      save={author && (() => dispatch(putWordpressDefaultAdmin(provider, id, author.id)))}
      success={translate(AppStrings.SETTINGS_SUCCESSFULLY_POSTING_AS, { name: author?.name })}
      isSaving={isSaving}
    >
      <InfoText type={infoType.info} text={translate(AppStrings.SETTINGS_AUTHOR_OF_NEW_WORDPRESS_ARTICLES)} />
      <NamedDropdown title={AppStrings.SETTINGS_POST_AS} items={admins} selected={author} onSelect={setPicked} />
    </SettingsForm>
  );
}
