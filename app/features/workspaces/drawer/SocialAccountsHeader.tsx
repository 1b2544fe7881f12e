import { StyleSheet, View } from 'react-native';
import { NetworkMark } from '@/foundation/icons';
import type { Network } from '@/foundation/records';
import { normalize, spacing } from '@/foundation/theme';
import { humanizeSocialNetworkName } from '@/foundation/utils/text';
import { Text } from '@/kit';

export function SocialAccountsHeader({ provider }: { provider: Network }) {
  if (!provider) return null;
  return (
    <View style={styles.header}>
      <View style={styles.mark}>
        <NetworkMark provider={provider} size={16} />
      </View>
      <Text role="heading" aria-level={2} variant="tags" color="textMuted">
        {humanizeSocialNetworkName(provider)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    padding: spacing.md,
    paddingBottom: spacing.xs,
  },
  // As wide as an account's picture, so that the names below stand in line.
  mark: { width: normalize(30), alignItems: 'center' },
});
