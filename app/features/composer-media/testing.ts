import type { Account, Media, Network, Provider, Version } from '@/foundation/records';

export const account = (provider: Network, more?: Partial<Account>) => ({ provider, ...more }) as Account;

export const medium = (more?: Partial<Media>): Media => ({ id: 1, type: 'photo', path: 'a.jpg', ...more });

export const photos = (count: number): Partial<Version> => ({
  type: 'photo',
  media: Array.from({ length: count }, (_, id) => medium({ id })),
});

/** A post with that version in the editor. If `fields` has a `state`, the post is a saved one. */
export function postOf(
  provider: Provider,
  fields: Partial<Version>,
  selectedAccounts = provider === 'default' ? [] : [account(provider)],
) {
  const version: Version = { type: 'status', ...fields };
  return {
    editMode: 'state' in fields,
    customizing: false,
    customizingProvider: provider,
    customizations: { default: version, [provider]: version },
    selectedAccounts,
  };
}
