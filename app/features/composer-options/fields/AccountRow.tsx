import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Account } from '@/foundation/records';
import { sharedStyles, spacing } from '@/foundation/theme';
import { useTranslation } from '@/i18n';
import { accountLabel, AccountName, AccountPicture } from '@/kit';
import { layout } from './layout';

interface Props {
  /** After the name. */
  control?: ReactNode;
  children: ReactNode;
}

/** Fields under the picture and the name of whom they are for. */
export function FieldsFor({
  picture,
  name,
  label,
  control,
  children,
}: Props & { picture: ReactNode; name: string; label: string }) {
  return (
    <View role="group" aria-label={label} style={layout.field}>
      <View style={sharedStyles.row}>
        <View aria-hidden style={styles.head}>
          {picture}
          <AccountName variant="tags" style={sharedStyles.fill}>
            {name}
          </AccountName>
        </View>
        {control}
      </View>
      {children}
    </View>
  );
}

export function AccountRow({ account, control, children }: Props & { account: Account }) {
  const { translate } = useTranslation();
  return (
    <FieldsFor
      picture={<AccountPicture account={account} size={30} />}
      name={account.name}
      control={control}
      label={accountLabel({ account }, translate)}
    >
      {children}
    </FieldsFor>
  );
}

const styles = StyleSheet.create({
  head: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingVertical: spacing.xs },
});
