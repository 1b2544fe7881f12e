import { useEffect } from 'react';
import { useAppDispatch, useAppSelector, type RootState } from '@/core/hooks';
import { newPostCorrectDetails } from '@/features/composer-state';
import { charLimit } from '@/foundation/tables/limits';
import { getTwitterOrMastodonTextLength, markupToPlainText } from '@/foundation/text';

/** The kind that X's version lacks for the length of its text. Nothing if the user has picked one. */
function getMissingKind({ newPost }: RootState) {
  const { customizingProvider, selectedAccounts, customizations, chosenKinds } = newPost;
  const { twitter } = customizations;
  const isPremium = selectedAccounts.some(({ type, premium }) => type === 'twitter' && premium);
  if (customizingProvider !== 'twitter' || !twitter || !isPremium || chosenKinds.twitter) return undefined;

  const isLong =
    getTwitterOrMastodonTextLength('twitter', markupToPlainText(twitter.text), customizations) > charLimit().twitter;
  if (isLong === (twitter.details?.type === 'long_post')) return undefined;
  return isLong ? 'long_post' : 'post';
}

/** Switches a premium account between post and long post by the text's length, until the user picks one of them. */
export function useAutomaticLongPost() {
  const dispatch = useAppDispatch();
  const kind = useAppSelector(getMissingKind);

  useEffect(() => {
    if (kind) dispatch(newPostCorrectDetails({ type: kind }, 'twitter'));
  }, [dispatch, kind]);
}
