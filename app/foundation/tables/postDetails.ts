import { AppStrings } from '@/i18n';

export const postDetailsOptionsKey = { comments: 'comments', notes: 'notes' } as const;

export type PostDetailsView = keyof typeof postDetailsOptionsKey;

/** The first is shown first. */
export const postDetailsOptions = [
  { title: AppStrings.POST_DETAILS_NOTES, key: postDetailsOptionsKey.notes },
  { title: AppStrings.POST_DETAILS_COMMENTS, key: postDetailsOptionsKey.comments },
] as const;
