import type { PostState } from '../records';
import { humanizeString } from '../utils/text';

/** "scheduled_declined" shows as "Declined", "draft" as "Draft". */
export const humanizePostState = (state: PostState) => humanizeString(state.split('_')[1] ?? state);
