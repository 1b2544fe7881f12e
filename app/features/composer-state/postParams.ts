import type {
  AccountParams,
  AutoShare,
  Duration,
  IsoDateTime,
  PostParams,
  ProductTag,
  Recurring,
  Recycling,
  SelectedAccount,
} from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { isUploading } from '@/foundation/rules/mediaItems';
import { textTraits } from '@/foundation/tables/networkTraits';
import { nextClientId } from '@/foundation/utils/clientId';
import { languageOf } from './accountOptions';
import type { AutoShareEntry, NewPostState } from './newPost/state';
import { changeVersions } from './newPost/versions';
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

/** An auto-share entry as the service takes it. Without an entry, sharing is turned off. */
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
  } satisfies Record<keyof AccountParams, unknown>;
}

/** With the language that each version's page shows, and without the products of accounts that have left the post. */
const sentVersions = ({ customizations, selectedAccounts }: NewPostState) =>
  changeVersions(customizations, ({ details, media }, provider) => {
    const language = details?.language ?? languageOf(selectedAccounts, provider);
    const isOwn = (tag: ProductTag) => selectedAccounts.some(({ id }) => sameId(id, tag.account_id));
    return {
      ...(textTraits[provider]?.hasLanguage && { details: { ...details, language } }),
      media: media?.map(item =>
        !isUploading(item) && item.product_tags?.length
          ? { ...item, product_tags: item.product_tags.filter(isOwn) }
          : item,
      ),
    };
  });

/** The composed post as the service takes it, under a new id. What has no value falls out of the JSON. */
export function generatePostParams(
  post: NewPostState,
  { accounts = post.selectedAccounts, scheduledAt, recurring, recycling }: PostTiming = {},
): PostParams & { accounts: AccountParams[] } {
  return {
    id: nextClientId('post'),
    networks: post.selectedAccounts.length > 0 ? sentVersions(post) : { default: getIdea(post) },
    accounts: accounts.map(account => accountParams(post, account, scheduledAt)),
    // `hasDelay` can still be on when only one account is left.
    delay: post.hasDelay && post.selectedAccounts.length > 1 ? post.delay : undefined,
    recurring,
    recycling,
    labels: post.labels,
  };
}
