import { FAIL, SUCCESS } from '../actionTypes';
import type { Result } from './types';

// A dropped call is neither of the two, so `!failed(result)` does not mean success.

export const succeeded = <Given extends Result>(
  result: Given,
): result is Extract<Given, { type: `${string}_SUCCESS` }> => result !== undefined && result.type.endsWith(SUCCESS);

export const failed = <Given extends Result>(result: Given): result is Extract<Given, { type: `${string}_FAIL` }> =>
  result !== undefined && result.type.endsWith(FAIL);

/** The account exists, but its e-mail address waits to be confirmed. */
export const needsEmailConfirmation = (result: Result) => failed(result) && result.payload?.status === 423;
