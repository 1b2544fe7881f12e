import { useEffect } from 'react';
import { getLabelsForType } from '@/core/actions/labels';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { labelsType } from '@/foundation/tables/labels';

/** Loads the labels of the workspace's media, and again after a switch: a notification makes one under an open library. */
export function useMediaLabels() {
  const dispatch = useAppDispatch();
  const workspaceId = useAppSelector(({ auth }) => auth.workspaceId?.toString());

  useEffect(() => {
    if (workspaceId) void dispatch(getLabelsForType(labelsType.medium));
  }, [dispatch, workspaceId]);
}
