import { pluralTooltip } from './pluralTooltip';

test.each([
  ['Number of times this post was seen', 'Number of times the posts were seen'],
  ['Reactions on this video', 'Reactions '],
  ['Clicks within this article and saves of this pin', 'Clicks  and saves '],
  ['This post was boosted', 'This post was boosted'],
])('%j becomes %j', (text, plural) => {
  expect(pluralTooltip(text)).toBe(plural);
});
