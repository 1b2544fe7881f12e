import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { useFormWorkspace } from '@/core/whichWorkspace';
import { canLeave, CreateDraftPopup, ScrollingBody, useLeaveGuard, type DraftPrivacy } from '@/features/composer';
import { PostWaits } from '@/features/post-details';
import { confirm } from '@/foundation/dialogs';
import { sharedStyles, spacing } from '@/foundation/theme';
import { AppStrings, useTranslation } from '@/i18n';
import { ActionSheet, Button, Divider, Screen, useHeaderTitle, useOverlay, type RouteProps } from '@/kit';
import { isReadyToSave, saveEditedDraft, saveNewDraft } from './saving';

/** Writes or edits a draft idea in the composer's body. Its content is in the slice `newPost`. */
export function NewDraftScreen({ navigation }: RouteProps<'NewDraftScreen'>) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const editMode = useAppSelector(state => state.newPost.editMode);
  const isSaving = useAppSelector(({ drafts }) => drafts.createDraftLoading || drafts.editDraftLoading);
  const { send } = useFormWorkspace({ isNew: !editMode });
  const privacySheet = useOverlay();

  useHeaderTitle(translate(editMode ? AppStrings.NEW_POST_EDIT_DRAFT_IDEA : AppStrings.NEW_POST_CREATE_DRAFT_IDEA));

  useLeaveGuard(
    () => !editMode,
    () =>
      confirm(translate(AppStrings.DRAFTS_DISCARD_POST), translate(AppStrings.DRAFTS_DISCARD_POST_CONFIRMATION), {
        text: translate(AppStrings.NEW_POST_DISCARD),
        style: 'destructive',
      }),
  );

  /** Stays if the idea was changed while it was being saved. */
  const leaveIf = (isSaved: boolean) => {
    if (isSaved && dispatch(canLeave()) && navigation.isFocused()) navigation.goBack();
  };

  const save = async () => {
    if (!dispatch(isReadyToSave())) return;
    if (editMode) leaveIf(await dispatch(saveEditedDraft()));
    else privacySheet.open();
  };

  const create = async (privacy: DraftPrivacy) => {
    if (isSaving) return;
    privacySheet.hide();
    leaveIf(await dispatch(saveNewDraft(privacy, send)));
  };

  return (
    <Screen avoidKeyboard>
      <ScrollingBody isDraft />
      <Divider />
      <View style={styles.buttons}>
        <Button buttonType="cancel" title={AppStrings.PLACEHOLDERS_CANCEL} onPress={() => navigation.goBack()} />
        <Button
          title={editMode ? AppStrings.NEW_POST_SAVE_CHANGES : AppStrings.NEW_POST_SAVE_DRAFT}
          isLoading={isSaving}
          buttonStyle={sharedStyles.fill}
          onPress={save}
        />
      </View>
      {/* A new idea is cleared once it is saved, and with it all that was added meanwhile. */}
      <PostWaits isBusy={isSaving && !editMode} />
      <ActionSheet {...privacySheet.props} label={translate(AppStrings.DRAFTS_DRAFT_IDEA_PRIVACY)}>
        <CreateDraftPopup onPress={create} />
      </ActionSheet>
    </Screen>
  );
}

const styles = StyleSheet.create({
  buttons: { paddingHorizontal: spacing.xl, paddingVertical: spacing.sm, flexDirection: 'row', gap: spacing.sm },
});
