import { isClaimable, rewardSections } from './rewards';

type Bonuses = Parameters<typeof rewardSections>[0];

test.each([
  ['capterra', null, 0.1, 'Earn 10% off all future invoices', true],
  ['blog', 'pending', 0.07, '7% discount pending', true],
  ['blog', 'approved', '0.125', '12.5% discount approved', false],
  ['feedback', null, 0.05, 'Earn 5% off all future invoices', true],
  ['feedback', 'pending', 0.05, '5% discount pending', false],
  ['google', 'pending', 0, 'Pending (no discount)', true],
  ['softwarereviews', 'declined', 0, '10$ gift card declined', false],
  ['newsite', 'expired', 0.1, '', false],
])('%s in the state %s', (type, state, discount, footerText, claimable) => {
  const rewards = rewardSections({ [type]: { state, discount } } as Bonuses).flatMap(section => section.rewards);
  const reward = rewards.find(one => one.type === type)!;
  expect([reward.footerText, isClaimable(reward)]).toEqual([footerText, claimable]);
});

test('the gift card is always there, and the discounts keep the service’s order', () => {
  const [giftCards, discounts] = rewardSections({ google: { state: null }, feedback: { state: null } });
  expect(giftCards?.rewards).toMatchObject([{ platformTitle: 'Softwarereviews', state: null }]);
  expect(discounts?.rewards.map(reward => reward.platformTitle)).toEqual(['Google', undefined]);
});
