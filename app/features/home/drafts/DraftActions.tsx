import { useNavigation } from '@react-navigation/native';
import { updateDraftState } from '@/core/actions/posts';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { isUncertain, wentThrough } from '@/core/request';
import { isAdminOrOwner } from '@/core/selectors';
import { openComposer } from '@/features/composer';
import { prepareEditPost, reusePost } from '@/features/composer-state';
import { getLatest } from '@/features/post-details';
import { showError } from '@/foundation/banners';
import { alert, confirmDeletion } from '@/foundation/dialogs';
import type { Post } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { AppStrings, useTranslation } from '@/i18n';
import { ActionItem, ActionSheet, navigate, type useOverlay } from '@/kit';
import { deleteDraft, getDrafts } from '../actions';

const [DELETE, KEEP] = [1, 2];

/** What the user may do with a draft idea. */
export function DraftActions({ sheet, post }: { sheet: ReturnType<typeof useOverlay<void>>; post: Post }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { translate } = useTranslation();
  const isAuthor = useAppSelector(state => sameId(post.user?.id, state.users.userProfile?.id));
  const mayChange = useAppSelector(isAdminOrOwner) || isAuthor;
  const isPublic = post.state === 'draft_public';

  const switchPrivacy = async () => {
    const result = await dispatch(updateDraftState(post.id, isPublic ? 'draft_private' : 'draft_public'));
    if (wentThrough(result)) void dispatch(getDrafts(true));
  };

  /** True if the idea is gone, or may be gone because no answer came. */
  const deleteAndClose = async () => {
    const result = await dispatch(deleteDraft(post.id));
    if (!wentThrough(result)) return isUncertain(result);
    if (!result.payload.data.deleted_ids?.length) {
      showError(translate(AppStrings.POST_DETAILS_DELETE_POST_NOT_ALLOWED));
      return false;
    }
    if (navigation.isFocused()) navigation.goBack();
    return true;
  };

  const askAboutDeleting = () =>
    alert(translate(AppStrings.DRAFTS_DELETE_AFTER_USE), translate(AppStrings.DRAFTS_DELETE_AFTER_USE_CONFIRMATION), [
      { text: translate(AppStrings.PLACEHOLDERS_CANCEL), style: 'cancel' },
      { text: translate(AppStrings.PLACEHOLDERS_DELETE), style: 'destructive' },
      { text: translate(AppStrings.DRAFTS_DONT_DELETE), style: 'destructive' },
    ]);

  const makePost = async () => {
    const choice = mayChange ? await askAboutDeleting() : KEEP;
    if (choice === KEEP) return dispatch(openComposer(reusePost(post)));
    if (choice !== DELETE) return;
    // Loaded again first: what others have written meanwhile would be deleted with it.
    const latest = await dispatch(getLatest(post));
    if (latest && navigation.isFocused() && (await deleteAndClose())) await dispatch(openComposer(reusePost(latest)));
  };

  const edit = async () => {
    const latest = await dispatch(getLatest(post));
    if (!latest || !navigation.isFocused()) return;
    dispatch(prepareEditPost(latest, []));
    navigate('NewDraftScreen');
  };

  const remove = async () => {
    if (await confirmDeletion(AppStrings.DRAFTS_DELETE_POST, AppStrings.DRAFTS_DELETE_POST_CONFIRMATION))
      await deleteAndClose();
  };

  const afterClosing = (step: () => unknown) => () => sheet.close().then(step);

  return (
    <ActionSheet {...sheet.props} label={translate(AppStrings.APP_MORE_ACTIONS)}>
      {isAuthor && (
        <ActionItem
          icon={isPublic ? 'lock' : 'users'}
          title={isPublic ? AppStrings.DRAFTS_MAKE_DRAFT_PRIVATE : AppStrings.DRAFTS_MAKE_DRAFT_PUBLIC}
          onPress={afterClosing(switchPrivacy)}
        />
      )}
      <ActionItem icon="send" title={AppStrings.POST_ACTIONS_USE} onPress={afterClosing(makePost)} />
      {mayChange && <ActionItem icon="pencil" title={AppStrings.POST_ACTIONS_EDIT} onPress={afterClosing(edit)} />}
      {mayChange && (
        <ActionItem destructive icon="trash" title={AppStrings.POST_ACTIONS_DELETE} onPress={afterClosing(remove)} />
      )}
    </ActionSheet>
  );
}
