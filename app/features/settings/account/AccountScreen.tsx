import { FormScreen } from '@/kit';
import { UserAccountActions } from './UserAccountActions';
import { UserAccountInfo } from './UserAccountInfo';

export function AccountScreen() {
  return (
    <FormScreen>
      <UserAccountInfo />
      <UserAccountActions />
    </FormScreen>
  );
}
