import type { Account, Customizations, Provider } from '../records';

import { charLimit } from '../tables/limits';
import type { WeightedNetwork } from '../tables/networkTraits';
import { markupToPlainText, parseMarkup } from './markup';
import { hasWeightedLength, weightedLength } from './weightedLength';

/** An attached link is sent after the text: a blank and the link's fixed length. */
const ATTACHED_LINK = 24;

/** Mastodon doesn't count the "@server" of a remote account's name. */
function lengthOfServerNames(storedText: string | null | undefined) {
  return parseMarkup(storedText).reduce((sum, { partType, text: name }) => {
    const lastAt = name.lastIndexOf('@');
    return partType === 'mention' && lastAt > name.indexOf('@') ? sum + name.length - lastAt : sum;
  }, 0);
}

/** `text` is the plain form. What the network's version of the post adds or saves is included. */
export function getTwitterOrMastodonTextLength(
  network: WeightedNetwork,
  text: string,
  customizations: Partial<Customizations>,
): number {
  const length = weightedLength(network, text);
  if (network === 'threads' || network === 'bluesky') return length;
  const version = customizations[network];
  const saved = network === 'mastodon' ? lengthOfServerNames(version?.text) : 0;
  return Math.max(0, length + (version?.link ? ATTACHED_LINK : 0) - saved);
}

/** The versions whose text is too long. `provider` is the one being edited. */
export function getTextWarnings(
  customizations: Customizations,
  provider: Provider,
  accounts: readonly Pick<Account, 'provider' | 'characters'>[],
): Provider[] {
  const limits = charLimit(accounts, customizations[provider]);
  const generalLimits = charLimit();

  return (Object.keys(customizations) as Provider[]).filter(key => {
    const version = customizations[key];
    if (hasWeightedLength(key)) {
      const limit = version?.details?.type === 'long_post' ? limits.twitterLongPost : limits[key];
      return getTwitterOrMastodonTextLength(key, markupToPlainText(version?.text), customizations) > limit;
    }
    return provider !== 'twitter' && (version?.text?.length ?? 0) > (generalLimits[key] ?? Infinity);
  });
}

export const checkTextWarning = (textWarnings: readonly Provider[], provider: Provider) =>
  textWarnings.includes(provider);
