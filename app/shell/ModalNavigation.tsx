import { DarkTheme, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { Suspense, useEffect } from 'react';
import { useAppSelector } from '@/core/hooks';
import { onBackButton } from '@/device/backButton';
import { updateStatusBarStyle, usePreferredScheme, useTheme } from '@/foundation/theme';
import { navigationRef, OverlayHost, RouteStack } from '@/kit';
import { LazyGallery, requestedSection } from '@/kit/gallery/entry';
import { openThroughParent } from './innerRoutes';
import { useReleaseCheck, VerdictContext } from './launch/useReleaseCheck';
import type { Verdict } from './launch/versions';
import { routeTable } from './routeTable';

function goBack() {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

/** The app's only root navigator. No route has a web address, so no parameter ever shows in one. */
export function ModalNavigation({ releaseCheck }: { releaseCheck: Promise<Verdict> }) {
  const colors = useTheme();
  const scheme = usePreferredScheme();
  const isSignedIn = useAppSelector(state => state.auth.isSignedIn);
  const verdict = useReleaseCheck(releaseCheck);

  useEffect(() => updateStatusBarStyle(scheme, colors), [scheme, colors]);

  // The library listens to Android's back button only; this gives the browser's the same meaning.
  useEffect(() => onBackButton(goBack), []);

  const base = scheme === 'dark' ? DarkTheme : DefaultTheme;
  const { background, transparent: border, text, primary } = colors;
  const theme = { ...base, colors: { ...base.colors, background, card: background, border, text, primary } };

  // Nothing stays open above the sign-in screens after a sign-out, nor above the forced update.
  const era = `${Boolean(isSignedIn)} ${verdict === 'forced'}`;

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      documentTitle={{ enabled: false }}
      onUnhandledAction={openThroughParent}
    >
      <VerdictContext value={verdict}>
        <OverlayHost>
          {requestedSection === null ? (
            <RouteStack routes={routeTable} navigationKeyOf={name => (name === 'RootNavigation' ? undefined : era)} />
          ) : (
            <Suspense>
              <LazyGallery />
            </Suspense>
          )}
        </OverlayHost>
      </VerdictContext>
    </NavigationContainer>
  );
}
