import { useEffect, useEffectEvent, useRef } from 'react';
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
/** `place` is the position of the account's network among the networks. */
type Row<Item> = { account: Item; place: number; startsNetwork: boolean };

interface SocialNetworksProps<Item extends Choice> {
  accounts: readonly Item[] | null | undefined;
  onAccountSelect?: (account: Item) => void;
  /** A row of pictures, or a list that fills its parent. */
  orientation: 'horizontal' | 'vertical';
  /** The composer's: marks the accounts for which its post fails or is too long. */
  problems?: PostProblems;
  /** The list keeps the accounts whose name holds this text. */
  searchAccountsValue?: string;
  /** Makes the row ignore presses, for example while the posts load. */
  isDisabled?: boolean;
  showLocked?: boolean;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

const PICTURE_WIDTH = normalize(58) + 2 * spacing.xs;
const DIVIDER_WIDTH = StyleSheet.hairlineWidth + 2 * spacing.xs;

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

  // An account that is chosen elsewhere, in the full list or by a group, can lie far beyond the row's edge.
  const seen = useRef<Item['id'][]>([]);
  const chosen = (accounts ?? []).flatMap(({ id, selected }) => (selected ? id : []));
  const showNew = useEffectEvent(() => {
    const index = rows.findIndex(({ account }) => account.selected && !seen.current.includes(account.id));
    if (isHorizontal && index >= 0)
      list.current?.scrollToIndex({ index, viewOffset: 2 * PICTURE_WIDTH, animated: false });
    seen.current = chosen;
  });
  const choice = chosen.join();
  useEffect(() => showNew(), [choice]);

  const getItemLayout = (_rows: unknown, index: number) => {
    const { place = 0, startsNetwork = false } = rows[index] ?? {};
    const own = startsNetwork ? DIVIDER_WIDTH : 0;
    return { index, length: PICTURE_WIDTH + own, offset: index * PICTURE_WIDTH + place * DIVIDER_WIDTH - own };
  };

  const renderPicture = ({ item: { account, startsNetwork } }: { item: Row<Item> }) => (
    <View style={sharedStyles.row}>
      {startsNetwork && <View style={styles.divider} />}
      <Account
        {...lookOf(account)}
        showName
        isDisabled={props.isDisabled}
        onPress={() => {
          seen.current = [...seen.current, account.id];
          onAccountSelect?.(account);
        }}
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
      {...(isHorizontal && { ...sideways, getItemLayout })}
      data={rows}
      keyExtractor={row => String(row.account.id)}
      renderItem={isHorizontal ? renderPicture : renderRow}
      initialNumToRender={14}
      // "Select All" redraws all rows that the list holds, so it holds only a few.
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
  picture: { width: PICTURE_WIDTH },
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
