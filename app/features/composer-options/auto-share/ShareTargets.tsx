import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import type { Account as AccountRecord } from '@/foundation/records';
import { sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Account, AccountOptionItem, ContextMenuList, FieldLabel, SearchDropdown, Strip, Text } from '@/kit';
import { layout } from '../fields/layout';
import { targetsFor } from './targets';

interface Props {
  source: AccountRecord;
  targets: readonly AccountRecord[];
  onChange: (targets: AccountRecord[]) => void;
}

export function ShareTargets({ source, targets, onChange }: Props) {
  const { translate } = useTranslation();
  const accounts = useAppSelector(state => state.accounts.accounts);
  const groups = useAppSelector(state => state.groups.groups);
  const [searchText, setSearchText] = useState('');
  const { search, isChosen, toggle } = targetsFor(source, accounts, groups ?? []);

  const options = (
    <ContextMenuList
      isTall
      dismissOnClick={false}
      items={search(searchText)}
      isSelected={option => isChosen(option, targets)}
      renderItem={option => <AccountOptionItem account={option} isSelected={isChosen(option, targets)} />}
      onSelect={option => onChange(toggle(option, targets))}
      footer={
        <Text variant="caption" style={styles.note}>
          {translate(AppStrings.NEW_POST_AUTOSHARE_SOME_ACCOUNTS_NOT_LISTED)}
        </Text>
      }
    />
  );

  return (
    <View style={layout.field}>
      <View style={layout.line}>
        <FieldLabel text={translate(AppStrings.NEW_POST_SHARE_FROM)} />
        <Account account={source} size={26} style={styles.source} />
        <FieldLabel text={translate(AppStrings.NEW_POST_TO)} />
      </View>
      <SearchDropdown
        placeholder={AppStrings.MEMBERS_SELECT_ACCOUNT}
        value={searchText}
        onChangeText={setSearchText}
        dropdown={options}
      />
      {targets.length > 0 && (
        <Strip style={sharedStyles.edgeToEdge} contentContainerStyle={styles.targets}>
          {targets.map(target => (
            <Account
              key={target.id}
              account={target}
              showName
              removable
              onRemove={() => onChange(targets.filter(other => other !== target))}
            />
          ))}
        </Strip>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  note: { padding: spacing.md },
  source: { marginRight: spacing.xs, marginBottom: spacing.xs },
  targets: { paddingHorizontal: spacing.md, paddingTop: spacing.sm, gap: spacing.sm },
});
