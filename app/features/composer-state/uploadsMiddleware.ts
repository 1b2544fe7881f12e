import { isAction, type Middleware } from '@reduxjs/toolkit';
import { NEW_POST_CLEAR, NEW_POST_CLEAR_CONTENT } from '@/core/actionTypes';
import { tusService } from '@/core/tusService';

/** Clearing the post ends its uploads. This is done here so that the reducer stays pure. */
export const uploadsMiddleware: Middleware = () => next => action => {
  if (isAction(action) && (action.type === NEW_POST_CLEAR || action.type === NEW_POST_CLEAR_CONTENT)) {
    tusService.abortUploadsOf('composer');
  }
  return next(action);
};
