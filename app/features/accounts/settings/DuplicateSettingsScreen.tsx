import { useState } from 'react';
import { View } from 'react-native';
import { duplicateSocialAccountSettings } from '@/core/actions/socialAccountSettings';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import type { Account } from '@/foundation/records';
import { infoType } from '@/foundation/tables/infoType';
import { AppStrings, useTranslation } from '@/i18n';
import { AccountOptionItem, ContextMenuList, InfoText, SearchDropdown } from '@/kit';
import { useChosenAccount } from './chosenAccount';
import { Section } from './Section';
import { SettingsForm } from './SettingsForm';
import { usePicks } from './usePicks';

export function DuplicateSettingsScreen() {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const { account, workspaceId } = useChosenAccount();
  const accounts = useAppSelector(state => state.accounts.accounts);
  const isSaving = useAppSelector(state => state.socialAccountSettings.duplicateSocialAccountSettingsLoading);
  const [targets, setTargets] = useState<Account[]>([]);
  const menu = usePicks(accounts, [account, ...targets]);
  const targetIds = targets.map(({ id }) => id);

  const takeOut = (target: Account) => {
    setTargets(targets.filter(other => other !== target));
    menu.putBack(target);
  };

  return (
    <SettingsForm
      save={() => dispatch(duplicateSocialAccountSettings(workspaceId, account.id, targetIds))}
      success={translate(AppStrings.SETTINGS_SUCCESSFULLY_DUPLICATED_SETTINGS)}
      isSaving={isSaving}
    >
      <InfoText type={infoType.info} text={translate(AppStrings.SETTINGS_DUPLICATE_ACCOUNTS_SETTINGS_INFO)} />
      <Section title={AppStrings.SETTINGS_SELECT_ACCOUNT_TO_COPY_SETTINGS}>
        <SearchDropdown
          placeholder={AppStrings.MEMBERS_SELECT_ACCOUNT}
          value={menu.text}
          onChangeText={menu.search}
          dropdown={
            <ContextMenuList
              items={menu.choices}
              renderItem={choice => <AccountOptionItem account={choice} showCheckbox={false} />}
              dismissOnClick={false}
              onSelect={choice => setTargets([...targets, choice])}
            />
          }
        />
      </Section>
      {targets.length > 0 && (
        <InfoText type={infoType.warning} text={translate(AppStrings.SETTINGS_EXISTING_SETTINGS_WILL_BE_DELETED)} />
      )}
      <View>
        {targets.map(target => (
          <AccountOptionItem
            key={target.id}
            account={target}
            showCheckbox={false}
            hasDelete
            onDeletePress={() => takeOut(target)}
          />
        ))}
      </View>
    </SettingsForm>
  );
}
