import { StyleSheet, View } from 'react-native';
import { spacing } from '@/foundation/theme';
import type { RouteProps } from '@/kit';
import { ConversationScreen } from '../conversation/ConversationScreen';
import { Comment } from './Comment';
import { CommentEditor } from './CommentEditor';
import { CommentList } from './CommentList';
import { useReplies } from './useThread';

/** One comment with its replies. */
export function CommentOverviewScreen({ navigation, route }: RouteProps<'CommentOverviewScreen'>) {
  const { comment, post, isOwnPost, updateList } = route.params;
  const replies = useReplies(post, comment, isOwnPost);

  const deleteComment = async () => {
    if (!(await replies.onDelete(comment))) return;
    updateList(comment.id);
    if (navigation.isFocused()) navigation.goBack();
  };

  return (
    <ConversationScreen footer={<CommentEditor thread={replies} />}>
      <Comment comment={comment} onDelete={deleteComment} />
      <View style={styles.replies}>
        <CommentList thread={replies} />
      </View>
    </ConversationScreen>
  );
}

const styles = StyleSheet.create({ replies: { marginLeft: spacing.xl } });
