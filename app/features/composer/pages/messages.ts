import type { NewPostState } from '@/features/composer-state';
import type { Network, PostFailure, Provider } from '@/foundation/records';
import { getMediaWarning, mediaWarningMessage, unusableMedia } from '@/foundation/rules/mediaProblems';
import { humanizeSocialNetworkName } from '@/foundation/utils/text';
import { AppStrings, type TextKey, type Translate } from '@/i18n';

interface Message {
  type: 'error' | 'warning';
  text: string;
}

export type MessageSources = Pick<
  NewPostState,
  | 'failures'
  | 'mediaFailures'
  | 'mediaWarnings'
  | 'textWarnings'
  | 'customizing'
  | 'customizations'
  | 'selectedAccounts'
>;

export const refusalText = ({ account_name, message }: PostFailure) =>
  account_name ? `${account_name}: ${message}` : message;

/** Groups, events and locations get a simpler post than pages and profiles. */
function facebookFallbacks({ customizations: { facebook }, selectedAccounts }: MessageSources): TextKey[] {
  const hasGroup = selectedAccounts.some(
    ({ provider, type }) => provider === 'facebook' && type !== 'fb_page' && type !== 'fb_profile',
  );
  if (!hasGroup || !facebook) return [];
  return [
    facebook.details?.type === 'reel' && AppStrings.NEW_POST_REEL_WILL_BE_POSTED_AS_VIDEO,
    facebook.details?.type === 'story' && AppStrings.NEW_POST_STORY_WILL_BE_POSTED_AS_NORMAL_POST,
    facebook.type === 'carousel' && AppStrings.NEW_POST_ONLY_FIRST_LINK_FB,
  ].filter(key => key !== false);
}

/** The messages above the editor of the version `page`: while customizing, only those about its own network. */
export function messagesOf(post: MessageSources, page: Provider, translate: Translate): Message[] {
  const isOwn = (provider: Provider) => !post.customizing || provider === page;
  const translated = (keys: (TextKey | undefined)[]) => keys.flatMap(key => (key ? translate(key) : []));

  const refusals = (post.failures ?? []).filter(({ provider }) => isOwn(provider)).map(refusalText);

  const refusedMedia = unusableMedia(post)
    .filter(({ network }) => isOwn(network))
    .map(({ key }) => key);

  const droppedMedia = post.mediaWarnings
    .filter(isOwn)
    .map(network => mediaWarningMessage(network, post.customizations[page]?.type));

  const cutTexts = post.textWarnings
    .filter(isOwn)
    .map(key => `${humanizeSocialNetworkName(key)}: ${translate(AppStrings.NEW_POST_TEXT_WILL_BE_TRUNCATED)}`);

  const errors = [...refusals, ...translated(refusedMedia)];
  const fallbacks = page === 'facebook' ? facebookFallbacks(post) : [];
  const warnings = [...translated(droppedMedia), ...cutTexts, ...translated(fallbacks)];
  return [
    ...errors.filter(Boolean).map((text): Message => ({ type: 'error', text })),
    ...warnings.map((text): Message => ({ type: 'warning', text })),
  ];
}

/** The mark on a network's logo. If there are both errors and warnings, it is a warning. */
export function badgeOf(post: MessageSources, network: Network): Message['type'] | undefined {
  const hasMediaWarning = getMediaWarning(post.mediaWarnings, network, post.customizations[network]?.type);
  if (hasMediaWarning || post.textWarnings.includes(network)) return 'warning';
  const isRefused = post.failures?.some(({ provider }) => provider === network);
  return isRefused || unusableMedia(post).some(found => found.network === network) ? 'error' : undefined;
}
