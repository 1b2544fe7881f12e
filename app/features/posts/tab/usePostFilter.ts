import { useEffect, useState } from 'react';
import { resetFilters, setPostFilters } from '@/core/actions/filters';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { defaultPostsFilters, type PostFilters } from '@/foundation/tables/postFilters';
import type { RouteProps } from '@/kit';
import { readShowTimeslots } from '../filter/showTimeslots';

/** The tab's filter and its timeslot switch, both of which outlast a restart. */
export function usePostFilter({ route, navigation }: RouteProps<'PostsTab'>) {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(state => state.filters.postFilters);
  const [timeslotVisible, setTimeslotVisible] = useState(true);
  const applyFilter = route.params?.applyFilter;

  // Early versions stored the state's name as a text, not as a key.
  const isOutdated = !stored?.state?.name?.includes('.');
  useEffect(() => {
    if (isOutdated) dispatch(resetFilters());
  }, [dispatch, isOutdated]);

  useEffect(() => void readShowTimeslots().then(setTimeslotVisible), []);

  useEffect(() => {
    if (!applyFilter) return;
    dispatch(setPostFilters({ ...defaultPostsFilters, state: applyFilter }));
    navigation.setParams({ applyFilter: null });
  }, [dispatch, navigation, applyFilter]);

  const filter = isOutdated ? defaultPostsFilters : stored;

  const onFilterSelected = (chosen: PostFilters) => {
    void readShowTimeslots().then(setTimeslotVisible);
    dispatch(setPostFilters(chosen));
  };

  const openFilterScreen = () => navigation.navigate('FilterScreen', { filter, onFilterSelected });

  return { filter, timeslotVisible, onFilterSelected, openFilterScreen };
}
