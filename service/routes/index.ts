import { accountRoutes } from './accounts';
import { jobRoutes } from './jobs';
import { labelRoutes } from './labels';
import { memberRoutes } from './members';
import { profileRoutes } from './profile';
import { sessionRoutes } from './session';
import { twoFactorRoutes } from './twoFactor';
import { workspaceRoutes } from './workspaces';

export const routes = [
  ...accountRoutes,
  ...jobRoutes,
  ...labelRoutes,
  ...memberRoutes,
  ...profileRoutes,
  ...sessionRoutes,
  ...twoFactorRoutes,
  ...workspaceRoutes,
];

export type RouteName = (typeof routes)[number]['name'];
