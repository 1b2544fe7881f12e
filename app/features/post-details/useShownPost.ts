import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { getAccounts } from '@/core/actions/accounts';
import { getPost, postsSetShouldRefreshPost } from '@/core/actions/posts';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { failed, firstError, isOutage, succeeded, wentThrough } from '@/core/request';
import { useFormWorkspace } from '@/core/whichWorkspace';
import { accountFromId } from '@/foundation/rules/accounts';
import { sameId } from '@/foundation/rules/ids';
import type { PostRouteParams } from './routes';

/**
 * The post of a route, with its account. Every answer about the post updates it, whoever asked. With `needsAccount`, a
 * load also fetches an account that the app doesn't know yet.
 */
export function useShownPost(params: PostRouteParams, { needsAccount = false } = {}) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const postId = params.post ? params.post.id : params.postId;
  // The accounts of the post's workspace, even after a tapped reminder has switched to another one.
  const { isCurrent, send } = useFormWorkspace();
  const currentAccounts = useAppSelector(state => state.accounts.accounts);
  const [accounts, setAccounts] = useState(currentAccounts);
  if (isCurrent && accounts !== currentAccounts) setAccounts(currentAccounts);
  const [record, setRecord] = useState(params.post);
  const [ended, setEnded] = useState<{ failure?: string }>();

  // A coming run has the id of its recycling post, which must not take its place.
  const isComingRun = params.post?.isComingRun;
  const changed = useAppSelector(({ posts }) =>
    !isComingRun && sameId(posts.shouldRefreshPost?.id, postId) ? posts.shouldRefreshPost : null,
  );
  if (changed && changed !== record) setRecord(changed);
  useEffect(() => {
    if (changed) dispatch(postsSetShouldRefreshPost());
  }, [changed, dispatch]);

  const load = (isSilent: boolean) =>
    send(getPost(postId)).then(async result => {
      if (succeeded(result)) {
        setRecord(result.payload.data);
        const isKnown = accountFromId(accounts, result.payload.data.account_id);
        if (!needsAccount || isKnown) return;
        const loaded = await send(getAccounts());
        if (wentThrough(loaded)) setAccounts(loaded.payload.data);
        return;
      }
      setEnded({ failure: failed(result) ? firstError(result) : undefined });
      // While the service can't be reached, the screen keeps its post, and a half-written note under it.
      const isOver = failed(result) && (!record || !isOutage(result.payload));
      if (isOver || !isSilent) wentThrough(result);
      if (isOver && navigation.isFocused()) navigation.goBack();
    });

  // A post that comes with the route is shown at once; this load corrects it if it has changed since. Each return to
  // the app brings a new profile, and loads the post again, so that nobody approves an outdated one.
  const profile = useAppSelector(state => state.users.userProfile);
  const loadLatest = useEffectEvent(() => (isComingRun ? undefined : load(record !== undefined)));
  useEffect(() => void loadLatest(), [profile]);

  const account = accountFromId(accounts, record?.account_id) ?? params.post?.account;
  return {
    postId,
    post: record && { ...record, account },
    ended,
    reload: async () => (isComingRun ? undefined : load(false)),
  };
}
