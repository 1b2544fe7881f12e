import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { toggleEditedSuccess } from '@/features/composer-state';
import {
  ConversationScreen,
  NoteEditor,
  NoteList,
  PostDetailsMedia,
  PostHeader,
  PostWaits,
  useNotes,
  useShownPost,
} from '@/features/post-details';
import { sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { Divider, Text, useMoreButton, useOverlay, type RouteProps } from '@/kit';
import { DraftActions } from './DraftActions';
import { DraftPostText } from './DraftPostText';

/** One draft idea, as the last edit or switch has left it, with the members' notes on it. */
export function DraftDetailsScreen({ route: { params } }: RouteProps<'DraftDetailsScreen'>) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const mayAct = useAppSelector(state => state.users.userProfile?.post_actions);
  const isDeleting = useAppSelector(state => state.drafts.draftDeleteLoading);
  const editedSuccessfully = useAppSelector(state => state.newPost.editedSuccessfully);
  const { post = params.post, reload } = useShownPost(params);
  const notes = useNotes(post.id);
  const refresh = () => Promise.all([notes.reload(), reload()]);
  const sheet = useOverlay();
  useMoreButton(mayAct && !isDeleting ? sheet.open : undefined);

  // Nothing is left to load after an edit: `useNotes` renews the notes at each return to this screen.
  useEffect(() => {
    if (editedSuccessfully) dispatch(toggleEditedSuccess(false));
  }, [dispatch, editedSuccessfully]);

  return (
    <>
      <ConversationScreen onReload={refresh} footer={<NoteEditor notes={notes} />}>
        <PostHeader post={post} />
        <DraftPostText post={post} />
        <PostDetailsMedia post={post} />
        {notes.entries.length > 0 && !notes.isLoading && (
          <View style={styles.listHead}>
            <Text variant="caption">
              {translate(AppStrings.DRAFTS_VIEW_ALL_NOTES, { notes: notes.entries.length })}
            </Text>
            <Divider style={sharedStyles.fill} />
          </View>
        )}
        <NoteList notes={notes} />
      </ConversationScreen>
      <DraftActions sheet={sheet} post={post} />
      {/* Makes the user wait: an idea that is deleted after its use would be lost if its post never opened. */}
      <PostWaits isBusy={isDeleting} />
    </>
  );
}

const styles = StyleSheet.create({ listHead: { flexDirection: 'row', alignItems: 'center', gap: spacing.md } });
