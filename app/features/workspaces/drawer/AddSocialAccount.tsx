import { useNavigation } from '@react-navigation/native';
import { useAppSelector } from '@/core/hooks';
import { isInvitedUser } from '@/core/selectors';
import { AppStrings } from '@/i18n';
import { AddLink } from './AddLink';

export function AddSocialAccount() {
  const navigation = useNavigation();
  const mayAdd = useAppSelector(state => isInvitedUser(state) && state.users.userProfile?.post_actions);
  if (!mayAdd) return null;

  return (
    <AddLink title={AppStrings.DRAWER_ADD_SOCIAL_ACCOUNT} onPress={() => navigation.navigate('AccountsNavigation')} />
  );
}
