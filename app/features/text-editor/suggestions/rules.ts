import type { Account, Mention, Provider } from '@/foundation/records';
import { providersThatParseUsernameInMentions, providersThatUsesAtInMentions } from '@/foundation/tables/networks';
import type { Suggestion } from '@/foundation/text/doc';

/** Whether mentions are searched by handle, which ends at a space. The name of a page may contain one. */
export const mentionsByHandle = (provider: Provider) =>
  providersThatUsesAtInMentions.includes(provider) || providersThatParseUsernameInMentions.includes(provider);

/** How the network wants the account named in a text. */
export function mentionFor(provider: Provider, { id, name, username }: Mention): Suggestion {
  if (providersThatUsesAtInMentions.includes(provider)) return { id, name: `@${id}` };
  return { id, name: (providersThatParseUsernameInMentions.includes(provider) && username) || name };
}

type Holder = Pick<Account, 'provider' | 'shortcodes'>;

export function getShortcodes(
  keyword: string,
  provider: Provider,
  selectedAccounts: readonly Holder[],
  allAccounts: readonly Holder[],
): Suggestion[] {
  const common = selectedAccounts.length > 0 ? selectedAccounts : allAccounts;
  const accounts = provider === 'default' ? common : selectedAccounts.filter(account => account.provider === provider);
  const found = new Map<string, Suggestion>();
  for (const { name } of accounts.flatMap(account => account.shortcodes ?? [])) {
    const key = `{{${name.toLowerCase()}}}`;
    if (name.toLowerCase().includes(keyword.toLowerCase()) && !found.has(key)) {
      found.set(key, { id: name, name: `{{${name}}}` });
    }
  }
  return [...found].sort(([one], [other]) => (one < other ? -1 : 1)).map(([, suggestion]) => suggestion);
}
