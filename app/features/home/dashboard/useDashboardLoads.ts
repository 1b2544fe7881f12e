import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector, type RootState } from '@/core/hooks';
import { succeeded } from '@/core/request';
import { onReturn } from '@/device/appState';
import type { HomeWidget } from '@/foundation/records';
import { useTime } from '@/foundation/time';
import { useRetryOnline } from '@/kit';
import { expectsFigures } from './homeFigures';
import {
  haveFailed,
  loadFigures,
  loadFirstArticles,
  loadRecent,
  loadSections,
  takeHomeAhead,
  type Calls,
  type HomeLoads,
} from './loads';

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
  const [stage, setStage] = useState<'loading' | 'catchingUp' | 'upper' | 'whole'>('loading');
  // Sections that appear one by one would push those below them away from the finger.
  const isUpperDue = useAppSelector(state => stage === 'catchingUp' && !isLackingUpper(state));
  const isLowerDue = useAppSelector(state => stage === 'upper' && !isLackingLower(state));
  if (isUpperDue) setStage('upper');
  if (isLowerDue) setStage('whole');
  /** A section that has not come takes no room, so nothing on screen offers to load it again. */
  const [isIncomplete, setIsIncomplete] = useState(false);
  const [thingsToDo, setThingsToDo] = useState<HomeWidget[]>([]);

  const noteFailure = (calls: Calls) => haveFailed(calls).then(hasFailed => hasFailed && setIsIncomplete(true));

  const showRecent = ({ posts, thingsToDo: things }: HomeLoads['recent']): Calls => [
    posts,
    things.then(result => {
      if (succeeded(result)) setThingsToDo(result.payload.data.widgets ?? []);
    }),
  ];

  const reload = () => {
    const sections = dispatch(loadSections());
    const recent = showRecent(dispatch(loadRecent));
    return sections.then(calls => haveFailed([...calls, ...recent])).then(setIsIncomplete);
  };

  /** Loads that were started ahead of time. Each is used once. */
  const ahead = useRef<Partial<HomeLoads>>({});
  const take = <Key extends keyof HomeLoads>(key: Key) => {
    const load = ahead.current[key];
    delete ahead.current[key];
    return load;
  };

  const loadFirst = useEffectEvent(() => {
    ahead.current = dispatch(takeHomeAhead());
    ahead.current.articles ??= dispatch(loadFirstArticles);
    const sections = take('sections') ?? dispatch(loadSections());
    void sections.then(noteFailure);
    return sections;
  });
  useEffect(() => {
    void loadFirst().then(() => {
      setTimeout(() => setStage('catchingUp'), GRACE_TIME);
      setTimeout(() => setStage('whole'), LONGEST_GRACE);
    });
  }, []);

  const changes = useAppSelector(({ analytics }) => analytics.renewals + analytics.changedCompetitors);
  const [changesBefore] = useState(changes);
  useEffect(() => {
    if (changes > changesBefore) void dispatch(loadFigures());
  }, [dispatch, changes, changesBefore]);

  const loadOnFocus = useEffectEvent(() => {
    const first = take('recent');
    if (!isFocused) return;
    // `useRetryOnline` misses a network that waits for a sign-in or lets nothing through: it never counts as offline.
    if (isIncomplete) void reload();
    else void noteFailure(showRecent(first ?? dispatch(loadRecent)));
  });
  useEffect(() => loadOnFocus(), [isFocused]);

  const time = useTime();
  const [figuresAt, setFiguresAt] = useState(Date.now);
  const followReturn = useEffectEvent(() => {
    loadOnFocus();
    const now = Date.now();
    if (time.dayKey(figuresAt) === time.dayKey(now)) return;
    setFiguresAt(now);
    void dispatch(loadFigures()).then(noteFailure);
  });
  useEffect(() => onReturn(() => followReturn()), []);

  useRetryOnline(isIncomplete ? reload : undefined);
  const isLoading = stage === 'loading' || stage === 'catchingUp';
  return { isLoading, isWhole: stage === 'whole', thingsToDo, takeFirstArticles: () => take('articles'), reload };
}
