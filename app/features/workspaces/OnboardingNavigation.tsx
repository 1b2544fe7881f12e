import { lazyScreen, RouteStack, type RouteTable } from '@/foundation/kit';
import type { OnboardingStackRoutes } from './routes';

const routes: RouteTable<OnboardingStackRoutes> = {
  OnboardingQuestionnaireScreen: {
    screen: lazyScreen(
      async () => (await import('./screens/OnboardingQuestionnaireScreen')).OnboardingQuestionnaireScreen,
    ),
    title: '',
    options: { headerTransparent: true },
  },
  CreateWorkspaceScreen: {
    screen: lazyScreen(async () => (await import('./screens/CreateWorkspaceScreen')).CreateWorkspaceScreen),
    title: '',
    options: { headerTransparent: true },
  },
};

export function OnboardingNavigation() {
  return <RouteStack routes={routes} />;
}
