import { showError } from '@/foundation/banners';
import { translate, type TextKey } from '@/i18n';
import { firstError } from './firstError';
import { failed, succeeded } from './results';
import { isUncertain } from './uncertain';
import type { Result } from './types';

/** Whoever has waited a minute for an answer has looked away by now, and is to hear that it may have happened. */
const UNCERTAIN_DURATION = 10_000;

/** Whether a change went through. A failure is shown: by the given text, else by the service's. */
export function wentThrough<Given extends Result>(
  result: Given,
  failure?: TextKey,
): result is Extract<Given, { type: `${string}_SUCCESS` }> {
  if (isUncertain(result)) showError(firstError(result), undefined, UNCERTAIN_DURATION);
  else if (failed(result)) showError(failure ? translate(failure) : firstError(result));
  return succeeded(result);
}
