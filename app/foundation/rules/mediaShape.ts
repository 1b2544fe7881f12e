import type { Media, Provider, VersionMedia } from '../records';
import { kindTraits } from '../tables/networkTraits';

const WIDEST_UPRIGHT_VIDEO = 0.6;
const NARROWEST_ON_INSTAGRAM = 0.8;
const WIDEST_ON_INSTAGRAM = 1.91;

type Size = Pick<Media, 'width' | 'height'>;

const ratioOf = ({ width, height }: Size) => (width && height ? width / height : 1);

/** The post kind that a newly added video calls for, if any. */
export function detectShortOrReel(provider: Provider, item: VersionMedia | undefined): 'reel' | 'short' | undefined {
  if (item?.type !== 'video' || provider === 'default') return undefined;
  if (provider === 'instagram') return 'reel';

  const kind = kindTraits[provider]?.kinds.find(offered => offered === 'reel' || offered === 'short');
  const verdict = item.validity?.[provider];
  const suitsKind = kind && typeof verdict === 'object' && verdict[kind];
  return suitsKind && ratioOf(item) <= WIDEST_UPRIGHT_VIDEO ? kind : undefined;
}

/** Width by height, as Instagram will crop the item. Square while its size is unknown. */
export const getAspectRatioForInstagramCropping = (item: Size) =>
  Math.min(Math.max(ratioOf(item), NARROWEST_ON_INSTAGRAM), WIDEST_ON_INSTAGRAM);
