import type { TextKey } from '@/i18n';
import type {
  Account,
  Customizations,
  MediaFailure,
  Network,
  PostDetails,
  PostType,
  Provider,
  Version,
} from '../records';
import { mediaErrors, mediaWarningsDict } from '../tables/mediaMessages';
import { optionCharLimitBySocialNetwork } from '../tables/polls';
import { mostMedia, takesOneStoryItem } from './mediaChoice';
import { versionEntries } from './versions';

/**
 * The networks' objections to the versions' media. Some count only for certain kinds of post: ask `getMediaFailure`.
 */
export function getMediaFailures(versions: Customizations): MediaFailure[] {
  const failures: MediaFailure[] = [];
  for (const [provider, version] of versionEntries(versions)) {
    if (provider === 'default') continue;
    for (const item of version.media ?? []) {
      const verdict = item.validity?.[provider];
      if (verdict && typeof verdict === 'object') failures.push({ [provider]: verdict });
      else if (verdict === false && !failures.includes(provider)) failures.push(provider);
    }
  }
  return failures;
}

function errorKey(network: Network, type: PostType | undefined, kind: PostDetails['type']): TextKey | undefined {
  const error = type === 'photo' || type === 'gif' || type === 'video' ? mediaErrors[type][network] : undefined;
  if (typeof error !== 'object') return error;
  return kind ? error?.[kind] : undefined;
}

/** Whether a version's media keep it from going out. A failure counts even if there is no `key` to explain it. */
export function getMediaFailure(
  failures: readonly MediaFailure[],
  provider: Provider,
  type: PostType | undefined,
  details: PostDetails | undefined,
): { key: TextKey | undefined } | undefined {
  if (provider === 'default') return undefined;
  const kind = details?.type;
  for (const failure of failures) {
    if (failure === provider) return { key: errorKey(provider, type, kind) };
    const verdict = typeof failure === 'object' && failure[provider];
    if (!verdict) continue;
    if (!kind) return undefined;
    if (!verdict[kind]) return type && { key: errorKey(provider, type, kind) };
  }
  return undefined;
}

/** The networks whose version can't go out with its media, each with the message that explains it, if there is one. */
export const unusableMedia = (post: { customizations: Customizations; mediaFailures: readonly MediaFailure[] }) =>
  versionEntries(post.customizations).flatMap(([network, { type, details }]) => {
    const failure = getMediaFailure(post.mediaFailures, network, type, details);
    return failure ? { network, key: failure.key } : [];
  });

function hasTooManyPhotos(provider: Provider, version: Version): boolean {
  if (version.type !== 'photo' || !mediaWarningsDict.photo[provider]) return false;
  const limit = takesOneStoryItem(provider, version) ? 1 : mostMedia(provider, version);
  return (version.media?.length ?? 0) > limit;
}

function hasTooLongOption(provider: Provider, version: Version): boolean {
  const limit = optionCharLimitBySocialNetwork[provider] ?? Infinity;
  return version.type === 'poll' && (version.options ?? []).some(option => option.length > limit);
}

type TypedAccounts = readonly Pick<Account, 'type'>[];

/** Pages show a text background; profiles and groups beside them get a plain post. */
function losesBackground(versions: Customizations, accounts: TypedAccounts): boolean {
  return (
    Boolean(versions.facebook?.details?.text_format_preset_id) &&
    accounts.some(({ type }) => type === 'fb_page') &&
    accounts.some(({ type }) => type === 'fb_profile' || type === 'fb_group')
  );
}

/** The networks that will publish less than their version holds. Without accounts, backgrounds are not judged. */
export function getMediaWarnings(versions: Customizations, accounts: TypedAccounts = []): Provider[] {
  const warned = versionEntries(versions)
    .filter(([provider, version]) => hasTooManyPhotos(provider, version) || hasTooLongOption(provider, version))
    .map(([provider]) => provider);
  if (losesBackground(versions, accounts) && !warned.includes('facebook')) warned.push('facebook');
  return warned;
}

/** The message for a warned network. Only the version's type tells which rule it broke. */
export function mediaWarningMessage(provider: Provider, type: PostType | undefined): TextKey | undefined {
  const { photo, backgrounds, polls, video } = mediaWarningsDict;
  const byType: Partial<Record<PostType, typeof photo>> = { photo, status: backgrounds, poll: polls };
  return ((type && byType[type]) ?? video)[provider] ?? undefined;
}

/** A warning about the media themselves. Those about polls and backgrounds come from `mediaWarningMessage` alone. */
export function getMediaWarning(
  warnings: readonly Provider[],
  provider: Provider,
  type: PostType | undefined,
): TextKey | undefined {
  const isAboutMedia = type === 'photo' || type === 'video';
  return isAboutMedia && warnings.includes(provider) ? mediaWarningMessage(provider, type) : undefined;
}
