import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { AppStrings } from '@/i18n';
import { removeAccount } from '../actions';
import { useChosenAccount } from '../chosenAccount';
import { DangerSection } from './DangerSection';

const texts = {
  title: AppStrings.SETTINGS_REMOVE_SOCIAL_ACCOUNT,
  description: AppStrings.SETTINGS_REMOVE_SOCIAL_ACCOUNT_DESCRIPTION,
  link: AppStrings.SETTINGS_REMOVE_SOCIAL_ACCOUNT,
  question: AppStrings.SOCIAL_ACCOUNTS_DELETE_SOCIAL_ACCOUNT,
  warning: AppStrings.SOCIAL_ACCOUNTS_DELETE_SOCIAL_ACCOUNT_WARNING,
  agreement: AppStrings.SETTINGS_AGREE_TO_REMOVE_THIS_SOCIAL_ACCOUNT,
  action: AppStrings.PLACEHOLDERS_REMOVE,
};

/** The pop-up, and the section that opens it. Once the account is gone, its settings close by themselves. */
export function DeleteSocialAccountModal() {
  const dispatch = useAppDispatch();
  const { account } = useChosenAccount();
  const isRunning = useAppSelector(state => state.accounts.deleteAccountLoading);

  return <DangerSection texts={texts} onConfirm={() => dispatch(removeAccount(account))} isRunning={isRunning} />;
}
