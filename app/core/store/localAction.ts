import type { LocalType } from '../actionTypes';

/** An action without a request. */
export function localAction<Type extends LocalType>(type: Type): { type: Type };
export function localAction<Type extends LocalType, Payload>(
  type: Type,
  payload: Payload,
): { type: Type; payload: Payload };
export function localAction(type: LocalType, payload?: unknown) {
  return payload === undefined ? { type } : { type, payload };
}
