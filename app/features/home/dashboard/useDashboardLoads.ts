import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { useAppDispatch, useAppSelector, type RootState } from '@/core/hooks';
import { succeeded } from '@/core/request';
import { onReturn } from '@/device/appState';
import type { HomeWidget } from '@/foundation/records';
import { useTime } from '@/foundation/time';
import { useRetryOnline } from '@/kit';
import { expectsFigures } from './homeFigures';
import { isIncomplete, loadArticlesAhead, loadFigures, loadRecent, loadSections, takeAhead } from './loads';

/** Leaves time for requests that follow the loads, so that on a fast network no section shows grey shapes first. */
const GRACE_TIME = 100;
/** How long after the loads the home waits for what decides which sections there are. */
const LONGEST_GRACE = 1500;

/** Whether something is missing for the sections down to the posts. */
const isLackingUpper = (state: RootState) =>
  Boolean(
    (state.accounts.getAccountsLoading && !expectsFigures(state)) ||
    state.drafts.draftsLoading ||
    state.posts.scheduledPostsLoading,
  );

const isLackingLower = ({ members, workspaces }: RootState) =>
  Boolean(members.getMembersLoading || workspaces.getThingsToDoLoading);

/**
 * Everything is loaded once, and again with each pull to reload. What changes with every new post is also loaded at
 * each return to the screen or to the app, and the figures once a day, since they end with yesterday.
 */
export function useDashboardLoads() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const needsReload = useSyncExternalStore(isIncomplete.subscribe, isIncomplete.get);
  const [stage, setStage] = useState<'loading' | 'catchingUp' | 'upper' | 'whole'>('loading');
  // Sections that appear one by one would push those below them away from the finger.
  const isUpperDue = useAppSelector(state => stage === 'catchingUp' && !isLackingUpper(state));
  const isLowerDue = useAppSelector(state => stage === 'upper' && !isLackingLower(state));
  if (isUpperDue) setStage('upper');
  if (isLowerDue) setStage('whole');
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

  const changes = useAppSelector(({ analytics }) => analytics.renewals + analytics.changedCompetitors);
  const [changesBefore] = useState(changes);
  useEffect(() => {
    if (changes > changesBefore) void dispatch(loadFigures);
  }, [dispatch, changes, changesBefore]);

  const loadOnFocus = useEffectEvent(() => {
    const first = dispatch(takeAhead('recent'));
    if (!isFocused) return;
    // `useRetryOnline` misses a network that waits for a sign-in or lets nothing through: it never counts as offline.
    if (first || !isIncomplete.get()) void showRecent(first);
    else void reload();
  });
  useEffect(() => loadOnFocus(), [isFocused]);

  const time = useTime();
  const [figuresAt, setFiguresAt] = useState(Date.now);
  const followReturn = useEffectEvent(() => {
    loadOnFocus();
    const now = Date.now();
    if (time.dayKey(figuresAt) === time.dayKey(now)) return;
    setFiguresAt(now);
    void dispatch(loadFigures);
  });
  useEffect(() => onReturn(() => followReturn()), []);

  useRetryOnline(needsReload ? reload : undefined);
  const isLoading = stage === 'loading' || stage === 'catchingUp';
  return { isLoading, isWhole: stage === 'whole', thingsToDo, reload };
}
