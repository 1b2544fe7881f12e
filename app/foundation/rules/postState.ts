import type { Post, PostState, Version } from '../records';
import { publishedTraits } from '../tables/networkTraits';
import { humanizeString } from '../utils/text';

/** It has neither account nor date, and screens of its own. */
export const isIdea = ({ state }: Pick<Post, 'state'>) => state === 'draft_private' || state === 'draft_public';

/** "scheduled_declined" shows as "Declined", "draft" as "Draft". */
export const humanizePostState = (state: PostState) => humanizeString(state.split('_')[1] ?? state);

type Editable = Pick<Version, 'account' | 'state' | 'post_link' | 'details' | 'media'>;

/** Whether the service can still change the post. Once it has gone out, that is up to its network. */
export function isEditable({ account, state, post_link, details, media }: Editable): boolean {
  const edits = account && publishedTraits[account.provider]?.edits;
  if (edits === 'none') return false;
  if (!state?.includes('published')) return true;
  if (state === 'published' && account?.type === 'fb_group') return false;
  if (state === 'published' && !post_link) return account?.provider !== 'tiktok';
  if (edits === 'withoutAlbum') return (media?.length ?? 0) <= 1 && details?.type !== 'photo';
  return edits === 'all' && state !== 'published_deleted' && details?.type !== 'reel';
}
