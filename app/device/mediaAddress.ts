import { escapeBare } from './escapeBare';
import { serviceOrigin } from './settings';

/** Phones load nothing over plain http in a release, where the service itself speaks https. */
const isSecure = serviceOrigin.startsWith('https:');

/** For pictures, videos and other files, which often come with addresses from elsewhere. */
export const mediaAddress = (uri: string) => escapeBare(isSecure ? uri.replace(/^http:/i, 'https:') : uri);
