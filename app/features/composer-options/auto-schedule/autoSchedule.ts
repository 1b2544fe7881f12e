import { generatePostParams, type NewPostState } from '@/features/composer-state';
import type { Customizations, IsoDateTime, PostParams, SelectedAccount } from '@/foundation/records';
import { versionEntries } from '@/foundation/rules/versions';
import type { Time } from '@/foundation/time';

/** A bound is absent while its switch is off, and null until its date is picked. */
export interface Placement {
  topEnabled: boolean;
  afterDate?: IsoDateTime | null;
  beforeDate?: IsoDateTime | null;
}

function applyDefaultLink(versions: Customizations): Customizations {
  const { link } = versions.default;
  if (!link) return versions;
  const linked = versionEntries(versions).map(([provider, version]) => [provider, { ...version, link }] as const);
  return { ...versions, ...Object.fromEntries(linked) };
}

/** The post for the accounts that have a posting schedule, with the service choosing its times. */
export function autoScheduledPost(
  post: NewPostState,
  labelled: readonly { account: SelectedAccount; label: string }[],
  { topEnabled, afterDate, beforeDate }: Placement,
  time: Time,
): PostParams {
  const accounts = labelled.map(({ account, label }) => ({ ...account, labelsToSend: label ? [label, ''] : [''] }));
  const boundOf = (date: Placement['afterDate']) => (date ? time.isoWithOffset(date) : null);
  const params = generatePostParams(post, { accounts });
  return {
    ...params,
    networks: applyDefaultLink(params.networks),
    auto: true,
    share_next: topEnabled,
    range: { start_date: boundOf(afterDate), end_date: boundOf(beforeDate) },
  };
}
