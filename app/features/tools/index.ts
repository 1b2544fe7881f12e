export { shouldPostMediaToSocials, shouldPostTextToSocials } from './actions';
export type * from './routes';
