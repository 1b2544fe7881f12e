export { AccessCard } from './memberAccess/AccessCard';
export { askAndRemoveAccount, openAccountSettings } from './settings/actions';
