import { useState } from 'react';
import { postNow } from '@/core/actions/posts';
import { useAppDispatch } from '@/core/hooks';
import { failed, firstError, isUncertain, succeeded } from '@/core/request';
import { showError } from '@/foundation/banners';
import type { Post } from '@/foundation/records';
import { useOverlay } from '@/kit';

const READING_TIME = 3000;
const ERROR_TIME = 5000;

/** Publishes at once behind a progress card, which shows the outcome for a moment and then closes. */
export function usePostNow({ id, state }: Post, onPublished: () => void) {
  const dispatch = useAppDispatch();
  const popUp = useOverlay();
  const [progress, setProgress] = useState({ loading: true, failures: false });

  async function publish() {
    setProgress({ loading: true, failures: false });
    popUp.open();
    const result = await dispatch(postNow(id, state));
    // Dropped: the user has signed out.
    if (!result) return popUp.hide();

    // The card has no text for a post that may or may not have gone out.
    if (!isUncertain(result)) {
      setProgress({ loading: false, failures: !succeeded(result) || Boolean(result.payload.payload?.[0]?.failure) });
      await new Promise(resolve => setTimeout(resolve, READING_TIME));
    }
    await popUp.close();
    if (failed(result)) showError(firstError(result), undefined, ERROR_TIME);
    else onPublished();
  }

  return { publish, progress, popUp: popUp.props };
}
