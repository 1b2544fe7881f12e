import { showError } from '@/foundation/banners';
import { AppStrings, translate } from '@/i18n';
import type { RootState } from './hooks';

/** For shares and notifications that lead into the composer. A user who may not post is told so. */
export function mayCompose({ users }: RootState): boolean {
  if (users.userProfile?.post_actions) return true;
  showError(translate(AppStrings.APP_MAY_NOT_POST));
  return false;
}
