import { StyleSheet, View } from 'react-native';
import { Image } from '@/device/image';
import { cdnUrl } from '@/foundation/config';
import { NetworkMark } from '@/foundation/icons';
import type { Mention, Provider } from '@/foundation/records';
import { normalize, sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Avatar, Text, Touchable } from '@/kit';

type Entry = Omit<Mention, 'id'>;

interface Props<Shown extends Entry> {
  mention: Shown;
  suggestionPress: (mention: Shown) => void;
  /** None for a member of the workspace. */
  provider?: Provider;
}

export function MentionSuggestion<Shown extends Entry>({ mention, suggestionPress, provider }: Props<Shown>) {
  const { name, username, picture, verified } = mention;
  const { translate } = useTranslation();
  return (
    <Touchable feedback="highlight" onPress={() => suggestionPress(mention)} style={styles.row}>
      <View aria-hidden>
        <Avatar name={name} picture={picture} size={30} />
        {provider && (
          <View style={styles.mark}>
            <NetworkMark provider={provider} size={14} />
          </View>
        )}
      </View>
      <View style={sharedStyles.fill}>
        <View style={styles.nameLine}>
          <Text variant="tags" numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          {verified ? (
            <Image source={cdnUrl(verified)} alt={translate(AppStrings.APP_VERIFIED)} style={styles.badge} />
          ) : null}
        </View>
        {username ? (
          <Text variant="info" color="textMuted" numberOfLines={1}>
            {username}
          </Text>
        ) : null}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: normalize(52),
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.xs,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
  mark: { position: 'absolute', left: -spacing.xs, bottom: -spacing.xxs },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  name: { flexShrink: 1 },
  badge: { width: normalize(14), height: normalize(14) },
});
