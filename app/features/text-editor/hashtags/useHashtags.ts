import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { failed, firstError } from '@/core/request';
import { clearHashtags, getHashtags } from '@/features/composer-state';
import type { HashtagSuggestion, Provider } from '@/foundation/records';
import { type Subject, subjectOf } from './subjectOf';

/** Asks about the post at once, and about keywords on demand. */
export function useHashtags(provider: Provider | undefined) {
  const dispatch = useAppDispatch();
  const hashtags = useAppSelector(state => state.newPostOptions.hashtags);
  const version = useAppSelector(
    ({ newPost }) =>
      newPost.customizations[newPost.customizing ? (provider ?? newPost.customizingProvider) : 'default'],
  );
  const [subject, ask] = useState(() => subjectOf(version));
  const [outcome, setOutcome] = useState<{ subject: Subject; failure?: string }>();
  // The records themselves: a hashtag that a later answer names again is another record, and is offered again.
  const [taken, setTaken] = useState<HashtagSuggestion[]>([]);

  useEffect(() => {
    if (!subject) return;
    void dispatch(getHashtags(subject.text, subject.image)).then(result => {
      if (result) setOutcome({ subject, failure: failed(result) ? firstError(result) : undefined });
    });
  }, [dispatch, subject]);

  useEffect(() => () => void dispatch(clearHashtags()), [dispatch]);

  return {
    subject,
    /** Each new object is a new question. */
    ask,
    isLoading: subject !== outcome?.subject,
    failure: outcome?.failure,
    hasFound: Boolean(outcome && hashtags?.length),
    offered: hashtags?.filter(hashtag => !taken.includes(hashtag)) ?? [],
    take: (hashtag: HashtagSuggestion) => setTaken(earlier => [...earlier, hashtag]),
  };
}
