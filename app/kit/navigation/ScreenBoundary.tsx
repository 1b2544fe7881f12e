import type { ReactNode } from 'react';
import { hideSplash } from '@/device/splash';
import { Boundary } from '../base/Boundary';
import { ScreenFailure } from './ScreenFailure';

/** A screen that throws as the app starts may be the one that would have taken the splash screen away. */
export const ScreenBoundary = ({ children }: { children: ReactNode }) => (
  <Boundary onFailure={hideSplash} renderFailure={retry => <ScreenFailure onRetry={retry} />}>
    {children}
  </Boundary>
);
