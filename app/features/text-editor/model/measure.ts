import type { Provider, Version } from '@/foundation/records';
import { getTwitterOrMastodonTextLength, hasWeightedLength } from '@/foundation/text';
import { type Doc, toMarkup } from '@/foundation/text/doc';

/** `count` is what the counter shows, `measure` what is held against the limit: on most networks, the markup too. */
export function measureText(doc: Doc, provider: Provider | undefined, link: Version['link']) {
  const text = toMarkup(doc);
  if (!hasWeightedLength(provider)) return { count: doc.text.length, measure: text.length };
  const count = getTwitterOrMastodonTextLength(provider, doc.text, { [provider]: { type: 'status', text, link } });
  return { count, measure: count };
}
