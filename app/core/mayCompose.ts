import { showError } from '@/foundation/banners';
import { AppStrings, translate } from '@/i18n';
import type { RootState } from './hooks';

/** For what comes from outside and leads into the composer. Says so to a user who may not post. */
export function mayCompose({ users }: RootState): boolean {
  if (users.userProfile?.post_actions) return true;
  showError(translate(AppStrings.APP_MAY_NOT_POST));
  return false;
}
