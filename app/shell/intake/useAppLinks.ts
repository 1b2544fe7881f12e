import { useEffect, useEffectEvent } from 'react';
import { followToWorkspace } from '@/core/actions/workspaceLoads';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/hooks';
import { onIncomingLink } from '@/device/links';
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
    // A tapped reminder may have led away from where this was begun.
    if (workspaceId) void dispatch(followToWorkspace(workspaceId, open));
    else open();
  };

/** Links that arrive while the app runs. The one that launched it answers no session of this run. */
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
