import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import type { Article } from '@/foundation/records';
import { FONT_SEMI_BOLD, spacing } from '@/foundation/theme';
import { dateFormat, useTime } from '@/foundation/time';
import { AppStrings, useTranslation } from '@/i18n';
import { Badge, Button, Card, Disc, IconButton, openLink, Text } from '@/kit';
import { CardPicture } from '../CardPicture';
import { deleteArticle, shareArticle } from './articleFlows';
import { articleKey } from './articleKey';

interface Props {
  item: Article;
  /** A stored article of a feed: it is used or unused, and can be deleted. */
  isRss?: boolean;
  /** Within another card. */
  isHome?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function NewsItem({ item, isRss = false, isHome = false, style }: Props) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const time = useTime();
  const mayPost = useAppSelector(state => state.users.userProfile?.post_actions);
  const { url, used } = item;
  const picture = item.images?.[0];
  const storedId = isRss ? item.id : undefined;

  return (
    <Card
      flush
      kind={isHome ? 'outlined' : 'raised'}
      holdsControls
      testID="article"
      onPress={url ? () => openLink(url) : undefined}
      style={style}
    >
      {picture ? (
        <CardPicture address={picture}>
          <Disc icon="link" tone="scrim" size={26} />
        </CardPicture>
      ) : null}
      <View style={styles.texts}>
        <View style={[styles.line, styles.facts]}>
          {isRss && (
            <Badge tone={used ? 'accent' : 'neutral'} text={used ? AppStrings.NEWS_USED : AppStrings.NEWS_UNUSED} />
          )}
          <Text variant="caption">{time.localizeDate(item.published_at, dateFormat.postDate)}</Text>
        </View>
        <Text variant="tags" numberOfLines={2} style={FONT_SEMI_BOLD}>
          {item.title}
        </Text>
        <Text variant="caption" color="link" numberOfLines={1}>
          {item.provider_display}
        </Text>
      </View>
      {mayPost && (
        // The list reuses this card for other articles, which must not inherit the lock of a running deletion.
        <View key={articleKey(item)} style={[styles.line, styles.actions]}>
          <Button
            small
            title={AppStrings.POST_ACTIONS_SHARE}
            isDisabled={!url}
            onPress={() => (url ? dispatch(shareArticle(url, storedId)) : undefined)}
          />
          {storedId !== undefined && (
            <IconButton
              icon="trash"
              size={18}
              color="textMuted"
              label={translate(AppStrings.PLACEHOLDERS_DELETE)}
              onPress={() => dispatch(deleteArticle(storedId))}
              style={styles.delete}
            />
          )}
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  texts: { flexGrow: 1, padding: spacing.md, gap: spacing.xs },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.xs },
  facts: { flexWrap: 'wrap' },
  // On a small phone, the Spanish "Compartir" and the icon don't fit on one line.
  actions: { flexWrap: 'wrap', paddingHorizontal: spacing.md, paddingBottom: spacing.md },
  delete: { margin: -spacing.sm, marginLeft: 'auto' },
});
