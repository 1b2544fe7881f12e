// To connect an account, open the route "AccountsNavigation".
export { SocialAccountProvider } from './connection/SocialAccountProvider';
export { useReauthorization } from './connection/useReauthorization';
export { AccessCard } from './memberAccess/AccessCard';
export { askAndRemoveAccount, openAccountSettings } from './settings/actions';
