// What the preview page is told.
import { generatePostParams, type NewPostState } from '@/features/composer-state';
import type { AccountPreview, Customizations, Id, PostParams, SelectedAccount } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { versionEntries } from '@/foundation/rules/versions';

type Renderings = Record<Id, AccountPreview | undefined>;

/** The post without all that concerns its timing. Every link shows its first picture. */
export function previewPost(post: NewPostState): PostParams {
  const { id, networks, accounts } = generatePostParams(post);
  const versions = versionEntries(networks).map(([provider, version]) => [
    provider,
    version.link ? { ...version, link: { ...version.link, default_image: 0 } } : version,
  ]);
  return {
    id,
    networks: Object.fromEntries(versions) as Customizations,
    accounts: accounts.map(account => ({
      id: account.id,
      signature: account.signature,
      location: account.location,
      watermark: account.watermark,
      album_id: account.album_id,
      comments: account.comments?.map(({ media, ...comment }) =>
        Array.isArray(media) ? comment : { ...comment, media },
      ),
    })),
  };
}

function previewOf(account: SelectedAccount, versions: Customizations, rendering: AccountPreview | undefined) {
  const { type, url, title, details, link } = versions[account.provider] ?? {};
  const own = Object.entries({ type, url, title, details }).filter(([, value]) => value !== undefined);
  const hasPostedLink = account.provider === 'mastodon' && sameId(link?.account_posted, account.id);
  return {
    ...rendering,
    ...Object.fromEntries(own),
    location: account.location,
    ...(hasPostedLink && { account_posted: account.id }),
  };
}

interface Look {
  isDarkMode: boolean;
  codeLang: string | undefined;
}

export function livePreviewPayload(post: NewPostState, params: PostParams, renderings: Renderings, look: Look) {
  const { selectedAccounts: accounts, selectedProviders, customizations, customizingProvider } = post;
  return {
    providers: ['default', ...selectedProviders],
    bulk: [params],
    selectedAccounts: accounts.map(account => {
      const link = renderings[account.id]?.link;
      return link ? { ...account, customized_link: link.customized } : account;
    }),
    hasContent: true,
    previews: Object.fromEntries(
      accounts.map(account => [account.id, previewOf(account, customizations, renderings[account.id])]),
    ),
    isDarkMode: look.isDarkMode,
    postSocialNetwork: customizingProvider,
    codeLang: look.codeLang,
  };
}
