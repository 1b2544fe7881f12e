import { useEffect } from 'react';
import { getUserProfile } from '@/core/actions/profile';
import { getWorkspaces } from '@/core/actions/workspaces';
import { useAppDispatch, useAppSelector } from '@/core/hooks';
import { onReturn } from '@/device/appState';
import { lazyScreen, RouteStack, type RouteTable } from '@/kit';
import { creationRoute, withSettingsButton } from './onboarding/routeEntries';
import type { OnboardingStackRoutes } from './routes';

const routes: RouteTable<OnboardingStackRoutes> = {
  OnboardingQuestionnaireScreen: {
    screen: lazyScreen(() => import('./onboarding/OnboardingQuestionnaireScreen')),
    ...withSettingsButton,
  },
  CreateWorkspaceScreen: creationRoute,
};

/** The launch shows it once the list of workspaces is known to be empty. */
export function OnboardingNavigation() {
  const dispatch = useAppDispatch();
  const hasAnswered = useAppSelector(state => Boolean(state.users.userProfile?.persona));

  // While the user creates a workspace, and from then on, there is nothing to look for.
  const hasNone = useAppSelector(
    ({ workspaces }) => workspaces.workspaces?.length === 0 && !workspaces.createWorkspaceLoading,
  );

  // The user may have accepted an invitation outside the app. The profile is loaded first: with the list alone, the
  // user would have to choose a workspace.
  useEffect(() => {
    if (!hasNone) return undefined;
    return onReturn(async () => {
      if (await dispatch(getUserProfile(true))) void dispatch(getWorkspaces(true));
    });
  }, [dispatch, hasNone]);

  return <RouteStack routes={routes} initialRouteName={hasAnswered ? 'CreateWorkspaceScreen' : undefined} />;
}
