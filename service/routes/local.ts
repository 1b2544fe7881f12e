// For whoever tries the app by hand: what a mailbox and an authenticator app would show, and faults on demand.
import type { Faults } from '../http/faults';
import { html, page } from '../http/html';
import { is } from '../http/is';
import { route, type Route } from '../http/route';
import { cast, password } from '../seed/users';
import type { Db } from '../state/db';
import { oneTimeCode } from '../state/totp';
import { downloadSamples } from './tools';

const codesOf = (db: Db) =>
  db.users.flatMap(({ email, confirmationCode, twoFactor, offeredSecret }) => {
    const secret = twoFactor?.secret ?? offeredSecret;
    const codes = [
      confirmationCode && `confirmation code ${confirmationCode}`,
      secret && `one-time code ${oneTimeCode(secret, db.now())}`,
      twoFactor && `backup codes ${twoFactor.backupCodes.join(' ')}`,
    ].filter(Boolean);
    return codes.length > 0 ? [html`<li><b>${email}</b>: ${codes.join(', ')}</li>`] : [];
  });

const withLinks = (text: string) =>
  text.split(/(http\S+)/).map((part, index) => (index % 2 ? html`<a href="${part}">${part}</a>` : part));

const fault = is.record({
  status: is.optional(is.between(200, 599)),
  errors: is.optional(is.list(is.text)),
  silent: is.optional(is.flag),
  lost: is.optional(is.flag),
  delay: is.optional(is.count),
});

export const localRoutes = <Name extends string>(faults: Faults<Name>, routes: readonly Route<Name>[]) => [
  route.open('GET /local', {}, ({ db }) =>
    page(
      'The local service',
      html`<h2>Users</h2>
        <p>The password of each is <b>${password}</b>.</p>
        <ul>
          ${Object.values(cast).map(({ email, road }) => html`<li><b>${email}</b>: ${road}</li>`)}
        </ul>
        <h2>WordPress</h2>
        <p><a href="/authorize/wordpress">Connect a site</a> while the app is open and signed in.</p>
        <h2>Addresses for the downloader</h2>
        <ul>
          ${Object.entries(downloadSamples).map(([word, { gives }]) => html`<li><b>https://example.com/${word}</b>: ${gives}</li>`)}
        </ul>
        <h2>Codes</h2>
        <ul>
          ${codesOf(db)}
        </ul>
        <h2>Mails</h2>
        <ul>
          ${db.mails.map(({ to, text }) => html`<li><b>${to}</b>: ${withLinks(text)}</li>`)}
        </ul>`,
    ),
  ),

  route.open(
    'POST /local/faults',
    { body: { route: is.oneOf(routes.map(({ name }) => name)), faults: is.list(fault) } },
    ({ body }) => faults.next(body.route, ...body.faults),
  ),
];
