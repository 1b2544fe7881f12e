import { randomFrom } from './random';

const hashtags =
  `northlight travel hiking wanderlust slowtravel mountains nordic fjords hutlife trailrunning photography
  adventure roadtrip traintravel offseason smallgroups wildcamping aurora islandhopping localfood packinglist weekendaway
  lakeview alps scandinavia sustainabletravel hiddengems guidedtours winterlight coastalwalks travelwithkids bucketlist`.split(
    /\s+/,
  );

/** A text as it went out: with one to three hashtags that it doesn't have yet, the first of the list most often. */
export function withHashtags(text: string, key: number | string) {
  const random = randomFrom(`hashtags ${key}`);
  const pick = () => `#${hashtags[Math.floor(random.between(0, 1) ** 1.3 * hashtags.length)]}`;
  const added = new Set(Array.from({ length: 1 + random.below(3) }, pick));
  return [text, ...[...added].filter(hashtag => !text.includes(hashtag))].join(' ');
}
