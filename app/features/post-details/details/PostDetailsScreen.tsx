import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { getAccounts } from '@/core/actions/accounts';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { toggleEditedSuccess } from '@/features/composer-state';
import { postDetailsOptions, postDetailsOptionsKey, type PostDetailsView } from '@/foundation/tables/postDetails';
import { sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Divider, ScreenLoading, SegmentedControl, Text, useMoreButton, useOverlay } from '@/kit';
import { CommentEditor } from '../comments/CommentEditor';
import { CommentList } from '../comments/CommentList';
import { useComments } from '../comments/useThread';
import { ConversationScreen } from '../conversation/ConversationScreen';
import { PostHeader } from '../header/PostHeader';
import { PostActions } from '../menu/PostActions';
import { MissingPost } from '../MissingPost';
import { NoteEditor } from '../notes/NoteEditor';
import { NoteList } from '../notes/NoteList';
import { useNotes } from '../notes/useNotes';
import type { PostRouteParams } from '../routes';
import { useShownPost } from '../useShownPost';
import { PostApproval } from './PostApproval';
import { PostContent } from './PostContent';
import { hasComments } from './rules';

/** One post in full, with the members' notes on it and the comments that it has got on its network. */
export function PostDetailsScreen({ route: { params } }: { route: { params: PostRouteParams } }) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const mayAct = useAppSelector(state => state.users.userProfile?.post_actions);
  const isDeleting = useAppSelector(state => state.posts.postDeleteLoading);
  const { postId, post, ...load } = useShownPost(params);
  const sheet = useOverlay();
  useMoreButton(mayAct && post && !isDeleting ? sheet.open : undefined);

  const [chosenTab, setChosenTab] = useState<PostDetailsView>(postDetailsOptionsKey.notes);
  const hasTabs = post !== undefined && hasComments(post, params.post);
  const tab = hasTabs ? chosenTab : postDetailsOptionsKey.notes;
  const showsComments = tab === postDetailsOptionsKey.comments;
  const notes = useNotes(postId);
  const comments = useComments(post, { isOwnPost: true, isWanted: showsComments });
  const { entries, isLoading } = showsComments ? comments : notes;
  if (!post) return <MissingPost {...load} />;

  const chooseTab = (next: PostDetailsView) => {
    if (showsComments && next === postDetailsOptionsKey.notes) void notes.reload();
    // The editor that is hidden now would go on taking the keys.
    if (next !== tab) Keyboard.dismiss();
    setChosenTab(next);
  };

  const refresh = async () => {
    // Each account tells whether the user may approve its posts.
    void dispatch(getAccounts(true));
    const [hasNotes] = await Promise.all([notes.reload(), load.reload()]);
    if (hasNotes) dispatch(toggleEditedSuccess(false));
  };

  const footer = (
    <>
      <NoteEditor notes={notes} isHidden={showsComments} />
      {hasTabs && <CommentEditor thread={comments} isHidden={!showsComments} />}
      {/* A coming run is no post yet, and isn't loaded again: its recycling post is the one to approve. */}
      {!post.isComingRun && <PostApproval post={post} notes={notes} />}
    </>
  );

  return (
    <>
      {/* Hidden rather than removed, so that a failed deletion doesn't cost a half-written note. */}
      <View collapsable={false} style={isDeleting ? styles.hidden : sharedStyles.fill}>
        <ConversationScreen onReload={refresh} listKey={tab} footer={footer}>
          <PostHeader post={post} />
          <PostContent post={post} />
          <View style={styles.listHead}>
            {entries.length > 0 && !isLoading && (
              <Text variant="caption" style={styles.count}>
                {translate(AppStrings.POST_DETAILS_VIEW_ALL_NOTES, { number: entries.length, option: tab })}
              </Text>
            )}
            <Divider style={sharedStyles.fill} />
            {hasTabs && (
              <SegmentedControl
                options={postDetailsOptions}
                selectedOptionKey={tab}
                onOptionChange={chooseTab}
                style={styles.tabs}
              />
            )}
          </View>
          {showsComments ? <CommentList thread={comments} /> : <NoteList notes={notes} />}
        </ConversationScreen>
      </View>
      {isDeleting && <ScreenLoading />}
      <PostActions sheet={sheet} post={post} />
    </>
  );
}

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  listHead: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  tabs: { flexShrink: 0 },
  count: { flexShrink: 1 },
});
