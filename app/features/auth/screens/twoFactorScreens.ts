// Loaded as one file: the bundler would put all that separate files share on the start's road.
export { EnableTwoFAScreen } from './EnableTwoFAScreen';
export { TwoFactorAuthScreen } from './TwoFactorAuthScreen';
export { TwoFAScreen } from './TwoFAScreen';
