import { randomFrom } from './random';
import { topicOf, type Told } from './topics';

/** The text of a post as its page sent it out: with one to three hashtags that fit it and that it doesn't have yet. */
export function withHashtags(post: Told, key: number | string, page: string) {
  const { text = '' } = post;
  const random = randomFrom(`hashtags ${key}`);
  const fitting = [...topicOf(post).hashtags.split(' '), 'slowtravel', page.toLowerCase().replace(/[^\p{L}\d]/gu, '')];
  const added = new Set(Array.from({ length: 1 + random.below(3) }, () => `#${random.pick(fitting)}`));
  return [text, ...[...added].filter(hashtag => !text.includes(hashtag))].join(' ');
}
