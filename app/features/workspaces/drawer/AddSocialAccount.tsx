import { useAppSelector } from '@/core/hooks';
import { isInvitedUser } from '@/core/selectors';
import { AppStrings } from '@/i18n';
import { pushRoute } from '@/kit';
import { AddLink } from './AddLink';

export function AddSocialAccount() {
  const mayAdd = useAppSelector(state => isInvitedUser(state) && state.users.userProfile?.post_actions);
  if (!mayAdd) return null;

  // Not `navigate`: beneath a push message's screen, the networks may still be open for another workspace.
  return <AddLink title={AppStrings.DRAWER_ADD_SOCIAL_ACCOUNT} onPress={() => pushRoute('AccountsNavigation')} />;
}
