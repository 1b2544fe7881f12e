export type { TwoFactorRoutes } from './routes';
export { twoFactorRoutes } from './twoFactorRoutes';
