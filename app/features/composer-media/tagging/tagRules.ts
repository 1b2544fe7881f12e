import type {
  Account,
  Media,
  ProductCatalog,
  ProductTag,
  Provider,
  TagPosition,
  UserTag,
  VersionMedia,
} from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { isSameItem } from '@/foundation/rules/mediaItems';
import type { TaggingTab } from './tagging';

export type TagLists = Required<Pick<Media, TaggingTab['tagsKey']>>;
export type Point = Required<TagPosition>;

/** As a share of the photo's width and height. */
const DEAD_CORNER = 0.05;

/** The entry of a tab's table for the item. GIFs have none. */
export const forItem = <Value>(table: Partial<Record<'photo' | 'video', Value>> | undefined, { type }: Media) =>
  type === 'gif' ? undefined : table?.[type];

/** An account that was connected without Facebook can tag only people. */
export const supportingAccounts = <Entry extends Account>(
  accounts: readonly Entry[],
  provider: Provider,
  tab: TaggingTab,
) => accounts.filter(account => account.provider === provider && (tab.isPeople || !account.instagram_api));

/** `count` is the number of the item's own tags on the screen; `items` are all of its version, itself included. */
export function hasRoom(tab: TaggingTab, media: Media, count: number, items: readonly VersionMedia[] = []) {
  // The store may have replaced the record meanwhile, and a version can hold one picture twice.
  const own = items.includes(media) ? media : items.find(item => isSameItem(item, media));
  const others = items.map(item => (item === own ? 0 : (item[tab.tagsKey]?.length ?? 0)));
  const total = others.reduce((sum, more) => sum + more, count);
  const mostOnItem = forItem(tab.maxNumberOfTagsPerMedia, media) ?? Infinity;
  return count < mostOnItem && total < (forItem(tab.maxNumberOfTags, media) ?? 0);
}

/** Where a tap places a tag. Nowhere, for one in the top left corner. */
export function pointOf(left: number, top: number, photo: { width: number; height: number }): Point | undefined {
  const share = (distance: number, length: number) => Math.min(Math.max(distance / length, 0), 1);
  const point = { x: share(left, photo.width), y: share(top, photo.height) };
  return point.x < DEAD_CORNER && point.y < DEAD_CORNER ? undefined : point;
}

/** Tagging somebody again moves the tag. A typed name has no id by which to recognise it. */
export const withUser = (tags: readonly UserTag[], tag: UserTag) => [
  ...tags.filter(({ id }) => tag.id === undefined || !sameId(id, tag.id)),
  tag,
];

export const withProduct = (tags: readonly ProductTag[], tag: ProductTag) => [
  ...tags.filter(({ product_id }) => !sameId(product_id, tag.product_id)),
  tag,
];

const alphabetical = (one = '', other = '') => one.localeCompare(other);

/** The catalogs that are not empty. They and their products are sorted by name. */
export const offeredCatalogs = (catalogs: readonly ProductCatalog[]): ProductCatalog[] =>
  catalogs
    .filter(({ products }) => products?.length)
    .sort((one, other) => alphabetical(one.catalog_name, other.catalog_name))
    .map(catalog => ({
      ...catalog,
      products: [...catalog.products].sort((one, other) => alphabetical(one.product_name, other.product_name)),
    }));
