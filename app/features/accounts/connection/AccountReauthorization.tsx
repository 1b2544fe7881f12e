import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { getAccounts, reauthorizeAccount } from '@/core/actions/accounts';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/hooks';
import { succeeded } from '@/core/request';
import { inWorkspace } from '@/core/whichWorkspace';
import type { Account } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { spacing } from '@/foundation/theme';
import { withinTime } from '@/foundation/utils/withinTime';
import { AppStrings, useTranslation } from '@/i18n';
import { LiveText, OutcomeMark, PopUp, type Outcome, type RouteProps } from '@/kit';
import type { AccountsRoutes } from '../routes';
import { changeAccounts } from './steps';

const OUTCOME_DURATION = 2000;
/** The pop-up has no button, so without a limit a request that hangs would lock the whole app. */
const LONGEST_WAIT = 60_000;

const texts = {
  pending: AppStrings.ACCOUNTS_REAUTHORIZING_NAME,
  succeeded: AppStrings.ACCOUNTS_SUCCESSFULLY_REAUTHORIZED_NAME,
  failed: AppStrings.ACCOUNTS_FAILED_TO_REAUTHORIZE_NAME,
};

type Link = AccountsRoutes['AccountReauthorization'];

/** Finds the account in its own workspace, if a tapped reminder has led to another one. */
const findElsewhere =
  ({ accountId, workspaceId }: Link): AppThunk<Promise<Account | undefined>> =>
  async dispatch => {
    const result = await dispatch(inWorkspace(workspaceId, getAccounts(true)));
    return succeeded(result) ? result.payload.data.find(({ id }) => sameId(id, accountId)) : undefined;
  };

/** Hands a network's answer to the service, tells how it went and closes itself. */
export function AccountReauthorization({ navigation, route }: RouteProps<'AccountReauthorization'>) {
  // Closes this very route: a push message may have opened another one above it.
  const close = () => navigation.dispatch({ ...StackActions.pop(), target: navigation.getState().key });
  return <Report key={route.params.code} link={route.params} onClosed={close} />;
}

function Report({ link, onClosed }: { link: Link; onClosed: () => void }) {
  const dispatch = useAppDispatch();
  const { translate } = useTranslation();
  const found = useAppSelector(state => state.accounts.accounts.find(({ id }) => sameId(id, link.accountId)));
  const [account, setAccount] = useState(found);
  const [outcome, setOutcome] = useState<Outcome>('pending');
  const [isVisible, setIsVisible] = useState(true);

  function reauthorize(account: Account | undefined) {
    setAccount(account);
    if (!account) return false;
    const { code, scope, state } = link;
    // The link tells whether the user went through Facebook this time. The account may have been connected otherwise.
    const isThroughFacebook = account.provider === 'instagram' && link.instagram_api !== 'true';
    const provider = isThroughFacebook ? 'facebook' : account.provider;
    const request = reauthorizeAccount({ accountId: account.id, provider, type: account.type, code, scope, state });
    return dispatch(changeAccounts(link.workspaceId, request));
  }

  const send = useEffectEvent(() => {
    const search = found ? Promise.resolve(found) : dispatch(findElsewhere(link));
    void withinTime(LONGEST_WAIT, search.then(reauthorize)).then(isDone => setOutcome(isDone ? 'succeeded' : 'failed'));
  });
  useEffect(() => send(), []);

  useEffect(() => {
    if (outcome === 'pending') return undefined;
    const timer = setTimeout(() => setIsVisible(false), OUTCOME_DURATION);
    return () => clearTimeout(timer);
  }, [outcome]);

  return (
    <PopUp
      isVisible={isVisible}
      onHidden={onClosed}
      label={translate(AppStrings.SOCIAL_ACCOUNT_ACTIONS_REAUTHORIZE)}
      style={styles.content}
    >
      <OutcomeMark outcome={outcome} />
      <LiveText variant="h2" align="center" role="status">
        {translate(texts[outcome], { name: account?.name }).trim()}
      </LiveText>
    </PopUp>
  );
}

const styles = StyleSheet.create({ content: { paddingVertical: spacing.xxl } });
