import { useEffect, useRef } from 'react';
import { getLabelsForType } from '@/core/actions/labels';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { labelsType } from '@/foundation/tables/labels';
import { withinTime } from '@/foundation/utils/withinTime';

/** How long the first files wait for the label chips above them, which would push them down. */
const GRACE = 1500;

/**
 * Loads the labels of the workspace's media, and again after a switch: a notification makes one under an open library.
 * Gives that load to whoever wants to appear with them.
 */
export function useMediaLabels() {
  const dispatch = useAppDispatch();
  const workspaceId = useAppSelector(({ auth }) => auth.workspaceId?.toString());
  const load = useRef<Promise<unknown>>(undefined);

  useEffect(() => {
    load.current = workspaceId ? withinTime(GRACE, dispatch(getLabelsForType(labelsType.medium))) : undefined;
  }, [dispatch, workspaceId]);

  return load;
}
