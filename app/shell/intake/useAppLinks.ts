import { useEffect, useEffectEvent } from 'react';
import { followToWorkspace } from '@/core/actions/workspaceLoads';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/hooks';
import { onIncomingLink } from '@/device/links';
import { findComposer } from '@/features/composer-state/keptPost';
import { showError } from '@/foundation/banners';
import { sameId } from '@/foundation/rules/ids';
import { AppStrings, translate } from '@/i18n';
import { navigate } from '@/kit';
import { completeSocialSignIn } from './completeSocialSignIn';
import { deeplinking, type LinkTarget } from './deeplinking';
import { useWhenFree } from './useWhenFree';

const follow =
  ({ kind, params, workspaceId }: LinkTarget): AppThunk =>
  (dispatch, getState) => {
    if (kind === 'login') return void dispatch(completeSocialSignIn(params));
    // A link that had to wait may have outlived its session.
    if (!getState().auth.isSignedIn) return;
    if (kind === 'reconnect') return navigate('AccountReauthorization', { ...params, workspaceId });
    const open = () => navigate('AddNewAccountScreen', params);
    if (!workspaceId || sameId(workspaceId, getState().auth.workspaceId)) return open();
    // A tapped reminder has switched the workspace since. Switching back would cost an open post its accounts.
    if (findComposer()) return showError(translate(AppStrings.SOCIAL_ACCOUNTS_OFFER_FAILED));
    void dispatch(followToWorkspace(workspaceId, open));
  };

/** Follows links that arrive while the app runs. The one that launched it can't answer a session of this run. */
export function useAppLinks(isHeldBack: boolean) {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(state => Boolean(state.auth.isSignedIn));
  const whenFree = useWhenFree(isHeldBack);

  const onLink = useEffectEvent((url: string) => {
    const target = deeplinking(url, isSignedIn);
    if (target) whenFree(() => dispatch(follow(target)));
  });

  useEffect(() => onIncomingLink(url => onLink(url)), []);
}
