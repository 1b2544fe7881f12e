import { StyleSheet, View } from 'react-native';
import { Image } from '@/device/image';
import { cdnUrl } from '@/foundation/config';
import type { Place } from '@/foundation/records';
import { normalize, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Text } from '../base/Text';

/** A place in a menu. The press belongs to the row around it. */
export function LocationOptionItem({ location }: { location: Place }) {
  const { translate } = useTranslation();
  return (
    <View style={styles.block}>
      <View style={styles.line}>
        <Text variant="tags" style={styles.name}>
          {location.name}
        </Text>
        {location.verified ? (
          <Image source={cdnUrl('verified')} alt={translate(AppStrings.APP_VERIFIED)} style={styles.badge} />
        ) : null}
      </View>
      {location.info ? <Text variant="caption">{location.info}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingVertical: spacing.sm, gap: spacing.xxs },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  name: { flexShrink: 1 },
  badge: { width: normalize(14), height: normalize(14) },
});
