import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import type { Account, MemberAccount } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { AccountOptionItem, Button, ContextMenuList, SearchDropdown, SectionHead } from '@/kit';

interface Props {
  selectedAccounts: readonly MemberAccount[];
  onAccountSelect: (account: Account) => void;
}

/** Offers the workspace's accounts that the member doesn't have yet. */
export function MemberAddSocialAccount({ selectedAccounts, onAccountSelect }: Props) {
  const accounts = useAppSelector(state => state.accounts.accounts);
  const [isOpen, setIsOpen] = useState(false);
  const [search, setSearch] = useState('');

  if (!isOpen) {
    return (
      <Button buttonType="tertiary" title={AppStrings.MEMBERS_ASSIGN_SOCIAL_ACCOUNT} onPress={() => setIsOpen(true)} />
    );
  }

  const entries = (accounts ?? []).filter(
    ({ id, name }) =>
      !selectedAccounts.some(given => given.id === id) && name.toLowerCase().startsWith(search.toLowerCase()),
  );

  return (
    <View style={styles.section}>
      <SectionHead small title={AppStrings.MEMBERS_SOCIAL_ACCOUNTS} />
      <SearchDropdown
        placeholder={AppStrings.MEMBERS_SELECT_ACCOUNT}
        value={search}
        onChangeText={setSearch}
        dropdown={
          <ContextMenuList
            items={entries}
            renderItem={account => <AccountOptionItem account={account} showCheckbox={false} />}
            onSelect={onAccountSelect}
            dismissOnClick={false}
          />
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { marginTop: spacing.sm, gap: spacing.md } });
