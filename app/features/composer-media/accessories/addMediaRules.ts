// Whether media can be added to the edited version, and from where.
import { editedVersion, mayChangeMedia } from '@/features/composer-state';
import type { PostType, Provider, Version } from '@/foundation/records';
import { mostMedia } from '@/foundation/rules/mediaChoice';
import { filePickerActions } from '@/foundation/tables/mediaSources';
import { allTakePolls, type EditedPost } from './accessoryRules';

const takingNoMore: readonly PostType[] = ['article', 'carousel', 'gif', 'link', 'video'];

/** A story that the user posts by hand takes one medium. One that the service publishes takes more, with a warning. */
const isReminderStory = (provider: Provider, { details }: Version) =>
  provider === 'facebook' && details?.type === 'story' && details.reminder;

export function mayAddMedia(post: EditedPost): boolean {
  const { customizing, customizingProvider: provider } = post;
  const version = editedVersion(post);
  const most = isReminderStory(provider, version) ? 1 : mostMedia(provider, version);
  const hasRoom = (version.media?.length ?? 0) < most;
  const hasBackground = provider === 'facebook' && Boolean(version.details?.text_format_preset_id);
  // If the common version has a poll, networks without polls can still get media.
  const isPoll = version.type === 'poll' && (customizing || allTakePolls(post));
  // Android's picker takes no second pick while it is still preparing the first.
  return (
    !post.pick && hasRoom && mayChangeMedia(post) && !takingNoMore.includes(version.type) && !hasBackground && !isPoll
  );
}

export function mediaSourcesOf(post: EditedPost) {
  // The common version only mirrors the kind that was set last for some network.
  if (editedVersion(post).details?.type === 'reel' && post.customizingProvider !== 'default') {
    return filePickerActions.reels;
  }
  return filePickerActions[post.customizingProvider] ?? filePickerActions.default;
}
