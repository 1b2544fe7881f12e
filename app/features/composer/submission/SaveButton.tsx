import { useNavigation } from '@react-navigation/native';
import { updatePostList } from '@/core/actions/posts';
import { useAppDispatch, type AppThunk } from '@/core/hooks';
import { wentThrough } from '@/core/request';
import { getWorkspaceOf } from '@/core/whichWorkspace';
import { hasUnfinishedUploads, saveEditedPost } from '@/features/composer-state';
import { flushEditors } from '@/features/text-editor';
import { showError, showSuccess } from '@/foundation/banners';
import { sameId } from '@/foundation/rules/ids';
import { AppStrings, translate } from '@/i18n';
import { Button } from '@/kit';
import { canLeave } from '../leaving/discard';

/** Saves the post and shows the outcome. True if nothing is left to save, not even a change made meanwhile. */
const save = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  flushEditors();
  if (hasUnfinishedUploads(getState())) {
    showError(translate(AppStrings.NEW_POST_WAIT_FOR_MEDIA_PROCESSING));
    return false;
  }
  const workspaceId = getWorkspaceOf(getState(), 'composer');
  const result = await dispatch(saveEditedPost());
  if (!wentThrough(result)) return false;
  // The list belongs to the current workspace, which may no longer be the post's.
  if (sameId(workspaceId, getState().auth.workspaceId)) dispatch(updatePostList(result.payload.data));
  showSuccess(translate(AppStrings.NEW_POST_POST_EDITED_SUCCESSFULLY));
  return dispatch(canLeave());
};

/** Sends an edited post back, and closes the composer. */
export function SaveButton() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();

  const onPress = async () => {
    if ((await dispatch(save())) && navigation.isFocused()) navigation.goBack();
  };

  return <Button title={AppStrings.PLACEHOLDERS_SAVE} onPress={onPress} />;
}
