import { lazyScreen, type RouteEntry } from '@/kit';
import { SettingsHeaderButton } from './SettingsHeaderButton';

/** A user without a workspace has no drawer, and so no other way to the language or the sign-out. */
export const withSettingsButton = {
  title: '',
  options: { headerTransparent: true, headerRight: () => <SettingsHeaderButton /> },
} satisfies Partial<RouteEntry>;

export const creationRoute = {
  screen: lazyScreen(() => import('./CreateWorkspaceScreen')),
  ...withSettingsButton,
};
