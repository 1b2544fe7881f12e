import type { Id } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { encodeQuery } from './address';
import { contentOf } from './Traces';
import type { RequestAction, RequestRecord } from './types';

type Caller = (result: unknown) => void;

export interface Call {
  readonly action: RequestAction;
  /** The workspace that was current when the call began. Repeats and polls stay in it. */
  readonly workspaceId: Id | undefined;
  /** Who awaits the call's result: its own caller, and the callers of older calls that it has replaced. */
  readonly callers: Caller[];
  lapsed?: 'signedOut' | 'superseded' | 'calledOff';
  /** What it asks for has changed since it was sent. */
  isOutdated?: boolean;
}

const sameWorkspace = (one: Id | undefined, other: Id | undefined) => one === other || sameId(one, other);

const listOf = ({ url, params }: RequestRecord) => `${url}?${encodeQuery({ ...params, page: undefined })}`;

const isLaterPage = (newer: RequestRecord, older: RequestRecord) =>
  Number(newer.params?.page) > Number(older.params?.page) && listOf(newer) === listOf(older);

function supersedes(call: Call, running: Call) {
  const [newer, older] = [call.action.payload.request, running.action.payload.request];
  if (call.action.type !== running.action.type) return false;
  // After a switch, a load for the old workspace must not supersede one for the new workspace.
  if (newer.sharesNewest) return sameWorkspace(call.workspaceId, running.workspaceId);
  return newer.onlyNewest !== undefined && newer.onlyNewest === older.onlyNewest && !isLaterPage(newer, older);
}

const answersFor = ({ action: newer }: Call, { action: older }: Call) =>
  newer.payload.request.sharesNewest && listOf(newer.payload.request) === listOf(older.payload.request);

/** Knows the calls under way, and who is still to hear of their answers. */
export class RunningCalls {
  /** Oldest first. */
  private calls: Call[] = [];

  constructor(private readonly currentWorkspace: () => Id | undefined) {}

  /**
   * A reopened screen still shows what is being sent, so the user may send it again. The new caller then gets the
   * result of the call under way, and nothing is made twice. Tells whether there is such a call.
   */
  join({ type, payload: { request } }: RequestAction, caller: Caller) {
    if (!request.trace) return false;
    const workspaceId = request.workspaceId ?? this.currentWorkspace();
    const running = this.calls.find(
      call =>
        !call.lapsed &&
        call.action.type === type &&
        sameWorkspace(call.workspaceId, workspaceId) &&
        contentOf(call.action.payload.request) === contentOf(request),
    );
    running?.callers.push(caller);
    return running !== undefined;
  }

  begin(action: RequestAction, caller: Caller): Call {
    const workspaceId = action.payload.request.workspaceId ?? this.currentWorkspace();
    const call = { action, workspaceId, callers: [caller] };
    for (const older of this.calls) {
      if (older.lapsed || !supersedes(call, older)) continue;
      older.lapsed = 'superseded';
      if (answersFor(call, older)) call.callers.unshift(...older.callers.splice(0));
    }
    this.calls.push(call);
    return call;
  }

  end(call: Call) {
    this.calls = this.calls.filter(running => running !== call);
  }

  /** Drops the session's calls. */
  signOut() {
    for (const call of this.calls) if (call.action.payload.request.belongsTo !== 'app') call.lapsed = 'signedOut';
  }

  /** Drops the calls that name this action type in `droppedBy`, and gives them. */
  callOff(type: string): Call[] {
    const dropped = this.calls.filter(
      ({ action, lapsed }) => !lapsed && action.payload.request.droppedBy?.some(dropping => dropping === type),
    );
    for (const call of dropped) call.lapsed = 'calledOff';
    return dropped;
  }

  /** A change of this path has gone through. */
  outdate(changed: string) {
    const isChanged = (path: string) => changed === path || changed.startsWith(`${path}/`);
    for (const call of this.calls) if (call.action.payload.request.outdatedBy?.some(isChanged)) call.isOutdated = true;
  }

  /** Whether another call of the same type still needs the loading flag. */
  hasSuccessor({ action }: Call) {
    return this.calls.some(other => other.action.type === action.type && this.audienceOf(other) === 'everybody');
  }

  audienceOf({ action, workspaceId, lapsed }: Call): 'everybody' | 'caller' | 'nobody' {
    if (lapsed) return 'nobody';
    const { belongsTo = 'workspace', method, workspaceId: named } = action.payload.request;
    if (belongsTo !== 'workspace' || sameWorkspace(workspaceId, this.currentWorkspace())) return 'everybody';
    // After a workspace switch, the user still has to learn how a change went. A load is no longer of use, unless its
    // caller has named the workspace.
    return method === 'get' && named === undefined ? 'nobody' : 'caller';
  }
}
