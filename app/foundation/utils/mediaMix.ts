import type { Customizations, MediaType, PostType, Provider } from '../records';

export function mapMimeTypeToMediaType(mimeType: string): MediaType {
  if (mimeType === 'image/gif') return 'gif';
  return mimeType.startsWith('image') ? 'photo' : 'video';
}

const groupOf = (mimeType: string) => mimeType.slice(0, Math.max(0, mimeType.lastIndexOf('/')));

function areOfOneGroup(mimeTypes: (string | null | undefined)[]) {
  return mimeTypes.every((mimeType, index) => mimeType && mimeType.startsWith(groupOf(mimeTypes[index - 1] ?? '')));
}

/** Whether picked or shared items may join the version together. `key` names the field with their MIME type. */
export function checkSelectedItems<Key extends 'type' | 'mimeType'>(
  items: readonly Partial<Record<Key, string | null>>[],
  key: Key,
  customizations: Customizations,
  provider: Provider,
) {
  const mimeTypes = items.map(item => item[key]);
  if (items.length > 1 && !areOfOneGroup(mimeTypes)) return false;

  const gifs = mimeTypes.filter(mimeType => mimeType?.includes('gif')).length;
  return gifs === 0 || (gifs === items.length && !customizations[provider]?.media?.length);
}

export const checkIfTypeIsAllowed = (type: PostType, customizations: Customizations, provider: Provider) =>
  customizations[provider]?.type === type;

/** A pasted photo fits a text or a photo post, a pasted GIF only a text post. */
export function checkIfMimeTypeIsAllowed(mimeType: string, customizations: Customizations, provider: Provider) {
  const type = customizations[provider]?.type;
  return type === 'status' || (type === 'photo' && mapMimeTypeToMediaType(mimeType) === 'photo');
}
