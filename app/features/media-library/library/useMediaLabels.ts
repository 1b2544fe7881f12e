import { useEffect, useRef } from 'react';
import { getLabelsForType } from '@/core/actions/labels';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { labelsType } from '@/foundation/tables/labels';
import { withinTime } from '@/foundation/utils/withinTime';

/** How long the first files wait for the label chips above them, which would push them down. */
const GRACE = 1500;

/**
 * Loads the labels of the workspace's media, again whenever a notification switches the workspace under an open
 * library. Returns that load for content that wants to appear together with the labels.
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
