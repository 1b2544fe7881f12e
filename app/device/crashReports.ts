import { testBridge } from './testBridge';
import type { CrashReport, CrashReportOptions, CrashReportUser } from './types';

type Details = Record<string, unknown>;

let scrub: CrashReportOptions['scrub'] = value => value;
let client: Promise<((report: CrashReport) => void) | undefined> | undefined;

export function startCrashReports(options: CrashReportOptions) {
  scrub = options.scrub;
  if (!options.dsn) return;
  // The client is as large as the rest of the first screen. Reports wait for it, and the app works without it.
  client = import('./crashClient').then(({ connect }) => connect(options)).catch(() => undefined);
}

function handOver(report: () => CrashReport) {
  const bridge = testBridge();
  if (!client && !bridge) return;
  const scrubbed = report();
  bridge?.crashReports.push(scrubbed);
  void client?.then(send => send?.(scrubbed));
}

export function reportMessage(message: string, extra?: Details) {
  handOver(() => ({ kind: 'message', message, extra: extra && scrub(extra) }));
}

export function reportError(error: unknown, extra?: Details) {
  handOver(() => ({ kind: 'error', error, extra: extra && scrub(extra) }));
}

/** Sent only along with a later report, to tell what led to it. */
export function addBreadcrumb(category: string, message: string, data?: Details) {
  handOver(() => ({ kind: 'breadcrumb', category, message, data: data && scrub(data) }));
}

export function setReportUser(user: CrashReportUser | null) {
  handOver(() => ({ kind: 'user', user }));
}
