import { useNavigation } from '@react-navigation/native';
import { useAppDispatch, type AppThunk } from '@/core/hooks';
import {
  generatePostParams,
  newPostUpdateLastScheduledDate,
  type NewPostState,
  type PostTiming,
} from '@/features/composer-state';
import { showError } from '@/foundation/banners';
import { alert } from '@/foundation/dialogs';
import type { Bulk } from '@/foundation/records';
import type { PostAction } from '@/foundation/tables/postActions';
import { useTime } from '@/foundation/time';
import { AppStrings, translate } from '@/i18n';
import { useOverlay } from '@/kit';
import { isValidFor } from './checks';
import type { DraftPrivacy } from './CreateDraftPopup';
import type { Method } from './methods';

/** The post as it is now: the methods' screens call back long after this was drawn. */
const currentPost = (): AppThunk<NewPostState> => (_dispatch, getState) => getState().newPost;

/** Undefined if the user cancels. */
async function askForDraftDate() {
  const pressed = await alert(
    translate(AppStrings.NEW_POST_SET_A_DATE),
    translate(AppStrings.NEW_POST_SET_A_DATE_CONFIRMATION),
    [
      { text: translate(AppStrings.PLACEHOLDERS_YES) },
      { text: translate(AppStrings.PLACEHOLDERS_NO) },
      { text: translate(AppStrings.PLACEHOLDERS_CANCEL), style: 'cancel' },
    ],
  );
  return (['dated', 'undated'] as const)[pressed];
}

/** Asks for what a way of sending still needs, and then sends. */
export function useMethods(createPost: (bulk: Bulk, action: PostAction) => unknown) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const time = useTime();
  const picker = useOverlay<{ action: 'schedule' | 'draft'; openedAt: number }>();
  const privacy = useOverlay();

  const send = (action: PostAction, bulk: Omit<Bulk, 'posts'>, timing?: PostTiming) =>
    void createPost({ ...bulk, posts: [generatePostParams(dispatch(currentPost()), timing)] }, action);

  async function saveDraft() {
    const { customizations, selectedAccounts } = dispatch(currentPost());
    const { type, text } = customizations.default;
    if (type === 'status' && !text) return showError(translate(AppStrings.NEW_POST_DRAFT_CANT_BE_BLANK));
    if (selectedAccounts.length === 0) return privacy.open();

    const answer = await askForDraftDate();
    if (answer === 'dated') picker.open({ action: 'draft', openedAt: Date.now() });
    if (answer === 'undated') send('draft', { state: 'draft' });
  }

  const methods: Record<Method, () => unknown> = {
    publish: () => send('publish', { state: 'scheduled', url: 'publish' }),
    schedule: () => picker.open({ action: 'schedule', openedAt: Date.now() }),
    auto_schedule: () => navigation.navigate('AutoScheduleScreen', { createPost }),
    recurring: () =>
      navigation.navigate('RecurringScreen', {
        onScheduleRecurring: recurring => send('recurring', { state: 'recurring' }, { recurring }),
      }),
    recycling: () =>
      navigation.navigate('RecyclingScreen', {
        onScheduleRecycling: choice => send('schedule', { state: 'scheduled' }, choice),
      }),
    draft: saveDraft,
  };

  return {
    picker,
    privacy,
    onMethodSelected: (method: Method) => dispatch(isValidFor(method)) && methods[method](),
    onPrivacyChosen: (state: DraftPrivacy) => {
      privacy.hide();
      send(state, { state });
    },
    onDatePicked: (instant: number) => {
      const scheduledAt = time.isoWithOffset(instant);
      picker.hide();
      if (picker.value?.action === 'draft') return send('draft', { state: 'draft' }, { scheduledAt });
      send('schedule', { state: 'scheduled' }, { scheduledAt });
      dispatch(newPostUpdateLastScheduledDate(scheduledAt));
    },
  };
}
