// Runs at every key press on an engine without a JIT: regular expressions do the walking, never a loop.
import type { Provider } from '../records';
import { textTraits, type WeightedNetwork } from '../tables/networkTraits';

import { findLinks } from './links';

interface Rule {
  /** Of any address, whatever its real length. */
  linkLength: number | undefined;
  emojiCountsOnce: boolean;
  /** Most characters beyond Latin count twice. */
  doubleWidth: boolean;
}

const rules: Record<WeightedNetwork, Rule> = {
  twitter: { linkLength: 23, emojiCountsOnce: true, doubleWidth: true },
  mastodon: { linkLength: 23, emojiCountsOnce: true, doubleWidth: false },
  threads: { linkLength: undefined, emojiCountsOnce: false, doubleWidth: false },
  bluesky: { linkLength: undefined, emojiCountsOnce: true, doubleWidth: false },
};

/** The other networks count UTF-16 units. */
export const hasWeightedLength = (provider: Provider | undefined): provider is WeightedNetwork =>
  provider !== undefined && textTraits[provider]?.length === 'weighted';

/** Accents, Hangul letters and voicing marks that may be typed apart but count as one with what precedes them. */
const composable = /[\u0300-\u036f\u0653-\u0655\u093c-\u0ddf\u3099-\u309a\u1161-\u11c2]/;
const beyondLatin = /[\u0300-\uffff]/;

const symbol = '[\\u00a9\\u00ae\\u203c-\\u2bff\\u3030\\u303d\\u3297\\u3299]';
const pictograph = `(?:[\\ud83c-\\ud83e][\\udc00-\\udfff]|${symbol})`;
const modifier = '(?:\\ufe0f|\\ud83c[\\udffb-\\udfff]|\\udb40[\\udc20-\\udc7f])';
const flag = '\\ud83c[\\udde6-\\uddff]\\ud83c[\\udde6-\\uddff]';
const keycap = '[#*0-9]\\ufe0f?\\u20e3';
/** Saves trying each form on most characters. */
const mayBeginEmoji = '(?=[#*0-9\\u00a9\\u00ae\\u203c-\\u3030\\u303d\\u3297\\u3299\\ud83c-\\ud83e])';
/** Emoji of several code points. Those of one need no care: they weigh what any such character weighs. */
const emojiSequence = new RegExp(
  `${mayBeginEmoji}(?:${flag}|${keycap}|${pictograph}(?:${modifier}|\\u200d${pictograph})+)`,
  'g',
);
const ONE_EMOJI = '😀';

/** What X counts once for each UTF-16 unit. That includes the halves of a pair, which together weigh two. */
const narrow = /[^\u1100-\u1fff\u200e\u200f\u2020-\u2031\u2038-\ud7ff\ue000-\uffff]+/g;
const secondHalf = /[\udc00-\udfff]/g;

function characters(text: string, { emojiCountsOnce, doubleWidth }: Rule) {
  if (!beyondLatin.test(text)) return text.length;
  const composed = composable.test(text) ? text.normalize() : text;
  const counted = emojiCountsOnce ? composed.replace(emojiSequence, ONE_EMOJI) : composed;
  return doubleWidth ? counted.length + counted.replace(narrow, '').length : counted.replace(secondHalf, '').length;
}

function count(network: WeightedNetwork, text: string) {
  const rule = rules[network];
  if (!rule.linkLength) return characters(text, rule);
  const links = findLinks(text);
  let withoutLinks = '';
  let read = 0;
  for (const { start, end } of links) {
    // A blank stays, so that what stands on both sides doesn't join into one character.
    withoutLinks += `${text.slice(read, start)} `;
    read = end;
  }
  return characters(withoutLinks + text.slice(read), rule) + links.length * (rule.linkLength - 1);
}

const lastCounts = new Map<WeightedNetwork, { text: string; length: number }>();

/**
 * The length of a plain text as the network counts it. The last one is remembered, since the editor, the post's
 * warnings and the choice of a long post ask for it one after the other.
 */
export function weightedLength(network: WeightedNetwork, text: string): number {
  const last = lastCounts.get(network);
  if (last?.text === text) return last.length;
  const length = count(network, text);
  lastCounts.set(network, { text, length });
  return length;
}
