import { isAction, type Middleware } from '@reduxjs/toolkit';
import { reportError } from '@/device/crashReports';
import { endSession } from '../actions/session';
import { droppedOf, FAIL, failOf, LOG_OUT, POLLING, REFRESH_TOKEN, SUCCESS, successOf } from '../actionTypes';
import { reportRefusal } from '../crashReports';
import type { StoreAccess, ThunkServices } from '../store/types';
import { perform, UNAUTHORIZED } from './perform';
import { RunningCalls, type Call } from './RunningCalls';
import type { Outcome, RequestAction } from './types';

function isRequest(action: unknown): action is RequestAction {
  if (!isAction(action) || action.type.endsWith(SUCCESS) || action.type.endsWith(FAIL)) return false;
  return Boolean((action as Partial<RequestAction>).payload?.request);
}

const resultOf = (sourceAction: RequestAction, { ok, payload }: Outcome) => ({
  type: ok ? successOf(sourceAction.type) : failOf(sourceAction.type),
  payload: payload && { ...payload, config: { ...sourceAction.payload.request, sourceAction } },
  meta: { sourceAction },
});

/** Sends request actions, and resolves their dispatch with the result once the reducers have seen it. */
export const apiMiddleware =
  ({ refreshTokenManager, traces }: ThunkServices): Middleware =>
  (store: StoreAccess) => {
    const calls = new RunningCalls(() => store.getState().auth.workspaceId);

    const announceDrop = ({ action }: Call) =>
      store.dispatch({ type: droppedOf(action.type), meta: { sourceAction: action } });

    function conclude(call: Call, outcome: Outcome) {
      const { action } = call;
      const audience = calls.audienceOf(call);
      if (audience !== 'everybody') {
        // Such a call's flag was lowered at once. If it is up again, it belongs to the next user, or the next post.
        const areFlagsDown = call.lapsed === 'signedOut' || call.lapsed === 'calledOff';
        if (!areFlagsDown && !calls.hasSuccessor(call)) announceDrop(call);
        return audience === 'caller' ? resultOf(action, outcome) : undefined;
      }
      if (action.type === REFRESH_TOKEN && !outcome.ok) {
        reportRefusal(action, outcome.payload);
        if (outcome.payload?.status === UNAUTHORIZED) return store.dispatch(endSession());
      }
      const { method, url } = action.payload.request;
      if (outcome.ok && method !== 'get') calls.outdate(url);
      const result = resultOf(action, outcome);
      return action.type === POLLING ? result : store.dispatch(result);
    }

    async function run(call: Call, announce: () => void) {
      try {
        announce();
        const isWanted = () => calls.audienceOf(call) !== 'nobody';
        let outcome: Outcome;
        do {
          call.isOutdated = false;
          outcome = await perform(call, {
            currentToken: () => store.getState().auth.authToken,
            isWanted,
            refreshTokenManager,
            traces,
          });
        } while (call.isOutdated && outcome.ok && isWanted());
        return conclude(call, outcome);
      } catch (error) {
        // A reducer tripped over an answer of an unexpected shape. The loading flag and the caller see a failed call.
        reportError(error, { type: call.action.type });
        return conclude(call, { ok: false });
      } finally {
        calls.end(call);
      }
    }

    const send = (action: RequestAction, announce: () => void) =>
      new Promise((resolve, reject) => {
        // Sent by a form that has outlived its session. The refusal would cover the banner about the ended session.
        const { belongsTo = 'workspace' } = action.payload.request;
        if (belongsTo === 'workspace' && !store.getState().auth.isSignedIn) return resolve(undefined);
        if (calls.join(action, resolve)) return;
        const call = calls.begin(action, resolve);
        run(call, announce).then(result => call.callers.forEach(tell => tell(result)), reject);
      });

    return next => action => {
      if (isRequest(action)) return send(action, () => next(action));
      if (isAction(action) && action.type === LOG_OUT) {
        refreshTokenManager.signOut();
        calls.signOut();
      }
      if (isAction(action))
        for (const call of calls.callOff(action.type)) {
          announceDrop(call);
          // Unlocks the callers' buttons at once: a stalled connection takes a minute to end.
          call.callers.splice(0).forEach(tell => tell(undefined));
        }
      return next(action);
    };
  };
