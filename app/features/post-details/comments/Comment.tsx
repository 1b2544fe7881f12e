import { StyleSheet, View } from 'react-native';
import { confirmDeletion } from '@/foundation/dialogs';
import type { Media, PostComment } from '@/foundation/records';
import { normalize, sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { ActionItem, ActionSheet, Card, navigate, openLink, Picture, PostText, Text, useOverlay } from '@/kit';
import { EntryHead } from '../conversation/EntryHead';

/** Always English, on purpose. */
const EDITED = ' (edited)';

interface Props {
  comment: PostComment;
  /** Shows its replies. A reply has none. */
  onOpen?: () => void;
  onDelete: () => unknown;
}

export function Comment({ comment, onOpen, onDelete }: Props) {
  const { translate } = useTranslation();
  const sheet = useOverlay();
  const { account, text, media, edited } = comment;

  return (
    <>
      <Card holdsControls kind="quiet" testID={`comment ${comment.id}`} onPress={onOpen} style={styles.card}>
        <EntryHead
          author={account}
          createdAt={comment.created_at}
          onMenuPress={comment.can_delete ? () => sheet.open() : undefined}
        />
        <View style={styles.body}>
          <PostText
            variant="body"
            text={text}
            innerTextChildren={edited && <Text variant="caption">{EDITED}</Text>}
            style={sharedStyles.fill}
          />
          {media && <Thumbnail media={media} />}
        </View>
        {onOpen && (
          <Text variant="tags" color="link">
            {translate(AppStrings.EXPLORE_VIEW_REPLIES)}
          </Text>
        )}
      </Card>
      {comment.can_delete && <EditCommentActionSheet sheet={sheet} comment={comment} onDelete={onDelete} />}
    </>
  );
}

type MenuProps = Omit<Props, 'onOpen'> & { sheet: ReturnType<typeof useOverlay<void>> };

function EditCommentActionSheet({ sheet, comment: { account, url }, onDelete }: MenuProps) {
  const { translate } = useTranslation();

  const view = () => {
    if (url) openLink(url);
    sheet.hide();
  };

  const remove = async () => {
    const { POST_DETAILS_DELETE_COMMENT: title, POST_DETAILS_DELETE_COMMENT_CONFIRMATION: question } = AppStrings;
    if (!(await confirmDeletion(title, question))) return;
    await sheet.close();
    await onDelete();
  };

  return (
    <ActionSheet {...sheet.props} label={translate(AppStrings.APP_MORE_ACTIONS)}>
      <ActionItem icon="externalLink" title={AppStrings.POST_DETAILS_VIEW_COMMENT} onPress={view} />
      {account?.provider !== 'threads' && (
        <ActionItem destructive icon="trash" title={AppStrings.POST_DETAILS_DELETE} onPress={remove} />
      )}
    </ActionSheet>
  );
}

function Thumbnail({ media }: { media: Media }) {
  const { translate } = useTranslation();
  return (
    <Card
      flush
      kind="outlined"
      label={translate(AppStrings.POST_DETAILS_ATTACHMENT)}
      onPress={() => navigate('MediaCollectionScreen', { media: [media], initialMediaIndex: 0 })}
    >
      <Picture source={media.type === 'video' ? media.thumbnails?.[0]?.small : media.path} style={styles.picture} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.md, gap: spacing.sm },
  body: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.md },
  picture: { width: normalize(44), height: normalize(44) },
});
