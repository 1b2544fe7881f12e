import { useState } from 'react';
import { putWordpressDefaultAdmin } from '@/core/actions/socialAccountSettings';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { succeeded } from '@/core/request';
import { showSuccess } from '@/foundation/banners';
import type { Account } from '@/foundation/records';
import { infoType } from '@/foundation/tables/infoType';
import { AppStrings, useTranslation } from '@/i18n';
import { InfoText } from '@/kit';
import { useChosenAccount } from './chosenAccount';
import { getLatestAccount } from './latestAccount';
import { NamedDropdown } from './NamedDropdown';
import { SettingsForm } from './SettingsForm';

type Author = NonNullable<Account['admins']>[number];

const defaultAuthor = ({ admins }: Account) => admins?.find(admin => admin.default);

export function WordpressPostingAsScreen() {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const chosen = useChosenAccount();
  const { id, provider, admins } = chosen.account;
  const isSaving = useAppSelector(state => state.socialAccountSettings.putWordpressDefaultAdminLoading);
  const [picked, setPicked] = useState<Author>();
  const shown = picked ?? defaultAuthor(chosen.account);

  const save = async (offered: Author) => {
    const author = picked ?? defaultAuthor(await dispatch(getLatestAccount(chosen))) ?? offered;
    const result = await dispatch(putWordpressDefaultAdmin(provider, id, author.id));
    if (succeeded(result)) showSuccess(translate(AppStrings.SETTINGS_SUCCESSFULLY_POSTING_AS, { name: author.name }));
    return result;
  };

  return (
    <SettingsForm save={shown && (() => save(shown))} isSaving={isSaving}>
      <InfoText type={infoType.info} text={translate(AppStrings.SETTINGS_AUTHOR_OF_NEW_WORDPRESS_ARTICLES)} />
      <NamedDropdown title={AppStrings.SETTINGS_POST_AS} items={admins ?? []} selected={shown} onSelect={setPicked} />
    </SettingsForm>
  );
}
