/** The keys of the profile's `settings.bonuses`. Mind the three r of the property `capterrra`. */
export const bonusTypes = {
  blog: 'blog',
  capterrra: 'capterra',
  g2crowd: 'g2crowd',
  crozdesk: 'crozdesk',
  trustpilot: 'trustpilot',
  financesonline: 'financesonline',
  facebook: 'facebook',
  twitter: 'twitter',
  linkedin: 'linkedin',
  google: 'google',
  softwarereviews: 'softwarereviews',
  feedback: 'feedback',
} as const;

/** Null: not claimed. */
export const bonusStates = { null: null, pending: 'pending', approved: 'approved', declined: 'declined' } as const;
