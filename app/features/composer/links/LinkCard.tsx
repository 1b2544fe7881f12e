import { StyleSheet, View } from 'react-native';
import type { PostLink } from '@/foundation/records';
import { normalize, spacing } from '@/foundation/theme';
import { Card, Disc, openLink, Picture, Text } from '@/kit';

export function LinkCard({ link }: { link: PostLink }) {
  const { url, title, provider_display: site, description, images } = link;
  return (
    <Card flush kind="quiet" role="link" onPress={() => openLink(url)}>
      <Picture source={images?.[link.default_image ?? 0]} draggable={false} style={styles.picture} />
      <View style={styles.symbol}>
        <Disc icon="link" tone="scrim" size={28} />
      </View>
      <View style={styles.texts}>
        <Text variant="h2" numberOfLines={1}>
          {title || url}
        </Text>
        {site ? (
          <Text variant="caption" numberOfLines={1} style={styles.site}>
            {site}
          </Text>
        ) : null}
        {description ? (
          <Text color="textMuted" numberOfLines={2}>
            {description}
          </Text>
        ) : null}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  picture: { height: normalize(80) },
  symbol: { position: 'absolute', top: spacing.sm, left: spacing.sm },
  texts: { padding: spacing.md, gap: spacing.xxs },
  site: { textTransform: 'uppercase' },
});
