import { View } from 'react-native';
import { getAccounts } from '@/core/actions/accounts';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { AppStrings, useTranslation } from '@/i18n';
import { FailedState } from '../states/FailedState';

interface Props {
  /** False where the accounts have a screen's height to themselves. */
  compact?: boolean;
}

/** Stands in for the workspace's accounts if loading them has failed: offers to try again. Otherwise draws nothing. */
export function AccountsFailed({ compact = true }: Props) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const hasLoadFailed = useAppSelector(state => state.accounts.hasLoadFailed);
  if (!hasLoadFailed) return null;

  return (
    <View>
      <FailedState
        compact={compact}
        message={translate(AppStrings.APP_REQUEST_FAILED)}
        onRetry={() => dispatch(getAccounts())}
      />
    </View>
  );
}
