import { showError } from '@/foundation/banners';
import { translate, type TextKey } from '@/i18n';
import { firstError } from './firstError';
import { failed, succeeded } from './results';
import { isUncertain } from './uncertain';
import type { Result } from './types';

/** Whether a change went through. A failure is shown, with the given text or else the service's. */
export function wentThrough<Given extends Result>(
  result: Given,
  failure?: TextKey,
): result is Extract<Given, { type: `${string}_SUCCESS` }> {
  if (failed(result)) showError(failure && !isUncertain(result) ? translate(failure) : firstError(result));
  return succeeded(result);
}
