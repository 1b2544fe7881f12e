// Signatures, watermarks and albums. They are made in the web application, so here they follow from the account.
import type { Account, Id } from '@/foundation/records';

import { find } from '../http/reply';

export const signaturesOf = ({ id, name }: Account) => [
  { id: `${id}-greeting`, label: 'Greeting', text: `See you out there,\n${name}` },
  { id: `${id}-newsletter`, label: 'Newsletter', text: 'More stories every Friday: https://example.com/newsletter' },
];

export const watermarksOf = ({ id }: Account) => [
  { id: `${id}-logo`, name: 'Logo, bottom right' },
  { id: `${id}-credit`, name: 'Photo credit' },
];

// A missing id means none, whatever the account's default. An id that belongs to another account is refused.

export const signatureFor = (account: Account, id: Id | null | undefined) =>
  id == null ? undefined : find(signaturesOf(account), id, 'Signature');

export const watermarkFor = (account: Account, sent: { id: Id } | null | undefined) =>
  sent ? { id: find(watermarksOf(account), sent.id, 'Watermark').id } : undefined;

/** For Google, the album is only a switch. */
export function albumFor(account: Account | undefined, sent: Id | boolean | null | undefined) {
  if (sent == null) return undefined;
  if (account?.provider === 'google') return sent === true || sent === 'true';
  return find(account?.albums ?? [], String(sent), 'Album').id;
}
