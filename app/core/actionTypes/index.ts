import type * as localTypes from './local';
import type * as requestTypes from './requests';
import * as types from './requests';

export * from './local';
export * from './requests';

export type LocalType = (typeof localTypes)[keyof typeof localTypes];
export type RequestType = (typeof requestTypes)[keyof typeof requestTypes];

/** The requests that the service answers with the whole post as it now is. */
export const postAnswers = [
  types.CHANGE_POST_STATE,
  types.EDIT_DRAFT,
  types.EDIT_POST,
  types.GET_POST,
  types.NEW_POST_EDIT_AUTO_DELETE,
  types.NEW_POST_EDIT_AUTOSHARE_OPTIONS,
  types.NEW_POST_EDIT_FOLLOW_UP_COMMENTS,
  types.NEW_POST_EDIT_MEDIA_OPTIONS,
  types.RESCHEDULE_POST,
  types.UPDATE_DRAFT_STATE,
  types.UPDATE_POST_STATE,
  types.UPDATE_RECURRING_SETTINGS,
  types.UPDATE_RECYCLING_SETTINGS,
] as const;

export const SUCCESS = '_SUCCESS';
export const FAIL = '_FAIL';
const DROPPED = '_DROPPED';

export const successOf = (type: RequestType) => `${type}${SUCCESS}` as const;
export const failOf = (type: RequestType) => `${type}${FAIL}` as const;
/** Dispatched in place of an answer that came too late, so that its loading flag is lowered all the same. */
export const droppedOf = (type: RequestType) => `${type}${DROPPED}` as const;
