import { useState } from 'react';
import { showSuccess } from '@/foundation/banners';
import { spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import {
  Account,
  AccountOptionItem,
  ActionSheet,
  Avatar,
  Button,
  FormScreen,
  type PostProblems,
  Searchbar,
  SocialNetworks,
} from '../..';
import { sampleAccounts, samplePicture, toggled } from '../samples';
import { Specimen } from '../Specimen';

export function AccountsSection() {
  const { translate } = useTranslation();
  const [ids, setIds] = useState([1, 2, 6]);
  const [search, setSearch] = useState('');
  const [isListShown, setIsListShown] = useState(false);

  const accounts = sampleAccounts.map(account => ({ ...account, selected: ids.includes(account.id) }));
  const toggle = ({ id }: { id: number }) => setIds(toggled(ids, id));
  const problems: PostProblems = {
    failures: [3],
    mediaFailures: ['instagram'],
    textWarnings: ['twitter'],
  };

  return (
    <FormScreen>
      <Specimen name="Avatar" inRow>
        <Avatar name="Maya Lindqvist" picture={samplePicture(20)} />
        <Avatar name="Maya Lindqvist" />
        <Avatar name="🌙 Северное сияние" picture="/no-such-picture.png" />
        <Avatar name={undefined} />
        <Avatar name="Northlight" shape="square" />
        <Avatar name="@jo" size={20} />
      </Specimen>
      <Specimen name="Account" inRow>
        <Account account={accounts[0]} size={20} />
        <Account account={accounts[1]} size={50} />
        <Account account={accounts[4]} showLocked />
        <Account account={accounts[5]} isDisabled />
        <Account account={accounts[6]} removable onRemove={({ name }) => showSuccess(name)} />
      </Specimen>
      <Specimen name="SocialNetworks">
        <SocialNetworks orientation="horizontal" accounts={accounts} problems={problems} onAccountSelect={toggle} />
        <Button title="As a list" noTranslation buttonType="tertiary" onPress={() => setIsListShown(true)} />
      </Specimen>
      <Specimen name="AccountOptionItem">
        {accounts.slice(1, 3).map(account => (
          <AccountOptionItem
            key={account.id}
            account={account}
            isSelected={account.selected}
            handleSelection={() => toggle(account)}
          />
        ))}
        <AccountOptionItem account={{ name: 'All shops', accounts: [] }} showCheckbox={false} hasDelete />
      </Specimen>
      <ActionSheet
        isVisible={isListShown}
        title={translate(AppStrings.NEW_POST_ALL_ACCOUNTS)}
        height="80%"
        hasOwnScroll
        onHide={() => setIsListShown(false)}
      >
        <Searchbar
          placeholder={AppStrings.PLACEHOLDERS_SEARCH_HERE}
          value={search}
          onChangeText={setSearch}
          style={{ marginHorizontal: spacing.xl }}
        />
        <SocialNetworks
          orientation="vertical"
          accounts={accounts}
          searchAccountsValue={search}
          onAccountSelect={toggle}
        />
      </ActionSheet>
    </FormScreen>
  );
}
