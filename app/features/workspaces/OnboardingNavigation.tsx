import { useAppSelector } from '@/core/hooks';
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
  const hasAnswered = useAppSelector(state => Boolean(state.users.userProfile?.persona));
  return <RouteStack routes={routes} initialRouteName={hasAnswered ? 'CreateWorkspaceScreen' : undefined} />;
}
