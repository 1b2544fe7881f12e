import * as Sentry from '@sentry/react-native';
import type { CrashReport, CrashReportOptions } from './types';

function send(report: CrashReport) {
  switch (report.kind) {
    case 'message':
      return void Sentry.captureMessage(report.message, { extra: report.extra });
    case 'error':
      return void Sentry.captureException(report.error, { extra: report.extra });
    case 'breadcrumb':
      return Sentry.addBreadcrumb({ category: report.category, message: report.message, data: report.data });
    case 'user':
      return Sentry.setUser(report.user);
  }
}

/** Only `crashReports` loads this module, by `import()`: that keeps Sentry out of the start. */
export function connect({ dsn, environment, release, scrub }: CrashReportOptions) {
  Sentry.init({
    dsn,
    environment,
    release,
    dist: '1',
    normalizeDepth: 10,
    beforeSend: event => scrub(event),
    beforeBreadcrumb: breadcrumb => scrub(breadcrumb),
  });
  return send;
}
