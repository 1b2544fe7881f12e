import { StyleSheet, View } from 'react-native';
import { Image } from '@/device/image';
import { NetworkMark } from '@/foundation/icons';
import type { Account } from '@/foundation/records';
import { FONT_BOLD, radii, spacing, themedStyles } from '@/foundation/theme';
import { Text, Touchable } from '@/kit';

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
