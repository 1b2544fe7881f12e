import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { succeeded } from '@/core/request';
import { onReturn } from '@/device/appState';
import type { HomeWidget } from '@/foundation/records';
import { useRetryOnline } from '@/kit';
import {
  areFiguresOutdated,
  isIncomplete,
  loadArticlesAhead,
  loadFigures,
  loadRecent,
  loadSections,
  takeAhead,
} from './loads';
import { nextStage, type Stage } from './stage';

/** Leaves time for requests that follow the loads, so that on a fast network no section shows grey shapes first. */
const GRACE_TIME = 100;
/** How long the home waits, after the loads, for the answers that decide which sections it has. */
const LONGEST_GRACE = 1500;

/**
 * Everything is loaded once, and again with each pull to reload. What changes with every new post is also loaded at
 * each return to the screen or to the app, and the figures whenever they are outdated. If a load has failed, the next
 * return loads everything.
 */
export function useDashboardLoads() {
  const dispatch = useAppDispatch();
  const [stage, setStage] = useState<Stage>('loading');
  const next = useAppSelector(state => nextStage(stage, state));
  if (next !== stage) setStage(next);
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
    dispatch(loadArticlesAhead());
    void (dispatch(takeAhead('sections')) ?? dispatch(loadSections)).then(() => {
      setTimeout(() => setStage('catchingUp'), GRACE_TIME);
      setTimeout(() => setStage('whole'), LONGEST_GRACE);
    });
  }, [dispatch]);

  const isFocused = useIsFocused();
  const comeBack = useEffectEvent(() => {
    // Takes the early load even while another screen is in front: once the user comes here, it would be outdated.
    const first = dispatch(takeAhead('recent'));
    if (isFocused) void (first || !isIncomplete.get() ? showRecent(first) : reload());
    if (dispatch(areFiguresOutdated())) void dispatch(loadFigures);
  });
  useEffect(() => comeBack(), [isFocused]);
  useEffect(() => onReturn(() => comeBack()), []);

  // Reloads when the connection returns. But a network that waits for a sign-in, or lets nothing through, never counts
  // as offline: then `comeBack` loads again what has failed.
  const needsReload = useSyncExternalStore(isIncomplete.subscribe, isIncomplete.get);
  useRetryOnline(needsReload ? reload : undefined);

  const changes = useAppSelector(({ analytics }) => analytics.renewals + analytics.changedCompetitors);
  const [changesBefore] = useState(changes);
  useEffect(() => {
    if (changes > changesBefore) void dispatch(loadFigures);
  }, [dispatch, changes, changesBefore]);

  return { isLoading: stage === 'loading' || stage === 'catchingUp', isWhole: stage === 'whole', thingsToDo, reload };
}
