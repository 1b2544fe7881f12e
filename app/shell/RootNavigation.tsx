import { use, useEffect } from 'react';
import { useAppSelector } from '@/core/hooks';
import { hideSplash } from '@/device/splash';
import { HomeScreen } from '@/features/home/HomeNavigation';
import { OnboardingNavigation } from '@/features/workspaces/OnboardingNavigation';
import { lazyScreen, RouteStack, ScreenLoading, type RouteEntry } from '@/kit';
import { AuthNavigation, WelcomeAndToolsScreen } from './AuthNavigation';
import { useAppLinks } from './intake/useAppLinks';
import { usePushRegistration } from './intake/usePushRegistration';
import { useSharedContent } from './intake/useSharedContent';
import { firstScreen } from './launch/firstScreen';
import { HeldBackContext } from './launch/heldBack';
import { LoadFailedScreen } from './launch/LoadFailedScreen';
import { useForcedTwoFactor } from './launch/useForcedTwoFactor';
import { useLostWorkspace } from './launch/useLostWorkspace';
import { useOfflineBanner } from './launch/useOfflineBanner';
import { useOptionalUpdate } from './launch/useOptionalUpdate';
import { VerdictContext } from './launch/useReleaseCheck';
import { useSessionRestore } from './launch/useSessionRestore';
import { MainTabNavigation } from './tabs/MainTabNavigation';
import type { TopLevelRoutes } from './types';
import { AppUpdate } from './update';

const ChooseWorkspaceScreen = lazyScreen(() => import('@/features/workspaces/onboarding/ChooseWorkspaceScreen'));

const stacks = {
  signIn: { AuthNavigation: { screen: AuthNavigation } },
  onboarding: { OnboardingNavigation: { screen: OnboardingNavigation } },
  chooser: { MainTabNavigation: { screen: ChooseWorkspaceScreen } },
  tabs: { MainTabNavigation: { screen: MainTabNavigation } },
} satisfies Record<string, Partial<Record<keyof TopLevelRoutes, RouteEntry>>>;

/** Loads the first screen's code while the first requests are under way. */
export const preloadFirstScreen = (isSignedIn: boolean) => (isSignedIn ? HomeScreen : WelcomeAndToolsScreen).preload();

/** The bottom of the root stack: runs the launch, takes in links, shares and push messages, shows one of `stacks`. */
export function RootNavigation() {
  const isSignedIn = useAppSelector(state => Boolean(state.auth.isSignedIn));
  const isOnboarded = useAppSelector(state => state.workspaces.isOnboarded);
  const namesNone = useAppSelector(({ users }) => Boolean(users.userProfile && !users.userProfile.workspace));
  const verdict = use(VerdictContext);
  const { isRestoring, retry } = useSessionRestore();
  const { isLost, isMoving } = useLostWorkspace(isRestoring);
  const lacksWorkspace = namesNone || isLost;

  const shown = firstScreen({ verdict, isSignedIn, isRestoring: isRestoring || isMoving, isOnboarded, lacksWorkspace });
  const isUsable = shown !== 'loading' && shown !== 'forcedUpdate';
  const mustEnableTwoFactor = useForcedTwoFactor(isUsable);
  const isHeldBack = !isUsable || mustEnableTwoFactor;

  useOfflineBanner();
  usePushRegistration();
  useAppLinks(isHeldBack);
  useOptionalUpdate(verdict === 'outdated', isHeldBack);
  useSharedContent(verdict === 'current' || verdict === 'outdated', isHeldBack);

  useEffect(() => preloadFirstScreen(isSignedIn), [isSignedIn]);

  useEffect(() => {
    if (shown !== 'loading') hideSplash();
  }, [shown]);

  if (shown === 'loading') return <ScreenLoading />;
  if (shown === 'forcedUpdate') return <AppUpdate />;
  if (shown === 'loadFailed') return <LoadFailedScreen onRetry={retry} />;
  return (
    <HeldBackContext value={isHeldBack}>
      <RouteStack<keyof TopLevelRoutes> routes={stacks[shown]} navigationKeyOf={() => shown} />
    </HeldBackContext>
  );
}
