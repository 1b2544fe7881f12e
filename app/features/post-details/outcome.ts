import { failed, firstError, succeeded, type Result } from '@/core/request';
import { showError } from '@/foundation/banners';
import { confirm } from '@/foundation/dialogs';
import { AppStrings, translate, type TextKey, type TextValues } from '@/i18n';

/** Whether a change went through. A failure is shown: by the given text, else by the service's. */
export function wentThrough<Given extends Result>(
  result: Given,
  failure?: TextKey,
): result is Extract<Given, { type: `${string}_SUCCESS` }> {
  if (failed(result)) showError(failure ? translate(failure) : firstError(result));
  return succeeded(result);
}

export const confirmDeletion = (title: TextKey, message: TextKey, values?: TextValues) =>
  confirm(translate(title), translate(message, values), {
    text: translate(AppStrings.PLACEHOLDERS_DELETE),
    style: 'destructive',
  });
