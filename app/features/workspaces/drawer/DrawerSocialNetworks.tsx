import { SectionList, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/hooks';
import type { Account } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { Divider, LoadingShapes, NoAccounts } from '@/kit';
import { groupAll } from './groupAll';
import { SocialAccountDrawerItem } from './SocialAccountDrawerItem';
import { SocialAccountsHeader } from './SocialAccountsHeader';

/** Enough to fill a tall phone at once: headers and dividers count as rows. */
const FIRST_ROWS = 22;

interface Props {
  deletingIds: readonly Account['id'][];
  onAccountPress: (account: Account) => void;
}

export function DrawerSocialNetworks({ deletingIds, onAccountPress }: Props) {
  const { accounts, getAccountsLoading } = useAppSelector(state => state.accounts);

  if (accounts.length > 0) {
    return (
      <SectionList
        sections={groupAll(accounts)}
        keyExtractor={({ id }) => String(id)}
        renderSectionHeader={({ section }) => <SocialAccountsHeader provider={section.provider} />}
        renderItem={({ item }) => (
          <SocialAccountDrawerItem item={item} isDeleting={deletingIds.includes(item.id)} onPress={onAccountPress} />
        )}
        renderSectionFooter={() => <Divider style={styles.divider} />}
        initialNumToRender={FIRST_ROWS}
        stickySectionHeadersEnabled={false}
        showsVerticalScrollIndicator={false}
      />
    );
  }

  if (getAccountsLoading) return <LoadingShapes count={5} />;

  return (
    <View style={styles.middle}>
      <NoAccounts isList isPlain />
    </View>
  );
}

const styles = StyleSheet.create({
  divider: { marginTop: spacing.xs, marginHorizontal: spacing.md },
  middle: { flex: 1, justifyContent: 'center' },
});
