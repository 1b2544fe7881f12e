// The rewards are offered in English only.
import { cdnUrl } from '@/foundation/config';
import type { UserSettings } from '@/foundation/records';
import { bonusTypes } from './bonuses';

type Bonuses = NonNullable<UserSettings['bonuses']>;
type Bonus = Bonuses[string];

export interface Reward {
  type: string;
  src: string;
  text: string;
  /** The outside site, named after the text. */
  platformTitle?: string;
  footerText: string;
  /** Null while it is not claimed. */
  state: Bonus['state'];
}

type Footers = Partial<Record<string, string>>;

const giftCardFooters: Footers = {
  open: 'Earn up to 10$ gift card',
  pending: '10$ gift card pending',
  approved: '10$ gift card approved',
  declined: '10$ gift card declined',
};

const googleFooters: Footers = {
  open: "No discount as it's against Google policies",
  pending: 'Pending (no discount)',
  approved: 'Thank you!',
  declined: 'You did not meet their review guidelines',
};

function discountFooters(discount: Bonus['discount']): Footers {
  // A plain 0.07 * 100 is 7.000000000000001.
  const percent = Math.round((Number(discount) || 0) * 10_000) / 100;
  return {
    open: `Earn ${percent}% off all future invoices`,
    pending: `${percent}% discount pending`,
    approved: `${percent}% discount approved`,
    declined: `${percent}% discount declined`,
  };
}

/** Where a reward differs from the usual review. */
const peculiarities: Partial<Record<string, { text?: string; picture?: string; footers?: Footers }>> = {
  feedback: { text: 'Give feedback (used internally)' },
  linkedin: { text: 'Review Kavori on' },
  facebook: { text: 'Recommend Kavori on' },
  twitter: { text: 'Give Kavori a shout out on' },
  google: { text: 'Write a review for Kavori on', picture: 'google-logo', footers: googleFooters },
  softwarereviews: { picture: 'software_reviews', footers: giftCardFooters },
};

function rewardOf(type: string, bonus: Bonus | undefined): Reward {
  const {
    text = 'Leave a review for Kavori on',
    picture = type,
    footers = discountFooters(bonus?.discount),
  } = peculiarities[type] ?? {};
  const state = bonus?.state ?? null;
  const site = type.charAt(0).toUpperCase() + type.slice(1).toLowerCase();
  return {
    type,
    src: cdnUrl(picture),
    text,
    platformTitle: type === bonusTypes.feedback ? undefined : site,
    footerText: footers[state ?? 'open'] ?? '',
    state,
  };
}

export const ambassadorReward: Reward = {
  type: 'ambassador',
  src: cdnUrl('ambassador-new'),
  text: 'Advocate Kavori in your community',
  footerText: 'Earn at least a 20% recurring commission',
  state: null,
};

export function rewardSections(bonuses: Bonuses): { title?: string; rewards: Reward[] }[] {
  const { softwarereviews, ...discounts } = bonuses;
  return [
    { title: 'Gift Cards', rewards: [rewardOf(bonusTypes.softwarereviews, softwarereviews)] },
    { title: 'Discounts', rewards: Object.entries(discounts).map(([type, bonus]) => rewardOf(type, bonus)) },
    { rewards: [ambassadorReward] },
  ];
}

/** A review that is pending can be looked at again; feedback is given once. */
export const isClaimable = ({ type, state }: Reward) =>
  state === null || (state === 'pending' && type !== bonusTypes.feedback);
