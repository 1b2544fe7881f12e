import { StyleSheet, View } from 'react-native';
import { NetworkMark } from '@/foundation/icons';
import type { TrendingPost as Post } from '@/foundation/records';
import { prettifyNumber } from '@/foundation/rules/analyticsValues';
import { spacing } from '@/foundation/theme';
import { humanizeSocialNetworkName } from '@/foundation/utils/text';
import { AppStrings, useTranslation } from '@/i18n';
import { AccountPicture, Badge, Card, Text } from '@/kit';
import { CardPicture } from '../CardPicture';
import { trendingPicture } from './trendingPicture';

export function TrendingPost({ item, onPress }: { item: Post; onPress: () => void }) {
  const { translate } = useTranslation();
  const { provider, account } = item.details ?? {};
  const author = provider === 'instagram' ? undefined : account;
  const picture = trendingPicture(item);
  const likes = item.analytics?.likes?.value;
  const likesText = likes == null ? undefined : String(prettifyNumber(likes));

  const mark = author ? (
    <AccountPicture account={{ ...author, provider }} size={30} />
  ) : (
    provider && <NetworkMark provider={provider} size={30} />
  );
  const badge = likesText && <Badge noTranslation icon="heart" tone={picture ? 'scrim' : 'neutral'} text={likesText} />;
  const spoken = [
    author?.name,
    humanizeSocialNetworkName(provider),
    item.text,
    likesText && `${translate(AppStrings.ANALYTICS_LIKES)}: ${likesText}`,
  ];

  return (
    <Card flush testID={`trending ${item.id}`} label={spoken.filter(Boolean).join(', ')} onPress={onPress}>
      {picture ? (
        <CardPicture address={picture}>
          {mark}
          {badge}
        </CardPicture>
      ) : null}
      <View style={styles.texts}>
        {!picture && badge ? (
          <View style={styles.line}>
            {mark}
            {badge}
          </View>
        ) : null}
        <Text numberOfLines={2}>{item.text}</Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  texts: { padding: spacing.md, gap: spacing.md },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
