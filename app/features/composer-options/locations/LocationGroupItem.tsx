import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NetworkMark } from '@/foundation/icons';
import type { Provider } from '@/foundation/records';
import { normalize } from '@/foundation/theme';
import { humanizeSocialNetworkName } from '@/foundation/utils/text';
import { FieldsFor } from '../fields/AccountRow';

/** The field of the networks that share their places, under their logos. */
export function LocationGroupItem({ providers, children }: { providers: readonly Provider[]; children: ReactNode }) {
  const name = providers.map(humanizeSocialNetworkName).join(', ');
  // Drawn from the last to the first, so that each lies beneath the one before it.
  const logos = (
    <View style={styles.logos}>
      {[...providers].reverse().map((provider, index) => (
        <NetworkMark key={provider} provider={provider} size={30} style={index > 0 && styles.overlapping} />
      ))}
    </View>
  );

  return (
    <FieldsFor picture={logos} name={name} label={name}>
      {children}
    </FieldsFor>
  );
}

const styles = StyleSheet.create({
  logos: { flexDirection: 'row-reverse' },
  overlapping: { marginRight: -normalize(16) },
});
