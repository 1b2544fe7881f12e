import type { PostInsight } from '@/foundation/records';
import type { Figure } from '../lists/FigureRow';

/** The four figures by which a post is shown in a list. */
export const headlineFigures = ({ analytics }: Partial<Pick<PostInsight, 'analytics'>>): Figure[] => [
  analytics?.reach ? ['reach', analytics.reach.value] : ['views', analytics?.views?.value],
  ['reactions', analytics?.likes?.value],
  ['comments', analytics?.comments?.value],
  ['shares', analytics?.shares?.value],
];
