import { useAppDispatch } from '@/core/hooks';
import { AppStrings } from '@/i18n';
import { Button, FormScreen, Text, type RouteProps } from '@/kit';
import { askAndRemoveAccount } from '../settings/actions';

export function AccountProfileScreen({ navigation, route }: RouteProps<'AccountProfileScreen'>) {
  const dispatch = useAppDispatch();
  const { account } = route.params;

  const remove = async () => {
    if ((await dispatch(askAndRemoveAccount(account))) && navigation.isFocused()) navigation.goBack();
  };

  return (
    <FormScreen>
      <Text variant="title">{account.name}</Text>
      <Button buttonType="destructive" title={AppStrings.ACCOUNTS_DELETE_ACCOUNT} onPress={remove} />
    </FormScreen>
  );
}
