// What a post keeps beside its content. Auto-share, auto-delete and follow-up comments are stored, never carried out.
import type { AutoShare, Duration, FollowUpComment } from '@/foundation/records';

import { is, type Check } from '../http/is';
import { find } from '../http/reply';
import type { MemberRow, WorkspaceRow } from './db';
import { anyId, sentMedium } from './postContent';
import { accountsOf } from './rights';
import { day, hour } from './time';

const units: Record<string, number> = { minute: 60_000, hour, day, week: 7 * day };

/** An amount may come as it was typed. Then only its whole part counts. */
const amount: Check<number> = (value, field) =>
  is.count(typeof value === 'string' ? value.replace(/[.,]\d*$/, '') : value, field);

export const duration = is.record({
  duration: amount,
  unit: is.where(is.text, unit => Object.hasOwn(units, unit.toLowerCase()), 'is unknown'),
});

export const millisecondsOf = (wait: Duration | undefined) =>
  wait ? wait.duration * (units[wait.unit.toLowerCase()] ?? 0) : 0;

export const place = is.whole({ name: is.filled });

/** An album or a board; for Google, a switch. */
export const album = (value: unknown, field: string) => (typeof value === 'boolean' ? value : anyId(value, field));

export const share = is.record({
  account_ids: is.optional(is.list(is.id)),
  after: duration,
  delay: duration,
  text: is.optional(is.text),
});

/** A share without targets is none. */
export function shareAmong(workspace: WorkspaceRow, member: MemberRow, sent: AutoShare | undefined) {
  for (const id of sent?.account_ids ?? []) find(accountsOf(workspace, member), id, 'Account');
  return sent?.account_ids?.length ? sent : undefined;
}

export const autoDelete = is.record({ delay: duration, hide: is.flag });

const commentMedium: Check<FollowUpComment['media']> = (value, field) =>
  Array.isArray(value) && value.length === 0 ? [] : { ...sentMedium(value, field), uploadInfo: undefined };

export const comments = is.list(
  is.record({ text: is.text, media: is.optional(commentMedium), delay: duration, language: is.text }),
);
