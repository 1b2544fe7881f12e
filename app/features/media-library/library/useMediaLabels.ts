import { useEffect } from 'react';
import { getLabelsForType } from '@/core/actions/labels';
import { useAppDispatch, useAppSelector, type RootState } from '@/core/hooks';
import { labelsType } from '@/foundation/tables/labels';

/** One of them has been changed or deleted in the label dialog. */
const areOutdated = ({ labels: { labels: all, medium } }: RootState) =>
  all !== undefined &&
  Boolean(
    medium?.some(({ id, name, color }) => !all.some(one => one.id === id && one.name === name && one.color === color)),
  );

/** Loads the labels of the workspace's media, and again after a switch: a notification makes one under an open library. */
export function useMediaLabels() {
  const dispatch = useAppDispatch();
  const workspaceId = useAppSelector(({ auth }) => auth.workspaceId?.toString());
  const isOutdated = useAppSelector(areOutdated);

  useEffect(() => {
    if (workspaceId) void dispatch(getLabelsForType(labelsType.medium));
  }, [dispatch, workspaceId]);

  useEffect(() => {
    if (isOutdated) void dispatch(getLabelsForType(labelsType.medium));
  }, [dispatch, isOutdated]);
}
