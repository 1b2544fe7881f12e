import type { HashtagSuggestion } from '@/foundation/records';

import { is } from '../http/is';
import { route } from '../http/route';
import { motifIn } from '../pictures';
import { topicAbout } from '../seed/topics';

const related = ['slowtravel', 'wanderlust', 'weekendtrip', 'hiddengems', 'gooutside'];

const grades = [4, 3, 2, 1, 0];
const postsPerHour = [1240, 318, 46, 0, undefined];

/** The longest words say most. Addresses, markup and short words say nothing. */
function topicsOf(text: string) {
  const prose = text.replace(/https?:\S+|@\w+\[.*?\]\(.*?\)/g, ' ');
  const words = prose.toLowerCase().match(/\p{L}{3,}/gu) ?? [];
  return [...new Set(words)].sort((a, b) => b.length - a.length).slice(0, 3);
}

export const hashtagRoutes = [
  route.workspace(
    'GET /api/v1/hashtags',
    { query: { text: is.optional(is.text), image: is.optional(is.text) } },
    ({ query }): HashtagSuggestion[] => {
      const topics = topicsOf(query.text ?? '');
      const seen = query.image ? topicAbout(motifIn(query.image)).hashtags.split(' ') : [];
      const names = new Set([...topics, ...seen, ...(topics.length > 0 ? related : [])]);
      return [...names].map((name, index) => {
        const rank = Math.floor((index * grades.length) / names.size);
        const twitter = postsPerHour[rank];
        return {
          value: `#${name}`,
          color: grades[rank] ?? 0,
          twitter: twitter && Math.ceil(twitter / (1 + index / 9)),
        };
      });
    },
  ),
];
