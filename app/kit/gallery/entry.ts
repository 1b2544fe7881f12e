import { lazy } from 'react';
import { isBrowser } from '@/device/platform';
import { production } from '@/foundation/config';

/** The section that the address names: `?gallery` (the empty text) or `?gallery=Overlays`. Never in production. */
export const requestedSection = isBrowser && !production ? new URLSearchParams(location.search).get('gallery') : null;

/** Stands in the place of the root navigator while `requestedSection` is not null. */
export const LazyGallery = lazy(async () => ({ default: (await import('./Gallery')).Gallery }));
