import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { useAppDispatch, useAppSelector, type RootState } from '@/core/hooks';
import { succeeded } from '@/core/request';
import { onReturn } from '@/device/appState';
import type { HomeWidget } from '@/foundation/records';
import { useNow, useTime } from '@/foundation/time';
import { useRetryOnline } from '@/kit';
import { expectsFigures } from './homeFigures';
import { isIncomplete, loadFigures, loadRecent, loadSections, takeAhead } from './loads';

/** Leaves time for requests that follow the loads, so that on a fast network no section shows grey shapes first. */
const GRACE_TIME = 100;
/** How long the home waits, after the loads, for the answers that decide which sections the first screen has. */
const LONGEST_GRACE = 1500;

/** One by one, these sections would push those below them away from the finger. */
const awaitsFirstSections = (state: RootState) =>
  (state.accounts.getAccountsLoading && !expectsFigures(state)) ||
  state.drafts.draftsLoading ||
  state.posts.scheduledPostsLoading;

/**
 * Everything is loaded once, and again with each pull to reload. What changes with every new post is also loaded at
 * each return to the screen or to the app, and the figures whenever they are outdated. If a load has failed, the next
 * return loads everything.
 */
export function useDashboardLoads() {
  const dispatch = useAppDispatch();
  const [hasLoaded, setHasLoaded] = useState(false);
  const [isShown, setIsShown] = useState(false);
  const isWaiting = useAppSelector(awaitsFirstSections);
  if (hasLoaded && !isWaiting && !isShown) setIsShown(true);
  const [thingsToDo, setThingsToDo] = useState<HomeWidget[]>([]);

  const showRecent = ({ posts, thingsToDo: things } = dispatch(loadRecent)) =>
    Promise.all([
      posts,
      things.then(result => {
        if (succeeded(result)) setThingsToDo(result.payload.data.widgets ?? []);
      }),
    ]);

  const reload = () => Promise.all([dispatch(loadSections), showRecent()]);

  useEffect(() => {
    void (dispatch(takeAhead('sections')) ?? dispatch(loadSections)).then(() => {
      setTimeout(() => setHasLoaded(true), GRACE_TIME);
      setTimeout(() => setIsShown(true), LONGEST_GRACE);
    });
  }, [dispatch]);

  const isFocused = useIsFocused();
  const comeBack = useEffectEvent(() => {
    // Takes the early load even while another screen is in front: once the user comes here, it would be outdated.
    const first = dispatch(takeAhead('recent'));
    if (isFocused) void (first || !isIncomplete.get() ? showRecent(first) : reload());
  });
  useEffect(() => comeBack(), [isFocused]);
  useEffect(() => onReturn(() => comeBack()), []);

  // Reloads when the connection returns. But a network that waits for a sign-in, or lets nothing through, never counts
  // as offline: then `comeBack` loads again what has failed.
  const needsReload = useSyncExternalStore(isIncomplete.subscribe, isIncomplete.get);
  useRetryOnline(needsReload ? reload : undefined);

  const changes = useAppSelector(({ analytics }) => analytics.renewals + analytics.changedCompetitors);
  // The figures end with yesterday.
  const basis = `${changes} ${useTime().dayKey(useNow())}`;
  const [firstBasis] = useState(basis);
  useEffect(() => {
    if (basis !== firstBasis) void dispatch(loadFigures);
  }, [dispatch, basis, firstBasis]);

  return { isLoading: !isShown, thingsToDo, reload };
}
