import { StyleSheet, View } from 'react-native';
import type { PostLink } from '@/foundation/records';
import { spacing } from '@/foundation/theme';
import { Card, Disc, openLink, Picture, Text } from '@/kit';

export function LinkMedia({ link }: { link: PostLink }) {
  const picture = link.images?.[link.default_image ?? 0];
  return (
    <Card flush kind="outlined" role="link" onPress={() => openLink(link.url)}>
      {picture ? <Picture source={picture} style={styles.picture} /> : null}
      <View style={[styles.texts, !picture && styles.besideMark]}>
        <Text variant="h2" numberOfLines={1}>
          {link.title || link.url}
        </Text>
        {link.provider_display ? (
          <Text variant="caption" numberOfLines={1} style={styles.site}>
            {link.provider_display}
          </Text>
        ) : null}
        {link.description ? (
          <Text color="textMuted" numberOfLines={2}>
            {link.description}
          </Text>
        ) : null}
      </View>
      <View style={styles.mark}>
        <Disc icon="link" tone="scrim" size={30} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  // With its texts the card is about square on a phone.
  picture: { width: '100%', aspectRatio: 1.4 },
  texts: { padding: spacing.md, gap: spacing.xxs },
  besideMark: { marginRight: spacing.xxl },
  site: { textTransform: 'uppercase' },
  mark: { position: 'absolute', top: spacing.sm, right: spacing.sm },
});
