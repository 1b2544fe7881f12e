import { useEffect, useEffectEvent, useState } from 'react';
import { failed, firstError, succeeded, type HttpAnswer, type Result } from '@/core/request';

export type LoadedList<Entry> = ReturnType<typeof useLoadedList<Entry>>;

/** Loads once, when its screen shows. If there is no `list` and `isLoading` is false, the load has failed. */
export function useLoadedList<Entry>(load: () => Promise<Result<HttpAnswer<Entry[]>, undefined>>) {
  const [outcome, setOutcome] = useState<{ list?: Entry[]; error?: string }>();

  const reload = () =>
    load().then(result =>
      setOutcome({
        list: succeeded(result) ? result.payload.data : undefined,
        error: failed(result) ? firstError(result) : undefined,
      }),
    );

  const loadFirst = useEffectEvent(reload);
  useEffect(() => void loadFirst(), []);

  return { isLoading: !outcome, list: outcome?.list, error: outcome?.error, reload };
}
