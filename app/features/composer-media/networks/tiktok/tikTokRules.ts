import type { CreatorInfo, PostDetails } from '@/foundation/records';

export const interactions = ['comment', 'duet', 'stitch'] as const;

type TikTokDetails = Pick<PostDetails, (typeof interactions)[number] | 'privacy' | 'paid' | 'promotional'>;

/** The options that a version lacks, or that its account doesn't allow as they are, with the values to set. */
export function correctionsOf(details: PostDetails | undefined, info: CreatorInfo | undefined, editMode: boolean) {
  const { privacy, comment, hasDiscloseVideoContent, reminder } = details ?? {};
  const levels = info?.privacy_level_options ?? [];
  const corrections: TikTokDetails = {};
  // If the user publishes by hand, they choose the options on TikTok.
  if (reminder) return corrections;

  if (levels.length > 0 && !levels.some(level => level === privacy)) corrections.privacy = levels[0];
  if (!editMode && comment === undefined && !info?.comment_disabled) corrections.comment = true;
  for (const option of interactions) if (details?.[option] && info?.[`${option}_disabled`]) corrections[option] = false;
  for (const option of ['paid', 'promotional'] as const) {
    if (!hasDiscloseVideoContent && details?.[option] !== undefined) corrections[option] = undefined;
  }
  return corrections;
}
