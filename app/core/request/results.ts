import { FAIL, SUCCESS } from '../actionTypes';
import type { FailAction, Result, SuccessAction } from './types';

// A dropped call is neither of the two, so `!failed(result)` does not mean success.

export const succeeded = <Answer, Extra>(result: Result<Answer, Extra>): result is SuccessAction<Answer, Extra> =>
  result !== undefined && result.type.endsWith(SUCCESS);

export const failed = <Answer, Extra>(result: Result<Answer, Extra>): result is FailAction<Extra> =>
  result !== undefined && result.type.endsWith(FAIL);
