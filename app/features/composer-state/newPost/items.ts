// The versions' lists differ, and one list can hold a picture twice: an item is never found by its position alone.
import type { Version, VersionMedia } from '@/foundation/records';
import { isSameItem } from '@/foundation/rules/mediaItems';
import { versionEntries } from '@/foundation/rules/versions';
import type { NewPostState } from './state';
import { editedVersion } from './versions';

const positionsOf = (wanted: VersionMedia, items: readonly VersionMedia[] = []) =>
  items.flatMap((item, position) => (isSameItem(item, wanted) ? position : []));

/** Finds the chosen item's position in any version. If a picture is there twice, the store's own record tells which. */
export function finderOf(state: NewPostState, chosen: VersionMedia): (version: Version) => number | undefined {
  const versions = [editedVersion(state), ...versionEntries(state.customizations).map(([, version]) => version)];
  const home = versions.find(({ media }) => media?.includes(chosen))?.media;
  const copy = home ? positionsOf(chosen, home).indexOf(home.indexOf(chosen)) : 0;
  return ({ media }) => positionsOf(chosen, media)[copy];
}

/** For `changeVersions`: what becomes of the chosen item in each version that holds it. */
export function replacing(
  state: NewPostState,
  chosen: VersionMedia | undefined,
  replace: (item: VersionMedia) => VersionMedia,
) {
  const find = chosen && finderOf(state, chosen);
  return (version: Version) => {
    const position = find?.(version);
    if (position === undefined) return undefined;
    return { media: version.media?.map((item, index) => (index === position ? replace(item) : item)) };
  };
}

/** A version's fields with only these items left. */
export const keeping = (media: VersionMedia[]): Partial<Version> =>
  media.length > 0 ? { media } : { type: 'status', media: undefined };

/** Both counts without an item that has left the post. Despite its name, `pending` counts the finished uploads. */
export const oneLess = ({ selected, pending }: NewPostState['processingMedia']) => ({
  selected: selected - 1,
  pending: pending - 1,
});
