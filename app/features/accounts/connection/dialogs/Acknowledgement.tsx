import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacing } from '@/foundation/theme';
import { useTranslation, type TextKey } from '@/i18n';
import { Switch } from '@/kit';

interface Props {
  statement: TextKey;
  value: boolean;
  onValueChange: (value: boolean) => void;
  /** The statement as it is seen. It stands beside the switch, not in it, since it holds controls of its own. */
  children: ReactNode;
}

/** Something that the user has to confirm before a connection. */
export function Acknowledgement({ statement, children, ...control }: Props) {
  const { translate } = useTranslation();
  return (
    <View style={styles.row}>
      <Switch label={translate(statement).replace(/<\/?blued>/g, '')} {...control} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md } });
