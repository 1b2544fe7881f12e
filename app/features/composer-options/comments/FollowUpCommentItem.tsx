import { StyleSheet, View } from 'react-native';
import { Icon } from '@/foundation/icons';
import type { FollowUpComment, Media, Network } from '@/foundation/records';
import { wholePart } from '@/foundation/rules/amounts';
import { markupToPlainText } from '@/foundation/text';
import { normalize, sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Badge, Card, Disc, IconButton, Picture, Text } from '@/kit';
import { mediumOf } from './commentRules';

interface Props {
  item: FollowUpComment;
  index: number;
  provider: Network;
  onEditPress: (index: number) => void;
  onDeletePress: (index: number) => void;
}

export function FollowUpCommentItem({ item, index, provider, onEditPress, onDeletePress }: Props) {
  const { translate } = useTranslation();
  const { text, delay, language } = item;
  const medium = mediumOf(item);

  return (
    <Card
      kind="outlined"
      label={translate(AppStrings.FOLLOW_UP_COMMENTS_COMMENT_NUMBER, { number: index + 1 })}
      style={styles.card}
    >
      <View style={styles.content}>
        {provider === 'mastodon' && language ? <Badge noTranslation text={language.toUpperCase()} /> : null}
        {wholePart(delay?.duration) > 0 && (
          <Text variant="caption">{translate(AppStrings.NEW_POST_POST_DELAY_FOR, { ...delay })}</Text>
        )}
        {text ? <Text variant="body">{markupToPlainText(text)}</Text> : null}
        {medium && <Thumbnail medium={medium} />}
      </View>
      <View style={styles.buttons}>
        <IconButton
          icon="pencil"
          size={18}
          color="textMuted"
          label={translate(AppStrings.POST_ACTIONS_EDIT)}
          onPress={() => onEditPress(index)}
        />
        <IconButton
          icon="trash"
          size={18}
          color="textMuted"
          label={translate(AppStrings.POST_ACTIONS_DELETE)}
          onPress={() => onDeletePress(index)}
        />
      </View>
    </Card>
  );
}

function Thumbnail({ medium: { type, path, thumbnails, caption } }: { medium: Media }) {
  const isVideo = type === 'video';
  return (
    <Card flush kind="quiet" style={styles.thumbnail}>
      <Picture source={isVideo ? thumbnails?.[0]?.small : path} alt={caption ?? ''} style={StyleSheet.absoluteFill} />
      {isVideo && (
        <Disc tone="scrim" size={28}>
          <Icon name="play" size={13} color="onScrim" filled />
        </Disc>
      )}
      {caption ? <Badge tone="scrim" text={AppStrings.MEDIA_ALT} style={styles.alt} /> : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { ...sharedStyles.row, gap: spacing.xs },
  content: { flex: 1, alignItems: 'flex-start', gap: spacing.sm },
  buttons: { flexDirection: 'row', alignSelf: 'flex-start', margin: -spacing.md, marginLeft: 0 },
  thumbnail: { width: normalize(72), height: normalize(72), alignItems: 'center', justifyContent: 'center' },
  alt: { position: 'absolute', left: spacing.xs, bottom: spacing.xs },
});
