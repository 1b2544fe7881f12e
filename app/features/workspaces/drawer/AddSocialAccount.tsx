import { useAppSelector } from '@/core/hooks';
import { isInvitedUser } from '@/core/selectors';
import { AppStrings } from '@/i18n';
import { pushRoute } from '@/kit';
import { AddLink } from './AddLink';

export function AddSocialAccount() {
  const mayAdd = useAppSelector(state => isInvitedUser(state) && state.users.userProfile?.post_actions);
  if (!mayAdd) return null;

  // Networks that are still open beneath a push message may be for another workspace.
  return <AddLink title={AppStrings.DRAWER_ADD_SOCIAL_ACCOUNT} onPress={() => pushRoute('AccountsNavigation')} />;
}
