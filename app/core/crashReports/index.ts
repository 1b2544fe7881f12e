import { isAction, type Middleware } from '@reduxjs/toolkit';
import { addBreadcrumb, reportMessage, setReportUser, startCrashReports } from '@/device/crashReports';
import { appVersion } from '@/device/deviceInfo';
import { environment, sentryDSN } from '@/foundation/config';
import { LOG_OUT } from '../actionTypes';
import { withoutQuery } from '../request/address';
import type { ErrorBody, FailAction, RequestAction } from '../request/types';
import { scrub } from './scrub';

type Answer = { status: number | string; data?: unknown };

/** All that a report may tell about a call. */
const summaryOf = ({ type, payload: { request } }: RequestAction, answer: Answer | undefined) => ({
  type,
  method: request.method,
  path: withoutQuery(request.url),
  status: answer?.status,
  errors: (answer?.data as ErrorBody | undefined)?.errors,
});

export function reportRefusal(action: RequestAction, answer: Answer | undefined) {
  reportMessage(`${action.type} failed: ${answer?.status ?? 'no answer'}`, summaryOf(action, answer));
}

/** Starts crash reporting and leaves a trail of action types. No payload and no state ever goes into a report. */
export const crashReportMiddleware: Middleware = () => {
  startCrashReports({ dsn: sentryDSN, environment, release: appVersion, scrub });

  return next => action => {
    if (isAction(action)) {
      const { meta, payload } = action as Partial<FailAction>;
      addBreadcrumb('action', action.type, meta && summaryOf(meta.sourceAction, payload));
      if (action.type === LOG_OUT) setReportUser(null);
    }
    return next(action);
  };
};
