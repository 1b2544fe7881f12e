import type { Customizations, PostKind, PostType, Provider, SelectedAccount } from '@/foundation/records';
import { includesKind, kindTraits } from '@/foundation/tables/networkTraits';
import type { NewPostState } from './state';
import { allVersions, changeVersions } from './versions';

type Kind = PostKind | null | undefined;

/** The type of media that a kind comes with: a video makes a reel or a short, and photos make a document. */
const mediaOf: Partial<Record<PostKind, PostType>> = { reel: 'video', short: 'video', document: 'photo' };

/** What remains of a version's kind without its media: the user's own choice, or the network's usual kind. */
export function lastingKind({ chosenKinds }: Pick<NewPostState, 'chosenKinds'>, provider: Provider, kind: Kind): Kind {
  if (!kind || !mediaOf[kind]) return kind;
  const { kinds = [] } = kindTraits[provider] ?? {};
  return kinds.find(offered => offered === kind && offered === chosenKinds[provider]) ?? kinds[0];
}

/** Whether the version's kind can be published by hand. For the common version, one selected network is enough. */
function knowsReminder(versions: Customizations, accounts: readonly SelectedAccount[], provider: Provider) {
  const networks = provider === 'default' ? accounts.map(account => account.provider) : [provider];
  return networks.some(network => includesKind(kindTraits[network]?.byHand, versions[network]?.details?.type));
}

/** A kind that came with media goes with them. A chosen reminder is off only while the version's kind offers none. */
export function withFittingKinds(before: NewPostState, after: NewPostState): Customizations {
  // The state now holds another post, which keeps the kinds that it came with.
  if (after.postSerial !== before.postSerial) return after.customizations;
  // With the versions that are set aside: if an upload fails there, the kind that came with its file has to go too.
  const previous = allVersions(before);
  const customizations = changeVersions(after.customizations, ({ type, details }, provider) => {
    const earlier = previous[provider];
    const media = details?.type && mediaOf[details.type];
    if (!earlier || !media || type === media || type === earlier.type) return undefined;
    return { details: { ...details, type: lastingKind(after, provider, details.type) } };
  });
  return changeVersions(customizations, ({ details }, provider) => {
    const isOffered = knowsReminder(customizations, after.selectedAccounts, provider);
    const wasOffered = knowsReminder(previous, before.selectedAccounts, provider);
    if (!previous[provider] || isOffered === wasOffered) return undefined;
    const reminder = isOffered && Boolean(after.chosenReminders[provider]);
    return reminder !== Boolean(details?.reminder) && { details: { ...details, reminder } };
  });
}
