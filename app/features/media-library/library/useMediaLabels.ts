import { useEffect, useRef } from 'react';
import { getLabelsForType } from '@/core/actions/labels';
import { useAppDispatch, useAppSelector, type RootState } from '@/core/hooks';
import { labelsType } from '@/foundation/tables/labels';

/** One of them has been changed or deleted in the label dialog. */
const areOutdated = ({ labels: { labels: all, medium } }: RootState) =>
  all !== undefined &&
  Boolean(
    medium?.some(({ id, name, color }) => !all.some(one => one.id === id && one.name === name && one.color === color)),
  );

/**
 * Loads the labels of the workspace's media, and again after a switch: a notification makes one under an open library.
 * Gives that load to whoever wants to appear with them.
 */
export function useMediaLabels() {
  const dispatch = useAppDispatch();
  const workspaceId = useAppSelector(({ auth }) => auth.workspaceId?.toString());
  const isOutdated = useAppSelector(areOutdated);
  const load = useRef<Promise<unknown>>(undefined);

  useEffect(() => {
    load.current = workspaceId ? dispatch(getLabelsForType(labelsType.medium)) : undefined;
  }, [dispatch, workspaceId]);

  useEffect(() => {
    if (isOutdated) void dispatch(getLabelsForType(labelsType.medium));
  }, [dispatch, isOutdated]);

  return load;
}
