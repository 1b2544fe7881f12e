import { chooseOption } from '@/foundation/dialogs';
import type { AccountType, Network } from '@/foundation/records';
import { socialOptions } from '@/foundation/tables/socialOptions';
import { humanizeSocialNetworkName } from '@/foundation/utils/text';
import { translate } from '@/i18n';

/** If the network has several kinds of account, asks in a sheet. Settles once it is closed: undefined if dismissed. */
export async function chooseAccountType(network: Network): Promise<AccountType | undefined> {
  const kinds = socialOptions.find(({ provider }) => provider === network)?.options;
  if (typeof kinds !== 'object') return kinds;
  const options = kinds.map(({ name, accountType }) => ({ text: translate(name), accountType }));
  return (await chooseOption(options, humanizeSocialNetworkName(network)))?.accountType;
}
