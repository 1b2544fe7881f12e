// Which chips the edited version has, and in what state.
import { editedVersion, languageOf, type NewPostState } from '@/features/composer-state';
import { providersSupportingPolls } from '@/foundation/tables/networks';
import { contentTraits, textTraits } from '@/foundation/tables/networkTraits';

export type AccessoryId = 'languages' | 'polls' | 'backgrounds' | 'branded_content' | 'x_communities';

export type EditedPost = Pick<
  NewPostState,
  'editMode' | 'customizing' | 'customizingProvider' | 'customizations' | 'selectedAccounts' | 'pick'
>;

export const allTakePolls = ({ selectedAccounts }: EditedPost) =>
  selectedAccounts.length > 0 && selectedAccounts.every(({ provider }) => providersSupportingPolls.includes(provider));

const maySponsor = (post: EditedPost) => post.selectedAccounts.some(account => account.sponsored_content);

function facebookAccessories(post: EditedPost): AccessoryId[] {
  const kind = editedVersion(post).details?.type;
  if (kind === 'reel' || kind === 'story' || !post.selectedAccounts.some(({ type }) => type === 'fb_page')) return [];
  return maySponsor(post) ? ['backgrounds', 'branded_content'] : ['backgrounds'];
}

/** The chips in their order. The chip for media comes first in every version, and is not in this list. */
export function shownAccessories(post: EditedPost): AccessoryId[] {
  const { customizingProvider: provider } = post;
  if (provider === 'default') return allTakePolls(post) ? ['polls'] : [];
  if (provider === 'facebook') return facebookAccessories(post);

  const isOffered = {
    languages: textTraits[provider]?.hasLanguage,
    polls: contentTraits[provider]?.polls,
    x_communities: provider === 'twitter',
  };
  return (['languages', 'polls', 'x_communities'] as const).filter(id => isOffered[id]);
}

/** The state of a chip that is shown. `selected`: its content is in use. */
export function accessoryState(post: EditedPost, id: AccessoryId): { disabled: boolean; selected: boolean } {
  const { type, details } = editedVersion(post);
  switch (id) {
    case 'polls':
      return { disabled: type !== 'poll' && (type !== 'status' || post.editMode), selected: type === 'poll' };
    case 'backgrounds':
      return { disabled: type !== 'status', selected: Boolean(details?.text_format_preset_id) };
    case 'branded_content':
      return {
        disabled: post.editMode && post.customizations.default.state === 'published',
        selected: Boolean(details?.sponsor),
      };
    default:
      return { disabled: false, selected: id === 'x_communities' && Boolean(details?.community) };
  }
}

/** The language shown for a version without one. A new post is sent in the language of its network's first account. */
export const firstLanguage = ({ editMode, selectedAccounts, customizingProvider }: EditedPost) =>
  languageOf(editMode ? [] : selectedAccounts, customizingProvider);
