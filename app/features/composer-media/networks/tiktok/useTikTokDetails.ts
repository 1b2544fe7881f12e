import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getVersion, newPostCorrectDetails } from '@/features/composer-state';
import { correctionsOf } from './tikTokRules';

/** TikTok's options and what the account allows. While its page is the edited one, they are kept in agreement. */
export function useTikTokDetails() {
  const dispatch = useAppDispatch();
  const details = useAppSelector(state => getVersion(state, 'tiktok').details);
  const info = useAppSelector(
    state => state.newPost.selectedAccounts.find(({ provider }) => provider === 'tiktok')?.creator_info,
  );
  const editMode = useAppSelector(state => state.newPost.editMode);
  // A page out of sight must not write: the common version takes over whatever is written last.
  const isEdited = useAppSelector(state => state.newPost.customizingProvider === 'tiktok');

  useEffect(() => {
    if (!isEdited) return;
    const corrections = correctionsOf(details, info, editMode);
    if (Object.keys(corrections).length > 0) dispatch(newPostCorrectDetails(corrections, 'tiktok'));
  }, [dispatch, isEdited, details, info, editMode]);

  return { details: details ?? {}, info };
}
