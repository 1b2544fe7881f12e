import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NetworkMark } from '@/foundation/icons';
import type { Provider } from '@/foundation/records';
import { normalize, sharedStyles } from '@/foundation/theme';
import { humanizeSocialNetworkName } from '@/foundation/utils/text';
import { FieldsFor } from '../fields/AccountRow';

/** The field of the networks that share their places, under their logos. */
export function LocationGroupItem({ providers, children }: { providers: readonly Provider[]; children: ReactNode }) {
  const name = providers.map(humanizeSocialNetworkName).join(', ');
  const logos = (
    <View style={sharedStyles.row}>
      {providers.map((provider, index) => (
        <View key={provider} style={[index > 0 && styles.overlapped, { zIndex: providers.length - index }]}>
          <NetworkMark provider={provider} size={30} />
        </View>
      ))}
    </View>
  );

  return (
    <FieldsFor picture={logos} name={name} label={name}>
      {children}
    </FieldsFor>
  );
}

const styles = StyleSheet.create({ overlapped: { marginLeft: -normalize(16) } });
