import type { IconName } from '@/foundation/icons';
import type { Post, PostState } from '@/foundation/records';
import { AppStrings, composedKey, type TextKey } from '@/i18n';
import type { Tone } from '@/kit';

type Standing = Pick<Post, 'state' | 'post_link' | 'recycling' | 'scheduled_at'>;

const icons: Partial<Record<PostState, IconName>> = { draft_public: 'globe', draft_private: 'lock' };

const isPrediction = (post: Standing) => Boolean(post.recycling && post.scheduled_at);

function textOf(post: Standing): TextKey {
  const { state } = post;
  if (state === 'published' && !post.post_link) return AppStrings.POST_DETAILS_POSTING_IN_PROGRESS;
  // Posts that earlier runs have made carry `recycling` too.
  const isMade = state.startsWith('published') || state === 'failed';
  if (isPrediction(post) && !isMade) return AppStrings.POST_DETAILS_RECYCLE_PREDICTION;
  return composedKey('post_details', state);
}

function toneOf(post: Standing): Tone {
  if (post.state === 'draft_public') return 'success';
  if (post.state === 'failed' || post.state === 'published_deleted') return 'error';
  return isPrediction(post) ? 'teal' : 'accent';
}

export const stateBadge = (post: Standing) => ({ text: textOf(post), tone: toneOf(post), icon: icons[post.state] });
