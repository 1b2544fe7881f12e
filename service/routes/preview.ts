// The live preview: a post as each account would get it, and the web site's page that draws it.
import { readFileSync } from 'node:fs';

import type { Version } from '@/foundation/records';

import { fileReply } from '../http/files';
import { html } from '../http/html';
import { is, isRecord } from '../http/is';
import { find } from '../http/reply';
import { route } from '../http/route';
import { signatureFor } from '../state/accountOffers';
import { anyId } from '../state/postContent';

const post = is.record({
  networks: is.whole({ default: is.whole({}) }),
  accounts: is.list(is.whole({ id: is.id, signature: is.optional(is.nullable(anyId)) })),
});

const page = html`<!doctype html>
  <html lang="en">
    <head>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>Live preview</title>
      <link rel="icon" href="data:," />
      <link rel="stylesheet" href="/preview.css" />
      <script src="/lz-string.js"></script>
      <script src="/preview.js"></script>
    </head>
    <body></body>
  </html>`;

function render({ type, text, media, link, sublinks }: Version, signature: string | undefined) {
  const customized = link?.title !== link?.original_title || link?.description !== link?.original_description;
  return {
    text: [text, signature].filter(Boolean).join('\n\n'),
    media,
    link: type === 'link' && link ? { ...link, customized } : undefined,
    sublinks: type === 'carousel' ? sublinks : undefined,
  };
}

export const previewRoutes = [
  route.workspace(
    'POST /api/v1/posts/schedule/preview',
    { body: { bulk: is.record({ posts: is.list(post) }) } },
    call => {
      const renderings = call.body.bulk.posts.flatMap(({ networks, accounts }) =>
        accounts.map(({ id, signature }) => {
          const account = find(call.workspace.accounts, id, 'Account');
          const { provider } = account;
          const versions: Record<string, unknown> = networks;
          return [
            id,
            render(
              (isRecord(versions[provider]) ? versions[provider] : versions.default) as Version,
              signatureFor(account, signature)?.text,
            ),
          ] as const;
        }),
      );
      return Object.fromEntries(renderings);
    },
  ),

  route.open('GET /mobile-web-view/live-preview', {}, () =>
    fileReply(Buffer.from(page.text), 'text/html; charset=utf-8'),
  ),

  route.open('GET /lz-string.js', {}, () => fileReply(readFileSync(require.resolve('lz-string')), 'text/javascript')),
];
