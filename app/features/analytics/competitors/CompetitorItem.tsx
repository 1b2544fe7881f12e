import { StyleSheet, View } from 'react-native';
import type { Competitor } from '@/foundation/records';
import { prettifyNumber } from '@/foundation/rules/analyticsValues';
import { FONT_REGULAR, FONT_SEMI_BOLD, spacing } from '@/foundation/theme';
import { AppStrings, LocalizedText, useTranslation } from '@/i18n';
import { Account, Badge, Card, IconButton, Text } from '@/kit';
import { GrowthBadge } from '../figures/GrowthBadge';
import { FigureRow } from '../lists/FigureRow';

const figures = ['posts_count', 'engagement', 'photos_count', 'videos_count', 'links_count'] as const;

interface Props {
  item: Competitor;
  /** Shows the whole card, as in the list, and not only who the competitor is. */
  showBottomInfo?: boolean;
  onPostPress?: () => void;
  onMorePress?: () => void;
}

export function CompetitorItem({ item, showBottomInfo, onPostPress, onMorePress }: Props) {
  const { translate } = useTranslation();
  const { account, followers, followers_growth } = item;
  const { name, my_account, competitor_sync_in_queue } = account ?? {};
  const nameVariant = showBottomInfo ? 'h2' : 'heading';
  const hasFollowers = showBottomInfo && !competitor_sync_in_queue && followers != null && followers >= 0;

  const head = (
    <View style={styles.head}>
      <Account isCaptioned account={account} size={48} />
      <View style={styles.texts}>
        <Text variant={nameVariant} numberOfLines={2}>
          <LocalizedText
            textKey={AppStrings.ANALYTICS_COMPETITOR_YOUR_PAGE}
            options={{ name, your_page: my_account ? translate(AppStrings.ANALYTICS_YOUR_PAGE) : '' }}
            components={{ blued: <Text variant="tags" color="link" /> }}
          />
        </Text>
        {competitor_sync_in_queue && <Badge tone="teal" text={AppStrings.ANALYTICS_SYNC_IN_PROGRESS} />}
        {hasFollowers && (
          <View style={styles.followers}>
            <Text style={FONT_SEMI_BOLD}>
              <LocalizedText
                textKey={AppStrings.ANALYTICS_COMPETITOR_FOLLOWERS}
                options={{ number: prettifyNumber(followers) }}
                components={{ bold: <Text color="textMuted" style={FONT_REGULAR} /> }}
              />
            </Text>
            {followers_growth ? <GrowthBadge growth={followers_growth} /> : null}
          </View>
        )}
      </View>
      {onMorePress && (
        <IconButton
          icon="ellipsis"
          color="textMuted"
          label={translate(AppStrings.APP_OPTIONS_OF_NAME, { name })}
          onPress={onMorePress}
          style={styles.more}
        />
      )}
    </View>
  );

  if (!showBottomInfo) return head;
  return (
    <Card holdsControls testID={`competitor ${item.id}`} onPress={onPostPress}>
      {head}
      <FigureRow figures={figures.map(key => [key, item[key] || undefined])} />
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.lg },
  texts: { flex: 1, alignItems: 'flex-start', gap: spacing.xxs },
  followers: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing.sm },
  more: { marginHorizontal: -spacing.md },
});
