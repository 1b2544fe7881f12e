import { isAction, type Middleware } from '@reduxjs/toolkit';
import { NEW_POST_CLEAR, NEW_POST_CLEAR_CONTENT } from '@/core/actionTypes';
import { tusService } from '@/core/tusService';

/** A cleared post takes its uploads along. Here, so that the reducer stays pure. */
export const uploadsMiddleware: Middleware = () => next => action => {
  if (isAction(action) && (action.type === NEW_POST_CLEAR || action.type === NEW_POST_CLEAR_CONTENT)) {
    tusService.abortUploadsOf('composer');
  }
  return next(action);
};
