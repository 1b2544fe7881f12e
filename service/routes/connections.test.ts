import type { Account, ConnectableAccount } from '@/foundation/records';

import type { Who } from '../seed/users';
import { first, withService } from '../testing/client';

const { as, send, workspace } = withService();

/** Walks through the page as the user would, and gives the query of the link behind "Allow". */
async function allow(who: Who, question: string) {
  const { body } = await as(who)<{ url: string }>(`GET accounts/connect/${question}`);
  const page = await send<string>(`GET ${new URL(body.url).pathname}`);
  return new URLSearchParams(/data-link="[^?]+\?([^"]+)"/.exec(page.body)?.[1]?.replaceAll('&#38;', '&'));
}

const twitter = 'twitter?type=twitter&reauthorize=false';

test('a code is good once, and only for the user who asked for the page', async () => {
  const offer = async (who: Who, link: URLSearchParams) =>
    (await as(who)(`GET accounts/twitter?${link.toString()}`)).status;
  const link = await allow('demo', twitter);
  expect([await offer('demo', link), await offer('demo', link)]).toEqual([200, 422]);
  expect(await offer('admin', await allow('demo', twitter))).toBe(422);
});

test('only an offered account can be added, once, by a member who may', async () => {
  expect((await as('editor')(`GET accounts/connect/${twitter}`)).status).toBe(403);
  const link = await allow('admin', twitter);
  const offer = await as('admin')<ConnectableAccount[]>(`GET accounts/twitter?${link.toString()}`);
  const offered = first(offer.body, ({ name }) => name === 'Northlight Deals');
  const add = async (who: Who, token = offered.access_token) =>
    (await as(who)('POST accounts/twitter', { account: { ...offered, provider: 'twitter', token } })).status;

  expect([await add('admin', 'made up'), await add('demo'), await add('admin'), await add('admin')]).toEqual([
    422, 422, 200, 422,
  ]);
  expect((await as('admin')<Account[]>('GET accounts')).body.at(-1)?.social_id).toBe(String(offered.social_id));
});

test("one account's authorization reauthorizes no other", async () => {
  const [asked, lapsed] = workspace().accounts.filter(({ provider }) => provider === 'twitter');
  const link = await allow('demo', `twitter?type=twitter&reauthorize=true&account_id=${asked?.id}`);
  const { status } = await as('demo')(`PUT accounts/twitter/${lapsed?.id}/reauthenticate`, Object.fromEntries(link));
  expect([status, lapsed?.permissions.can_access]).toEqual([422, false]);
});
