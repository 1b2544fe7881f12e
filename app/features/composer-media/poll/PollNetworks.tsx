import { StyleSheet, View } from 'react-native';
import { NetworkMark } from '@/foundation/icons';
import type { Network, Provider } from '@/foundation/records';
import { TAP_TARGET } from '@/foundation/theme';
import { humanizeSocialNetworkName } from '@/foundation/utils/text';
import { Touchable } from '@/kit';

interface Props {
  networks: readonly Network[];
  shown: Provider;
  onAccountSelected: (network: Network) => void;
}

/** The logos that lead to each network's own poll. */
export function PollNetworks({ networks, shown, onAccountSelected }: Props) {
  return (
    <View role="tablist" style={styles.row}>
      {networks.map(network => (
        <Touchable
          key={network}
          role="tab"
          aria-label={humanizeSocialNetworkName(network)}
          aria-selected={network === shown}
          onPress={() => onAccountSelected(network)}
          style={styles.logo}
        >
          <NetworkMark provider={network} size={30} style={network !== shown && styles.faded} />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  logo: { width: TAP_TARGET, height: TAP_TARGET, justifyContent: 'center' },
  faded: { opacity: 0.2 },
});
