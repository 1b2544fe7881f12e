import type { NewPostState } from '@/features/composer-state';
import type { Provider, Version, VersionMedia } from '@/foundation/records';
import { includesKind, kindTraits } from '@/foundation/tables/networkTraits';

/** Whether the network shows the version's media upright, so that the tiles do too. */
export const isVertical = (provider: Provider, { type, details }: Version) =>
  includesKind(kindTraits[provider]?.upright, details?.type) || (provider === 'instagram' && type === 'video');

/** An item's key stays the same while it is uploaded or moved. The count tells copies of one picture apart. */
export function tilesOf(medias: readonly VersionMedia[]) {
  const counts = new Map<string, number>();
  return medias.map(item => {
    const name = item.uploadInfo?.uploadId ?? String(item.id ?? item.path);
    const count = counts.get(name) ?? 0;
    counts.set(name, count + 1);
    return { item, key: `${name} ${count}` };
  });
}

/** Without Customize there is only one page. It shows the pick, even one that was made on another page. */
export const pickFor = (provider: Provider, { pick, customizing }: Pick<NewPostState, 'pick' | 'customizing'>) =>
  !customizing || pick?.metadata?.provider === provider ? pick : undefined;
