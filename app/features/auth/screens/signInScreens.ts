// Loaded as one file: one preload serves the whole way in.
export { EmailConfirmationScreen } from './EmailConfirmationScreen';
export { ForgotPasswordScreen } from './ForgotPasswordScreen';
export { SignInScreen } from './SignInScreen';
export { SignUpScreen } from './SignUpScreen';
