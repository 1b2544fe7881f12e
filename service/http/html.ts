import { Reply } from './reply';

class Html {
  constructor(readonly text: string) {}
}

type Piece = Html | string | number | undefined | Piece[];

function write(piece: Piece): string {
  if (Array.isArray(piece)) return piece.map(write).join('');
  if (piece instanceof Html) return piece.text;
  return String(piece ?? '').replace(/[&<>"']/g, sign => `&#${sign.charCodeAt(0)};`);
}

/** Escapes every value that is not markup itself. */
export const html = (texts: TemplateStringsArray, ...pieces: Piece[]) =>
  new Html(texts.map((text, index) => text + write(pieces[index])).join(''));

/** `script` runs before the content is there, so that no control can be pressed before it works. */
export function page(title: string, content: Html, script?: string): Reply {
  const { text } = html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <link rel="icon" href="data:," />
        <link rel="stylesheet" href="/pages.css" />
        ${script ? html`<script src="${script}"></script>` : ''}
      </head>
      <body>
        <h1>${title}</h1>
        ${content}
      </body>
    </html>`;
  return new Reply(200, Buffer.from(text), { 'content-type': 'text/html; charset=utf-8' });
}

/** A link of the app's own scheme. */
export const appLink = (to: 'login' | 'connect' | 'reconnect', values: Record<string, string>) =>
  `${process.env.DEEP_LINKING || 'kavori'}://${to}?${new URLSearchParams(values).toString()}`;

/** Plays a network's authorization page: each choice is a button that returns to the app with its link. */
export const authorizationPage = (title: string, choices: { label: string; link: string }[]) =>
  page(
    title,
    html`<p>This page stands in for the network's own.</p>
      ${choices.map(({ label, link }) => html`<button data-link="${link}">${label}</button>`)}`,
    '/authorize.js',
  );
