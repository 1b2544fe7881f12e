import { FormScreen } from '@/kit';
import { UserAccountActions } from '../components/UserAccountActions';
import { UserAccountInfo } from '../components/UserAccountInfo';

export function AccountScreen() {
  return (
    <FormScreen>
      <UserAccountInfo />
      <UserAccountActions />
    </FormScreen>
  );
}
