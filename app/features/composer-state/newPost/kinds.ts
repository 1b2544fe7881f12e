import type { Customizations, PostKind, PostType, Provider } from '@/foundation/records';
import { includesKind, kindTraits } from '@/foundation/tables/networkTraits';
import type { NewPostState } from './state';
import { changeVersions } from './versions';

type Kind = PostKind | null | undefined;

/** The kinds that come with media: those of a video are detected, a document is made of photos. */
const mediaOf: Partial<Record<PostKind, PostType>> = { reel: 'video', short: 'video', document: 'photo' };

/** What remains of a version's kind without its media: the user's own choice, or the network's usual kind. */
export function lastingKind({ chosenKinds }: Pick<NewPostState, 'chosenKinds'>, provider: Provider, kind: Kind): Kind {
  if (!kind || !mediaOf[kind]) return kind;
  const { kinds = [] } = kindTraits[provider] ?? {};
  return kinds.find(offered => offered === chosenKinds[provider]) ?? kinds[0];
}

/** A kind goes with the media that have brought it, and a reminder with the kind that has offered it. */
export function withFittingKinds(before: NewPostState, after: NewPostState): Customizations {
  // A saved post comes as it is.
  if (after.postSerial !== before.postSerial) return after.customizations;
  return changeVersions(after.customizations, ({ type, details }, provider) => {
    const earlier = before.customizations[provider];
    const media = details?.type && mediaOf[details.type];
    const hasLostMedia = earlier && media && type !== media && type !== earlier.type;
    const kind = hasLostMedia ? lastingKind(after, provider, details.type) : details?.type;

    // The common version mirrors the details of every network.
    const byHand = provider === 'default' ? 'fullScreen' : kindTraits[provider]?.byHand;
    const hasLostChoice = includesKind(byHand, earlier?.details?.type) && !includesKind(byHand, kind);
    const reminder = details?.reminder && !hasLostChoice;
    if (kind === details?.type && reminder === details?.reminder) return undefined;
    return { details: { ...details, type: kind, reminder } };
  });
}
