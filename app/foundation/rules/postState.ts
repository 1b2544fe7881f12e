import type { Post, PostState } from '../records';
import { humanizeString } from '../utils/text';

/** It has neither account nor date, and screens of its own. */
export const isIdea = ({ state }: Pick<Post, 'state'>) => state === 'draft_private' || state === 'draft_public';

/** "scheduled_declined" shows as "Declined", "draft" as "Draft". */
export const humanizePostState = (state: PostState) => humanizeString(state.split('_')[1] ?? state);
