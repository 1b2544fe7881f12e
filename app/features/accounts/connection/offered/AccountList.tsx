import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { addAccount, getAccounts } from '@/core/actions/accounts';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { wentThrough } from '@/core/request';
import { useFormWorkspace } from '@/core/whichWorkspace';
import { getParametersForNewAccount, getSocialUrlNewAccount } from '@/foundation/rules/accountConnection';
import { MAX_CONTENT_WIDTH } from '@/foundation/theme';
import { AppStrings } from '@/i18n';
import { EmptyPlaceholder } from '@/kit';
import { getLinkedAccountsSelector, type MarkedAccount } from '../../slices/socials';
import { offerKindOf, rowsOf, type OfferRow } from '../offer';
import { NewAccount } from './NewAccount';
import type { NewAccountProps } from './NewAccountControl';

/** The offered accounts. `type` is the kind that was authorized. Several of them can be added at a time. */
export function AccountList({ type }: { type: string | undefined }) {
  const dispatch = useAppDispatch();
  const { isCurrent, send } = useFormWorkspace();
  const latest = useAppSelector(getLinkedAccountsSelector);
  const [marked, setMarked] = useState(latest);
  // After a switch to another workspace, the marks would show which accounts that one has.
  if (isCurrent && marked !== latest) setMarked(latest);
  const offer = marked ?? [];
  const [progress, setProgress] = useState<Record<string, NewAccountProps['progress']>>({});
  const kind = offerKindOf(type);
  const rows = rowsOf(offer, kind?.isNested);

  const add = async ({ id, account: { linked: _linked, ...account } }: OfferRow, owner?: MarkedAccount) => {
    const show = (now: NewAccountProps['progress']) => setProgress(held => ({ ...held, [id]: now }));
    show('adding');
    const record = getParametersForNewAccount(account, kind?.type ?? account.type, offer, owner);
    const result = await send(addAccount(record, getSocialUrlNewAccount(account)));
    if (wentThrough(result)) {
      show('added');
      return void dispatch(getAccounts());
    }
    // The account may have been added all the same. Until the reload tells, the row must not offer to add it again.
    if (result) await dispatch(getAccounts(true));
    show(undefined);
  };

  if (rows.length === 0) {
    return <EmptyPlaceholder icon="users" description={AppStrings.SOCIAL_ACCOUNTS_NO_ELIGIBLE_ACCOUNTS} />;
  }

  return (
    <FlatList
      role="list"
      data={rows}
      keyExtractor={row => row.id}
      renderItem={({ item }) => <NewAccount row={item} progress={progress[item.id]} onAdd={add} />}
      contentContainerStyle={styles.rows}
    />
  );
}

const styles = StyleSheet.create({ rows: { width: '100%', maxWidth: MAX_CONTENT_WIDTH, alignSelf: 'center' } });
