import { StyleSheet } from 'react-native';
import { NetworkMark } from '@/foundation/icons';
import type { SocialOption } from '@/foundation/tables/socialOptions';
import { humanizeSocialNetworkName } from '@/foundation/utils/text';
import { Card, Indicator } from '@/kit';

interface Props {
  item: SocialOption;
  handlePress: (item: SocialOption) => unknown;
  isLoading?: boolean;
}

/** A network's tile. It is square and as wide as its place. */
export function SocialAccountProvider({ item, handlePress, isLoading = false }: Props) {
  return (
    <Card
      kind="quiet"
      flush
      label={humanizeSocialNetworkName(item.provider)}
      aria-busy={isLoading}
      onPress={() => handlePress(item)}
      style={styles.tile}
    >
      <NetworkMark provider={item.provider} size={50} style={isLoading && styles.faded} />
      {isLoading && <Indicator size={32} color="link" style={StyleSheet.absoluteFill} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  tile: { aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
  faded: { opacity: 0.15 },
});
