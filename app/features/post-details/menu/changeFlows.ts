// The menu rows that change the post without the composer.
import { blockPost, blockUser } from '@/core/actions/blockedContent';
import {
  changePostState,
  deletePost,
  destroyPost,
  updateDraftState,
  updatePostState,
  updateRecurringSettings,
  updateRecyclingSettings,
} from '@/core/actions/posts';
import type { AppThunk } from '@/core/hooks';
import { wentThrough, type HttpAnswer, type RequestAction } from '@/core/request';
import { editPost } from '@/features/composer-state';
import { showError } from '@/foundation/banners';
import { alert, confirm, confirmDeletion } from '@/foundation/dialogs';
import type { Id, Post, Recurring, Recycling } from '@/foundation/records';
import { onLatest } from '@/foundation/rules/onLatest';
import { humanizeSocialNetworkName } from '@/foundation/utils/text';
import { AppStrings, translate, type TextKey } from '@/i18n';
import { navigate, pushRoute } from '@/kit';
import { changePost, getLatest } from '../outcome';
import type { Flow } from './flows';
import { isDeletable, isPostedByHand } from './rules';

const ask = (title: TextKey, question: TextKey, yes: TextKey = AppStrings.PLACEHOLDERS_YES) =>
  confirm(translate(title), translate(question), { text: translate(yes) });

export const remove: Flow = async context => {
  const { post, dispatch, goBack } = context;
  const provider = humanizeSocialNetworkName(post.account?.provider);
  if (!isDeletable(post)) return void alert(translate(AppStrings.POST_DETAILS_DELETING_NOT_SUPPORTED, { provider }));

  const isPublished = post.state === 'published';
  const question = isPublished
    ? AppStrings.POST_DETAILS_DELETE_PUBLISHED_POST_DESCRIPTION
    : AppStrings.POST_DETAILS_DELETE_POST_DESCRIPTION;
  if (!(await confirmDeletion(AppStrings.POST_DETAILS_DELETE_POST_QUERY, question, { provider }))) return;

  if (isPublished) {
    if (wentThrough(await dispatch(destroyPost(post.id)))) goBack();
    return;
  }
  // The post may have gone out since it was opened. Then it must be deleted on its network too.
  const latest = await dispatch(getLatest(post));
  if (!latest) return;
  if (latest.state === 'published') return remove({ ...context, post: latest });
  const result = await dispatch(deletePost(post.id));
  if (!wentThrough(result)) return;
  if (result.payload.data.deleted_ids?.length === 0)
    showError(translate(AppStrings.POST_DETAILS_DELETE_POST_NOT_ALLOWED));
  else goBack();
};

export const postNow: Flow = async ({ post, dialogs }) => {
  // Pushed, since the reminder of another post may be open beneath this one.
  if (isPostedByHand(post)) return pushRoute('ReminderPostScreen', { post });
  if (await ask(AppStrings.POST_DETAILS_POST_NOW_QUERY, AppStrings.POST_DETAILS_POST_NOW_QUERY_DESCRIPTION))
    await dialogs.publish();
};

const switchTo =
  (state: 'scheduled' | 'draft', title: TextKey, question: TextKey): Flow =>
  async ({ post, dispatch, goBack }) => {
    if ((await ask(title, question)) && wentThrough(await dispatch(updateDraftState(post.id, state)))) goBack();
  };

export const draftToScheduled = switchTo(
  'scheduled',
  AppStrings.POST_DETAILS_SCHEDULE_DRAFT_QUERY,
  AppStrings.POST_DETAILS_SCHEDULE_DRAFT_QUERY_DESCRIPTION,
);

export const scheduledToDraft = switchTo(
  'draft',
  AppStrings.POST_DETAILS_SWITCH_TO_DRAFT_QUERY,
  AppStrings.POST_DETAILS_SWITCH_TO_DRAFT_QUERY_DESCRIPTION,
);

