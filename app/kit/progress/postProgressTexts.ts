import type { PostAction } from '@/foundation/tables/postActions';
import { AppStrings, type TextKey, type Translate } from '@/i18n';
import type { Outcome } from '../states/OutcomeMark';

export interface Submission {
  postAction?: PostAction | null;
  /** An Instagram story. */
  isStory?: boolean;
  isTikTok?: boolean;
  /** The user finishes it by hand, on the phone. */
  hasReminder?: boolean;
}

type Texts = [title: TextKey, description: TextKey];

const story: Record<Outcome, Texts> = {
  pending: [AppStrings.NEW_POST_PREPARING_YOUR_STORY, AppStrings.NEW_POST_STORY_BEING_PREPARED],
  failed: [AppStrings.NEW_POST_STORY_FAILED, AppStrings.NEW_POST_SOMETHING_WENT_WRONG_STORY],
  succeeded: [
    AppStrings.NEW_POST_STORY_SUCCESSFULLY_SENT_TO_PHONE,
    AppStrings.NEW_POST_CHECK_NOTIFICATION_TO_FINISH_SHARING_STORY,
  ],
};

const scheduling: Record<Outcome, Texts> = {
  pending: [AppStrings.NEW_POST_SCHEDULING, AppStrings.NEW_POST_POST_BEING_SCHEDULED],
  failed: [AppStrings.NEW_POST_FAILED_TO_SCHEDULE, AppStrings.NEW_POST_POST_FAILED_TO_SCHEDULE],
  succeeded: [AppStrings.NEW_POST_SUCCESS, AppStrings.NEW_POST_POST_SUCCESSFULLY_SCHEDULED],
};

const drafting: Record<Outcome, Texts> = {
  pending: [AppStrings.NEW_POST_DRAFTING, AppStrings.NEW_POST_POST_BEING_SAVED_AS_DRAFT],
  failed: [AppStrings.NEW_POST_FAILED_TO_DRAFT, AppStrings.NEW_POST_POST_FAILED_SAVE_AS_DRAFT],
  succeeded: [AppStrings.NEW_POST_SUCCESS, AppStrings.NEW_POST_POST_SUCCESSFULLY_SAVED_AS_DRAFT],
};

function publishing(outcome: Outcome, { isStory, isTikTok, hasReminder }: Submission): Texts {
  if (isStory) return story[outcome];
  if (outcome === 'pending') return [AppStrings.NEW_POST_PUBLISHING, AppStrings.NEW_POST_POST_BEING_PUBLISHED];
  if (outcome === 'failed') return [AppStrings.NEW_POST_FAILED_TO_PUBLISH, AppStrings.NEW_POST_FAILED_TO_PUBLISH];
  if (hasReminder) {
    return [
      AppStrings.NEW_POST_POST_SUCCESSFULLY_SENT_TO_PHONE,
      isTikTok
        ? AppStrings.NEW_POST_VIDEO_SENT_TO_TIKTOK
        : AppStrings.NEW_POST_CHECK_NOTIFICATION_TO_FINISH_SHARING_POST,
    ];
  }
  return [
    AppStrings.NEW_POST_SUCCESS,
    isTikTok ? AppStrings.NEW_POST_SUCCESSFULLY_PUBLISHED_TIKTOK : AppStrings.NEW_POST_SUCCESSFULLY_PUBLISHED,
  ];
}

function keysOf(outcome: Outcome, submission: Submission): Texts | [] {
  switch (submission.postAction) {
    case 'postNow':
    case 'publish':
      return publishing(outcome, submission);
    case 'schedule':
    case 'recurring':
      return scheduling[outcome];
    case 'draft':
    case 'draft_private':
    case 'draft_public':
      return drafting[outcome];
    default:
      return [];
  }
}

/** The title and the description. Empty for the other ways of sending, which have no texts. */
export function postProgressTexts(translate: Translate, outcome: Outcome, submission: Submission): string[] {
  const { postAction, isStory, isTikTok } = submission;
  const namesTikTok = isTikTok && !isStory && postAction === 'schedule' && outcome !== 'pending';
  const name = namesTikTok ? 'TikTok' : translate(isStory ? AppStrings.NEW_POST_STORY : AppStrings.NEW_POST_POST);
  return keysOf(outcome, submission).map(key => translate(key, { name }));
}
