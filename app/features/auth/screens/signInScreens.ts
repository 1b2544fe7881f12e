// Loaded as one file: the bundler would put all that separate files share on the start's road.
export { EmailConfirmationScreen } from './EmailConfirmationScreen';
export { ForgotPasswordScreen } from './ForgotPasswordScreen';
export { SignInScreen } from './SignInScreen';
export { SignUpScreen } from './SignUpScreen';
