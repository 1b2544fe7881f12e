import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { useAppDispatch } from '@/core/hooks';
import type { useQuestion } from '../tab/useQuestion';
import { overviewLoader } from './overviewLoader';

/** Loads the overview, anew for each question. */
export function useOverview({ key, ask, account }: ReturnType<typeof useQuestion>) {
  const dispatch = useAppDispatch();
  // Made while drawing, so that no frame shows the former figures under the new header.
  const [current, setCurrent] = useState(() => ({ key, loader: overviewLoader(dispatch) }));
  if (current.key !== key) setCurrent({ key, loader: overviewLoader(dispatch) });
  const { loader } = current;

  const reload = () => loader.getAllData(ask(), account?.type);
  const load = useEffectEvent(reload);
  useEffect(() => {
    void load();
    return loader.stop;
  }, [loader]);

  return { ...useSyncExternalStore(loader.state.subscribe, loader.state.get), reload };
}
