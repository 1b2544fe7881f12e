import { isOnline } from '@/device/network';
import type { SignInAnswer } from '@/foundation/records';
import { keychainKeys } from '@/foundation/tables/storageKeys';
import { longPoll } from '../actions/jobs';
import {
  CONFIRM_EMAIL,
  POLLING,
  REFRESH_TOKEN,
  SIGN_IN,
  SIGN_IN_WITH_TWO_FACTOR_AUTH,
  SOCIAL_SIGN_IN,
  type RequestType,
} from '../actionTypes';
import { reportRefusal } from '../crashReports';
import { endpoints } from '../endpoints';
import { getSecureValue } from '../storage';
import { apiClient, hasItsShape, isOutage, isSuccess, type Credentials } from './apiClient';
import { followJob, jobIdOf } from './jobs';
import type { RefreshTokenManager } from './RefreshTokenManager';
import { isUnanswered, uncertain } from './results';
import type { Call } from './RunningCalls';
import type { Traces } from './Traces';
import type { HttpAnswer, Outcome, RequestRecord } from './types';

export const UNAUTHORIZED = 401;

interface Surroundings {
  currentToken: () => string | undefined;
  isWanted: () => boolean;
  refreshTokenManager: RefreshTokenManager;
  traces: Traces;
}

/** The store's values come first: they are what the user sees, and reading the secure store is slow on Android. */
async function credentialsOf(call: Call, currentToken: string | undefined): Promise<Credentials> {
  // What belongs to the app needs no session, and must not queue at the secure store while the launch empties it.
  const stored = call.action.payload.request.belongsTo === 'app' ? () => undefined : getSecureValue;
  const [token, workspaceId] = await Promise.all([
    currentToken ?? stored(keychainKeys.authorizationToken),
    call.workspaceId ?? stored(keychainKeys.kavoriWorkspaceId),
  ]);
  return { token: token || undefined, workspaceId: workspaceId ? String(workspaceId) : undefined };
}

function lacksToken(type: RequestType, { data, headers }: HttpAnswer) {
  if (headers.authorization) return false;
  if (type === SIGN_IN || type === SOCIAL_SIGN_IN) return !(data as SignInAnswer | undefined)?.['2fa'];
  return type === SIGN_IN_WITH_TWO_FACTOR_AUTH || type === CONFIRM_EMAIL || type === REFRESH_TOKEN;
}

const isHarmlessTwice = ({ method, isRepeatable = method === 'get' || method === 'put' }: RequestRecord) =>
  isRepeatable;

/** Sends a call until it has a result: renews an expired token, and follows the job that the service may start. */
export async function perform(
  call: Call,
  { currentToken, isWanted, refreshTokenManager, traces }: Surroundings,
): Promise<Outcome> {
  const { type, payload } = call.action;
  const { request } = payload;

  let wasOnline: Promise<boolean> | undefined;
  /** The service may be working on the call: it was sent, and has not been refused. */
  let isHandedOver = false;

  async function exchange(record: RequestRecord) {
    const credentials = await credentialsOf(call, currentToken()).catch(() => undefined);
    const isItself = credentials && record === request;
    if (isItself) wasOnline = isOnline();
    const answer = credentials && (await apiClient(record, credentials));
    if (isItself) isHandedOver = !answer || isSuccess(answer) || isOutage(answer);
    const expired = answer?.status === UNAUTHORIZED && type !== REFRESH_TOKEN && isWanted();
    if (expired) reportRefusal(call.action, answer);
    return { answer, expired, token: credentials?.token };
  }

  async function send(record: RequestRecord) {
    if (record.url === endpoints.signIn) return apiClient(record, {});
    // While the token is renewed, the old one would only be refused once more.
    const isStale = refreshTokenManager.isRefreshing && type !== REFRESH_TOKEN && request.belongsTo !== 'app';
    const { answer, expired, token } = isStale ? { expired: true } : await exchange(record);
    if (!expired) return answer;

    const renewal = await refreshTokenManager.renew(token);
    if (renewal === 'unreachable') return undefined;
    // Only one repeat: a service that refuses a fresh token will refuse every other token too.
    return renewal === 'renewed' && isWanted() ? (await exchange(record)).answer : answer;
  }

  const follow = (poll: RequestRecord) => followJob(() => send(poll), isWanted);

  async function complete(): Promise<Outcome> {
    const answer = await send(request);
    if (!answer || !isSuccess(answer)) return { ok: false, payload: answer };

    const jobId = jobIdOf(answer);
    if (jobId) {
      const job = await follow(longPoll(jobId).payload.request);
      // A number is an HTTP status: the poll was refused. The service may have forgotten the job after it was done.
      if (typeof job.payload?.status === 'number') return { ok: false };
      return { ...job, ok: job.ok && hasItsShape(request, job.payload?.data) };
    }
    // The failure gets no body: a greeting in `message` would be shown as the error.
    if (lacksToken(type, answer)) return { ok: false, payload: { ...answer, data: undefined } };
    // An answer can also arrive without its body, and without a length that would show the loss.
    const needsBody = request.method === 'get' || request.answer || request.isJob;
    if (needsBody && answer.data === undefined) return { ok: false };
    return { ok: hasItsShape(request, answer.data), payload: answer };
  }

  /** Without an answer, the outcome is uncertain, unless the call can't have reached the service. */
  async function attempt(): Promise<Outcome> {
    const outcome = await complete();
    if (outcome.ok || !isUnanswered(outcome.payload)) return outcome;
    return isHandedOver && (await wasOnline) ? uncertain() : outcome;
  }

  if (type === POLLING) return follow(request);
  const { trace } = request;
  if (!trace) return isHarmlessTwice(request) ? complete() : attempt();
  return traces.follow(trace, { workspaceId: call.workspaceId, request, ask: send, attempt, isWanted });
}
