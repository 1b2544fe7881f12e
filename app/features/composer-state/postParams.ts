import type {
  AccountParams,
  AutoShare,
  Duration,
  IsoDateTime,
  PostParams,
  Recurring,
  Recycling,
  SelectedAccount,
} from '@/foundation/records';
import { nextClientId } from '@/foundation/utils/clientId';
import type { AutoShareEntry, NewPostState } from './newPost/state';
import { getIdea } from './selectors';

/** `labelsToSend` are the labels of the timeslots that the account's post may take. */
type ScheduledAccount = SelectedAccount & { labelsToSend?: string[] };

export interface PostTiming {
  /** In place of the selected ones. */
  accounts?: readonly ScheduledAccount[];
  /** With the offset of the profile's zone. */
  scheduledAt?: IsoDateTime;
  recurring?: Recurring;
  recycling?: Recycling;
}

const atOnce: Duration = { duration: 0, unit: 'Minute' };

/** An auto-share entry as the service takes it. No entry turns sharing off. */
export const shareOf = (entry: AutoShareEntry | undefined): AutoShare => ({
  account_ids: entry?.selectedToShare.map(({ id }) => id),
  after: entry?.after ?? atOnce,
  delay: entry?.delay ?? atOnce,
  text: entry?.text,
});

function accountParams(post: NewPostState, account: ScheduledAccount, scheduledAt?: IsoDateTime): AccountParams {
  const { id } = account;
  const sharing = post.autoshare?.find(({ selectedAccount }) => selectedAccount.id === id);
  return {
    id,
    scheduled_at: scheduledAt,
    signature: account.selectedSignature,
    location: post.locations[id],
    watermark: account.selectedWatermark,
    album_id: account.selectedAlbumId,
    share: sharing && shareOf(sharing),
    delete: post.autoDelete?.[id],
    comments: post.followUpComments?.[id],
    labels: account.labelsToSend,
  };
}

/** The composed post as the service takes it, under a new id. What has no value falls out of the JSON. */
export function generatePostParams(
  post: NewPostState,
  { accounts = post.selectedAccounts, scheduledAt, recurring, recycling }: PostTiming = {},
): PostParams & { accounts: AccountParams[] } {
  return {
    id: nextClientId('post'),
    networks: post.selectedAccounts.length > 0 ? post.customizations : { default: getIdea(post) },
    accounts: accounts.map(account => accountParams(post, account, scheduledAt)),
    // The switch outlives the selection that it was set for.
    delay: post.hasDelay && post.selectedAccounts.length > 1 ? post.delay : undefined,
    recurring,
    recycling,
    labels: post.labels,
  };
}
