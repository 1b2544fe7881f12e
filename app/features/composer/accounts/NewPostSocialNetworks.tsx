import { useEffect } from 'react';
import { shallowEqual } from 'react-redux';
import { useAppDispatch, useAppSelector, type RootState } from '@/core/hooks';
import { getSelectedAccountsSelector } from '@/features/composer-state';
import { versionEntries } from '@/foundation/rules/versions';
import { NoAccounts, SocialNetworks, type PostProblems } from '@/kit';
import { selectOnlyAccount, toggleAccount } from './selection';

function getProblems({ newPost }: RootState): PostProblems {
  const { failures, selectedAccounts, customizations, mediaFailures, textWarnings } = newPost;
  return { failures, selectedAccounts, customizations, mediaFailures, textWarnings };
}

const kindsOf = ({ customizations }: PostProblems) =>
  versionEntries(customizations).flatMap(([, { type, details }]) => [type, details?.type]);

/** Of the versions only the types and kinds count, so that typing doesn't draw the accounts anew. */
const giveSameMarks = (one: PostProblems, other: PostProblems) =>
  shallowEqual({ ...one, customizations: null }, { ...other, customizations: null }) &&
  shallowEqual(kindsOf(one), kindsOf(other));

/** The accounts that the post goes to. A saved post shows only its own account, which cannot be changed. */
export function NewPostSocialNetworks({ orientation }: { orientation: 'horizontal' | 'vertical' }) {
  const dispatch = useAppDispatch();
  const offered = useAppSelector(getSelectedAccountsSelector);
  const editMode = useAppSelector(state => state.newPost.editMode);
  const search = useAppSelector(state => state.newPost.searchAccountsValue);
  const postsLoading = useAppSelector(state => state.posts.postsLoading);
  const problems = useAppSelector(getProblems, giveSameMarks);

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
