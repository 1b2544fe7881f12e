import { StyleSheet } from 'react-native';
import type { AmountFilter } from '@/foundation/rules/amounts';
import { normalize } from '@/foundation/theme';
import { TextInput } from './TextInput';

export interface NumberBoxProps {
  amount: string | number;
  filter: AmountFilter;
  onAmountChange: (amount: string) => void;
}

export function NumberBox({ label, amount, filter, onAmountChange }: NumberBoxProps & { label: string }) {
  const onChangeText = (typed: string) => {
    const taken = filter(typed);
    if (taken !== undefined) onAmountChange(taken);
  };

  return (
    <TextInput
      label={label}
      value={String(amount)}
      onChangeText={onChangeText}
      keyboardType="number-pad"
      style={styles.box}
      inputStyle={styles.input}
    />
  );
}

const styles = StyleSheet.create({ box: { width: normalize(84) }, input: { textAlign: 'center' } });
