import { StyleSheet, View } from 'react-native';
import type { Network } from '@/core/records';
import { NetworkMark } from '@/foundation/icons';
import { Text } from '@/foundation/kit';
import { spacing } from '@/foundation/theme';
import { humanizeSocialNetworkName } from '@/foundation/utils/text';

export function SocialAccountsHeader({ provider }: { provider: Network }) {
  return (
    <View style={styles.header}>
      <NetworkMark provider={provider} size={16} />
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
});
