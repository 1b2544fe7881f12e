import { lazyScreen } from '@/foundation/kit';

export const AppUpdate = lazyScreen(async () => (await import('./AppUpdate')).AppUpdate);
