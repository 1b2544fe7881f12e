// What the composer's options offer for each account.
import type { AccountMediaOptions, AccountSignatures, TimeslotLabels } from '@/foundation/records';

import { is } from '../http/is';
import { find } from '../http/reply';
import { route } from '../http/route';
import { signaturesOf, watermarksOf } from '../state/accountOffers';
import type { MemberRow, WorkspaceRow } from '../state/db';
import { scheduleOf } from '../state/postingSchedule';
import { accountsOf } from '../state/rights';

const query = { accounts: is.optional(is.list(is.id)) };

interface Call {
  workspace: WorkspaceRow;
  member: MemberRow;
  query: { accounts?: number[] };
  params: { id?: string };
}

function askedAccounts({ workspace, member, query: { accounts = [] }, params }: Call) {
  if (params.id !== undefined) find([workspace], params.id, 'Workspace');
  return accounts.map(id => find(accountsOf(workspace, member), id, 'Account'));
}

export const accountOfferRoutes = [
  route.workspace('GET /api/v1/timeslot_labels', { query }, (call): TimeslotLabels[] =>
    askedAccounts(call).flatMap(account => {
      const labels = new Set(scheduleOf(call.workspace, account).map(({ label }) => label?.name ?? ''));
      return labels.size > 0 ? { account_id: account.id, labels: [...labels] } : [];
    }),
  ),

  route.workspace('GET /api/v1/workspaces/:id/signatures', { query }, (call): AccountSignatures[] =>
    askedAccounts(call).map(account => ({ account_id: account.id, signatures: signaturesOf(account) })),
  ),

  route.workspace('GET /api/v1/workspaces/:id/media_options', { query }, (call): AccountMediaOptions[] =>
    askedAccounts(call).map(account => ({
      id: account.id,
      watermarks: watermarksOf(account),
      albums: account.albums ?? [],
    })),
  ),
];
