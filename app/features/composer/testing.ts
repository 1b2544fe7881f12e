import { getAccounts } from '@/core/actions/accounts';
import { exchange, launchSignedIn } from '@/core/testing';
import { getSelectedAccountsSelector } from '@/features/composer-state';
import { currentBanner, hideBanner } from '@/foundation/banners';
import type { Account, Network, Version } from '@/foundation/records';
import { toggleAccount } from './accounts/selection';

export const account = (id: number, provider: Network, more?: Partial<Account>) =>
  ({ id, name: `Account ${id}`, provider, type: provider, permissions: { can_access: true }, ...more }) as Account;

export const status: Version = { type: 'status', text: 'Hello' };

/** The text of the banner. */
export const shown = () => currentBanner.get()?.message;

/** The real store, in a workspace with these accounts. */
export async function composerWith(...accounts: Account[]) {
  const app = await launchSignedIn();
  await exchange(app, app.dispatch(getAccounts()), accounts);
  hideBanner();
  return {
    ...app,
    tap: (index: number) => app.dispatch(toggleAccount(getSelectedAccountsSelector(app.state())[index]!)),
    selected: () => app.state().newPost.selectedAccounts.map(({ id }) => id),
  };
}
