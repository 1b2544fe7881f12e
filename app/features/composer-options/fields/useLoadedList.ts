import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch } from '@/core/hooks';
import { failed, succeeded, type HttpAnswer, type Result } from '@/core/request';
import { explainRefusal } from '@/features/composer-state';

export type LoadedList<Entry> = ReturnType<typeof useLoadedList<Entry>>;

/**
 * What an option offers for the post's accounts. It is loaded once, when the option's screen shows. If there is no
 * `list` and `isLoading` is false, the load has failed.
 */
export function useLoadedList<Entry>(load: () => Promise<Result<HttpAnswer<Entry[]>, undefined>>) {
  const dispatch = useAppDispatch();
  const [outcome, setOutcome] = useState<{ list?: Entry[]; error?: string }>();

  const reload = () =>
    load().then(async result =>
      setOutcome({
        list: succeeded(result) ? result.payload.data : undefined,
        error: failed(result) ? await dispatch(explainRefusal(result)) : undefined,
      }),
    );

  const loadFirst = useEffectEvent(reload);
  useEffect(() => void loadFirst(), []);

  return { isLoading: !outcome, list: outcome?.list, error: outcome?.error, reload };
}
