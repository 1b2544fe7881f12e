import { useEffect } from 'react';
import { useAppDispatch, useAppSelector, type RootState } from '@/core/hooks';
import { getSelectedAccountsSelector } from '@/features/composer-state';
import { unusableMedia } from '@/foundation/rules/mediaProblems';
import { isSame } from '@/foundation/utils/isSame';
import { NoAccounts, SocialNetworks, type PostProblems } from '@/kit';
import { selectOnlyAccount, toggleAccount } from './selection';

/** Compared by its content, so that typing doesn't draw the accounts anew. */
const getProblems = ({ newPost }: RootState): PostProblems => ({
  failures: newPost.failures?.map(({ account_id }) => account_id) ?? [],
  mediaFailures: unusableMedia(newPost).map(({ network }) => network),
  textWarnings: newPost.textWarnings,
});

/** The accounts that the post goes to. A saved post shows only its own account, which cannot be changed. */
export function NewPostSocialNetworks({ orientation }: { orientation: 'horizontal' | 'vertical' }) {
  const dispatch = useAppDispatch();
  const offered = useAppSelector(getSelectedAccountsSelector);
  const editMode = useAppSelector(state => state.newPost.editMode);
  const search = useAppSelector(state => state.newPost.searchAccountsValue);
  const postsLoading = useAppSelector(state => state.posts.postsLoading);
  const problems = useAppSelector(getProblems, isSame);

  // A share can open the composer before the accounts have come.
  const hasAccounts = offered.length > 0;
  useEffect(() => {
    if (hasAccounts) dispatch(selectOnlyAccount());
  }, [dispatch, hasAccounts]);

  if (!hasAccounts) return <NoAccounts isList={orientation === 'vertical'} />;
  return (
    <SocialNetworks
      orientation={orientation}
      accounts={editMode ? offered.filter(({ selected }) => selected) : offered}
      problems={problems}
      isDisabled={postsLoading}
      searchAccountsValue={search}
      onAccountSelect={account => dispatch(toggleAccount(account))}
    />
  );
}
