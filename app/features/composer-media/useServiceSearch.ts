import { useEffect } from 'react';
import { errorTexts, failed, firstError, succeeded, type HttpAnswer, type Result } from '@/core/request';
import { showError } from '@/foundation/banners';
import { useSearch } from '@/kit';

export interface ServiceSearch<Entry> {
  delay: number;
  ask: (term: string) => Promise<Result<HttpAnswer<Entry[]>, undefined>>;
  /** The banner of a refusal names all its reasons, and not only the first. */
  showsAllErrors?: boolean;
}

/** Searches the service while the user types. A failure shows a banner, and leaves no results of an earlier text. */
export function useServiceSearch<Entry>({ delay, ask, showsAllErrors }: ServiceSearch<Entry>) {
  const { answer, ...search } = useSearch({ delay, ask });

  useEffect(() => {
    if (!failed(answer)) return;
    const reasons = showsAllErrors ? errorTexts(answer.payload?.data).join('\n') : '';
    showError(reasons || firstError(answer));
  }, [answer, showsAllErrors]);

  return { ...search, results: succeeded(answer) ? answer.payload.data : undefined, hasFailed: failed(answer) };
}
