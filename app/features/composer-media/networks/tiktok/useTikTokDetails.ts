import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { getVersion, updateTikTokOptions } from '@/features/composer-state';
import { correctionsOf, type TikTokDetails } from './tikTokRules';

/** TikTok's options and what the account allows. While its page is the edited one, they are kept in agreement. */
export function useTikTokDetails() {
  const dispatch = useAppDispatch();
  const details = useAppSelector(state => getVersion(state, 'tiktok').details);
  const info = useAppSelector(
    state => state.newPost.selectedAccounts.find(({ provider }) => provider === 'tiktok')?.creator_info,
  );
  const editMode = useAppSelector(state => state.newPost.editMode);
  // The action writes into the edited version, whichever that is.
  const isEdited = useAppSelector(state => state.newPost.customizingProvider === 'tiktok');

  useEffect(() => {
    if (!isEdited) return;
    for (const [option, value] of Object.entries(correctionsOf(details, info, editMode))) {
      dispatch(updateTikTokOptions(value, option as keyof TikTokDetails));
    }
  }, [dispatch, isEdited, details, info, editMode]);

  return { details: details ?? {}, info };
}
