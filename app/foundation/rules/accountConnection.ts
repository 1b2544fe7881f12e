import type { Account, AccountType, ConnectableAccount, Id, Network } from '../records';
import { accountPicture } from './accounts';

/** A connectable account whose network has been filled in. */
export type OfferedAccount = ConnectableAccount & { provider: Network };

interface GroupAdmin {
  id: Id;
  name: string;
  token: string | undefined;
  default: boolean;
  picture: string | undefined;
  type: AccountType;
}

/** What the service is sent to add an account. */
export interface NewAccountParameters extends Omit<OfferedAccount, 'picture' | 'user'> {
  picture: string | undefined;
  user?: ConnectableAccount['user'] | { picture: string | undefined };
  admins?: GroupAdmin[];
}

type ChosenAdmin = Pick<ConnectableAccount, 'social_id'> | null | undefined;

function adminsOf(group: ConnectableAccount, shown: readonly ConnectableAccount[], chosen: ChosenAdmin): GroupAdmin[] {
  return shown
    .filter(candidate => candidate.accounts?.some(({ social_id }) => social_id === group.social_id))
    .map(admin => ({
      id: admin.social_id,
      name: admin.name,
      token: admin.access_token,
      default: admin.social_id === chosen?.social_id,
      picture: accountPicture(admin),
      type: admin.type,
    }));
}

const throughFacebook: readonly AccountType[] = ['fb_group', 'fb_page', 'fb_location', 'fb_event', 'ig_business'];

/** `kind` is the type of accounts being added. `shown` and `chosenAdmin` matter for Facebook groups only. */
export function getParametersForNewAccount(
  account: OfferedAccount,
  kind: AccountType,
  shown: readonly ConnectableAccount[] = [],
  chosenAdmin?: ChosenAdmin,
): NewAccountParameters {
  const picture = accountPicture(account);
  if (!throughFacebook.includes(kind)) {
    return {
      ...account,
      picture,
      token: kind === 'threads' || account.instagram_api ? account.token : account.access_token,
    };
  }
  return {
    ...account,
    picture,
    token: account.access_token,
    user: account.user && { ...account.user, picture: accountPicture(account.user) },
    ...(kind === 'fb_group' && { admins: adminsOf(account, shown, chosenAdmin) }),
  };
}

type Connection = Pick<Account, 'provider' | 'type' | 'instagram_api'>;

/** The network under which an account is added. */
export const getSocialUrlNewAccount = ({ provider, type, instagram_api }: Connection): Network =>
  type === 'ig_business' && !instagram_api ? 'facebook' : provider;

/** The network whose sign-in reconnects an account. */
export const redirectUrlProviderFromAccount = ({ provider, instagram_api }: Connection): Network =>
  provider === 'instagram' && !instagram_api ? 'facebook' : provider;

/** The account type for the sign-in that reconnects an account. */
export const redirectUrlTypeFromAccount = ({ provider, type, instagram_api }: Connection): AccountType =>
  provider === 'instagram' && instagram_api ? 'instagram' : type;
