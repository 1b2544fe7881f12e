// The working copy of auto-share: one draft for each source.
import type { AutoShareEntry } from '@/features/composer-state';
import type { Account, Duration } from '@/foundation/records';
import { readUnit, wholePart, type TimeUnit } from '@/foundation/rules/amounts';

export interface Wait {
  isOn: boolean;
  /** As typed. */
  amount: string;
  unit: TimeUnit;
}

export interface ShareDraft extends Omit<AutoShareEntry, 'after' | 'delay'> {
  after: Wait;
  delay: Wait;
}

const waitOf = (saved: Duration | null | undefined): Wait => ({
  isOn: Boolean(saved),
  amount: String(saved?.duration ?? 1),
  unit: readUnit(saved?.unit),
});

const durationOf = ({ isOn, amount, unit }: Wait) => (isOn ? { duration: wholePart(amount) || 1, unit } : undefined);

export function draftsOf(autoshare: readonly AutoShareEntry[] | null, sources: readonly Account[]): ShareDraft[] {
  const stored = autoshare ?? [];
  const missing = sources
    .filter(({ id }) => !stored.some(({ selectedAccount }) => selectedAccount.id === id))
    .map((selectedAccount): AutoShareEntry => ({ selectedAccount, selectedToShare: [], text: '' }));
  return [...stored, ...missing].map(entry => ({ ...entry, after: waitOf(entry.after), delay: waitOf(entry.delay) }));
}

/** Null, which is off, when no source has a target. */
export function autoshareOf(drafts: readonly ShareDraft[]): AutoShareEntry[] | null {
  const entries = drafts
    .filter(({ selectedToShare }) => selectedToShare.length > 0)
    .map(draft => ({ ...draft, after: durationOf(draft.after), delay: durationOf(draft.delay) }));
  return entries.length > 0 ? entries : null;
}
