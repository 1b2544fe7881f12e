import type { Account, AutoDelete, Id } from '@/foundation/records';
import type { AutoDeleteOption } from '@/foundation/tables/composer';
import { publishedTraits } from '@/foundation/tables/networkTraits';

/** The duration is the empty text while its field is empty. */
export interface DeleteDraft {
  delay: { duration: number | ''; unit: string };
  hide: boolean;
}

/** By account. One without a draft has auto-delete off. */
export type DeleteDrafts = Record<Id, DeleteDraft | undefined>;

export const canHide = ({ provider }: Account) => publishedTraits[provider]?.removal === 'hide';

export function optionOf(draft: DeleteDraft | undefined): AutoDeleteOption {
  if (!draft) return 'off';
  return draft.hide ? 'autoHide' : 'autoDelete';
}

/** Hiding keeps the wait that was set, and deleting starts afresh. */
export function withOption(draft: DeleteDraft | undefined, option: AutoDeleteOption): DeleteDraft | undefined {
  const delay = { duration: 1, unit: 'Minute' };
  if (option === 'off') return undefined;
  return option === 'autoHide' ? { delay: draft?.delay ?? delay, hide: true } : { delay, hide: false };
}

/** Without a wait the post would be removed the moment it is out. */
export const lacksWait = (draft: DeleteDraft | undefined) => draft !== undefined && !Number(draft.delay.duration);

/** Nothing when it is off for all. */
export function autoDeleteOf(drafts: DeleteDrafts): Record<Id, AutoDelete> | undefined {
  const entries = Object.entries(drafts).flatMap(([id, draft]) =>
    draft ? [[id, { ...draft, delay: { ...draft.delay, duration: Number(draft.delay.duration) } }] as const] : [],
  );
  return entries.length > 0 ? Object.fromEntries(entries) : undefined;
}
