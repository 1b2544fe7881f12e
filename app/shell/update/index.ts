import { lazyScreen } from '@/kit';

export const AppUpdate = lazyScreen(() => import('./AppUpdate'));
