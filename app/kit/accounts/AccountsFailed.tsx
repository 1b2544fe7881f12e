import { View } from 'react-native';
import { getAccounts } from '@/core/actions/accounts';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { AppStrings, useTranslation } from '@/i18n';
import { FailedState } from '../states/FailedState';

interface Props {
  /** False where the accounts have a screen's height to themselves. */
  compact?: boolean;
}

/** In the place of the workspace's accounts where there are none: offers to load them anew, if that has failed. */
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