/** What the user left unchanged is sent as the service has it now, where others may have changed it. */
const saveSettings =
  <Settings extends Recurring | Recycling>(
    post: Post,
    edited: Settings,
    change: (postId: Id, settings: Settings) => RequestAction<HttpAnswer<Post>>,
    success?: TextKey,
  ): AppThunk<Promise<void>> =>
  async dispatch => {
    const latest = await dispatch(getLatest(post));
    if (!latest) return;
    // The form gives an empty text for no label.
    const shown = { ...post.details, label: post.details.label ?? '' };
    const settings = onLatest(shown as Settings, edited, latest.details as Settings);
    await dispatch(changePost(change(post.id, settings), success));
  };

export const editRecurringOptions: Flow = ({ post, dispatch }) =>
  navigate('RecurringScreen', {
    editMode: true,
    // The details of a recurring post hold its whole schedule.
    recurring: post.details as Recurring,
    onScheduleRecurring: edited => dispatch(saveSettings(post, edited, updateRecurringSettings)),
  });

/** The settings that the form leaves out when their switches are off. */
const off: Partial<Recycling> = {
  solo: undefined,
  start_date: undefined,
  expire_count: undefined,
  expire_date: undefined,
};

export const editRecyclingOption: Flow = ({ post, dispatch }) =>
  navigate('RecyclingScreen', {
    editMode: true,
    recycling: post,
    onScheduleRecycling: ({ accounts, recycling }) => {
      const edited = { ...off, ...recycling, label: accounts[0]?.labelsToSend[0] };
      const success = AppStrings.POST_DETAILS_SUCCESSFULLY_UPDATED_SETTINGS;
      return dispatch(saveSettings(post, edited, updateRecyclingSettings, success));
    },
  });

export const pauseRecyclingOption: Flow = ({ post, dispatch }) =>
  dispatch(
    post.state === 'recycling'
      ? changePost(updatePostState(post.id, 'recycling_paused'), AppStrings.POST_DETAILS_SUCCESSFULLY_PAUSED)
      : changePost(updatePostState(post.id, 'recycling'), AppStrings.POST_DETAILS_SUCCESSFULLY_RESUMED),
  );

/** Saving a declined post is what sends it for approval again. */
export const resubmit: Flow = async ({ post, dispatch, goBack }) => {
  const latest = await dispatch(getLatest(post));
  if (latest && (await dispatch(changePost(editPost(latest), AppStrings.POST_DETAILS_RESUBMITTED_SUCCESSFULLY))))
    goBack();
};

export const markAsPosted: Flow = async ({ post, dispatch }) => {
  const pressed = await alert(
    translate(AppStrings.POST_DETAILS_POST_PUBLISHED_QUERY),
    translate(AppStrings.POST_DETAILS_POST_PUBLISHED_QUERY_DESCRIPTION),
    [
      { text: translate(AppStrings.PLACEHOLDERS_NOT_YET), style: 'cancel' },
      { text: translate(AppStrings.PLACEHOLDERS_YES) },
    ],
  );
  if (pressed === 1) await dispatch(changePost(changePostState(post.id, 'published')));
};

/** Blocks the author, or only the post if its author isn't known: on Instagram, and for a colleague's post. */
export const markAsInappropriate: Flow = async ({ post, dispatch, goBack }) => {
  const authorId = post.details.provider === 'instagram' ? undefined : post.details.account?.id;
  const question = authorId ? AppStrings.POST_DETAILS_BLOCK_USER_QUERY : AppStrings.POST_DETAILS_BLOCK_CONTENT_QUERY;
  if (!(await ask(AppStrings.POST_DETAILS_REPORT_INAPPROPRIATE_CONTENT, question, AppStrings.PLACEHOLDERS_BLOCK)))
    return;
  dispatch(authorId ? blockUser(authorId) : blockPost(post.id));
  goBack();
};
