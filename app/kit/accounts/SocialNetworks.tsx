import { useRef } from 'react';
import { FlatList, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { Account as AccountRecord } from '@/foundation/records';
import { normalize, sharedStyles, spacing, themedStyles } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Text } from '../base/Text';
import { Touchable } from '../base/Touchable';
import { Checkbox } from '../fields/Checkbox';
import { EmptyPlaceholder } from '../notices/EmptyPlaceholder';
import { sideways } from '../scrolling/Strip';
import { useMouseDrag } from '../scrolling/useMouseDrag';
import { Account } from './Account';
import { accountLabel, AccountPicture } from './AccountPicture';
import { byNetwork, marksOf, type PostProblems } from './accountRows';

type Choice = Pick<AccountRecord, 'id' | 'name' | 'provider'> & Partial<AccountRecord> & { selected?: boolean };
type Row<Item> = { account: Item; startsNetwork: boolean };

interface SocialNetworksProps<Item extends Choice> {
  accounts: readonly Item[] | null | undefined;
  onAccountSelect?: (account: Item) => void;
  /** A row of pictures, or a list that fills its parent. */
  orientation: 'horizontal' | 'vertical';
  /** The composer's: marks the accounts for which its post fails or is too long. */
  problems?: PostProblems;
  /** The list keeps the accounts whose name holds this text. */
  searchAccountsValue?: string;
  /** The row takes no presses: while the posts load. */
  isDisabled?: boolean;
  showLocked?: boolean;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** Accounts to choose from, grouped by network. The selection is the caller's. */
export function SocialNetworks<Item extends Choice>(props: SocialNetworksProps<Item>) {
  const { accounts, onAccountSelect, orientation, problems, searchAccountsValue = '', showLocked = true } = props;
  const { translate } = useTranslation();
  const styles = useStyles();
  const list = useRef<FlatList<Row<Item>>>(null);
  const isHorizontal = orientation === 'horizontal';
  useMouseDrag(list, { enabled: isHorizontal });

  const rows = byNetwork((accounts ?? []).filter(({ name }) => isHorizontal || name.includes(searchAccountsValue)));
  const lookOf = (account: Item) => ({
    account,
    selectable: true,
    selected: account.selected === true,
    showLocked,
    ...(problems && marksOf(account, problems)),
  });

  const renderPicture = ({ item: { account, startsNetwork } }: { item: Row<Item> }) => (
    <View style={sharedStyles.row}>
      {startsNetwork && <View style={styles.divider} />}
      <Account
        {...lookOf(account)}
        showName
        isDisabled={props.isDisabled}
        onPress={() => onAccountSelect?.(account)}
        style={styles.picture}
      />
    </View>
  );

  const renderRow = ({ item: { account } }: { item: Row<Item> }) => {
    const look = lookOf(account);
    return (
      <Touchable
        role="checkbox"
        aria-label={accountLabel(look, translate)}
        aria-checked={look.selected}
        feedback="highlight"
        onPress={() => onAccountSelect?.(account)}
        style={styles.row}
      >
        <AccountPicture {...look} size={34} />
        <Text variant="tags" numberOfLines={2} style={sharedStyles.fill}>
          {account.name}
        </Text>
        <Checkbox isChecked={look.selected} />
      </Touchable>
    );
  };

  return (
    <FlatList
      ref={list}
      {...(isHorizontal && sideways)}
      data={rows}
      keyExtractor={row => String(row.account.id)}
      renderItem={isHorizontal ? renderPicture : renderRow}
      initialNumToRender={14}
      // "Select All" draws anew whatever is held.
      windowSize={5}
      keyboardShouldPersistTaps="handled"
      ListEmptyComponent={
        searchAccountsValue && !isHorizontal ? (
          <EmptyPlaceholder icon="search" description={AppStrings.PLACEHOLDERS_NO_RESULTS_FOUND} />
        ) : null
      }
      style={[isHorizontal && sideways.style, props.style]}
      contentContainerStyle={[isHorizontal ? styles.strip : styles.column, props.contentContainerStyle]}
    />
  );
}

const useStyles = themedStyles(colors => ({
  strip: { paddingHorizontal: spacing.sm, paddingTop: spacing.sm, paddingBottom: spacing.xs },
  column: { paddingBottom: spacing.xxl },
  picture: { paddingHorizontal: spacing.xs },
  divider: {
    width: StyleSheet.hairlineWidth,
    height: normalize(32),
    margin: spacing.xs,
    backgroundColor: colors.border,
  },
  row: {
    paddingHorizontal: spacing.xl,
    paddingVertical: spacing.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.lg,
  },
}));
