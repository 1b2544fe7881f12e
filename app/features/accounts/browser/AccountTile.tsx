import { StyleSheet, View } from 'react-native';
import type { Account } from '@/core/records';
import { Image } from '@/device/image';
import { NetworkMark } from '@/foundation/icons';
import { Text, Touchable } from '@/foundation/kit';
import { FONT_BOLD, radii, spacing, themedStyles } from '@/foundation/theme';

export function AccountTile({ account, onPress }: { account: Account; onPress: () => void }) {
  const styles = useStyles();
  return (
    <Touchable aria-label={account.name} onPress={onPress} style={styles.tile}>
      <View style={styles.frame}>
        {account.picture ? (
          <Image source={account.picture} recyclingKey={account.picture} alt="" style={StyleSheet.absoluteFill} />
        ) : (
          <NetworkMark provider={account.provider} size={48} />
        )}
      </View>
      <Text align="center" numberOfLines={1} style={FONT_BOLD}>
        {account.name}
      </Text>
    </Touchable>
  );
}

const useStyles = themedStyles(colors => ({
  tile: { gap: spacing.sm, borderRadius: radii.lg },
  frame: {
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radii.lg,
    backgroundColor: colors.surface,
  },
}));
