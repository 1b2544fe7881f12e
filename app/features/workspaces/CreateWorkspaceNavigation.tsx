import { RouteStack } from '@/kit';
import { creationRoute } from './onboarding/routeEntries';

const routes = { CreateWorkspaceScreen: creationRoute };

export function CreateWorkspaceNavigation() {
  return <RouteStack routes={routes} />;
}
