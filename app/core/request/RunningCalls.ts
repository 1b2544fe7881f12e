import type { Id } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { encodeQuery } from './address';
import type { RequestAction, RequestRecord } from './types';

type Caller = (result: unknown) => void;

export interface Call {
  readonly action: RequestAction;
  /** The workspace that was current when the call began. Repeats and polls stay in it. */
  readonly workspaceId: Id | undefined;
  /** Who awaits its result: its own caller, and those taken over from older calls. */
  readonly callers: Caller[];
  lapsed?: 'signedOut' | 'superseded' | 'calledOff';
  /** The service works on it, or may do so: its answer was lost. */
  isHandedOver?: boolean;
  /** What it asks for has changed since it was sent. */
  isOutdated?: boolean;
}

const sameWorkspace = (one: Id | undefined, other: Id | undefined) => one === other || sameId(one, other);

const listOf = ({ url, params }: RequestRecord) => `${url}?${encodeQuery({ ...params, page: undefined })}`;

const isLaterPage = (newer: RequestRecord, older: RequestRecord) =>
  Number(newer.params?.page) > Number(older.params?.page) && listOf(newer) === listOf(older);

function supersedes({ type, payload: { request: newer } }: RequestAction, running: RequestAction) {
  const older = running.payload.request;
  if (type !== running.type) return false;
  if (newer.sharesNewest) return true;
  return newer.onlyNewest !== undefined && newer.onlyNewest === older.onlyNewest && !isLaterPage(newer, older);
}

function answersFor(newer: Call, older: Call) {
  const { request } = newer.action.payload;
  const sameList = listOf(request) === listOf(older.action.payload.request);
  return request.sharesNewest && sameList && sameWorkspace(newer.workspaceId, older.workspaceId);
}

/** Knows the calls under way, and who is still to hear of their answers. */
export class RunningCalls {
  /** Oldest first. */
  private calls: Call[] = [];

  constructor(private readonly currentWorkspace: () => Id | undefined) {}

  begin(action: RequestAction, caller: Caller): Call {
    const workspaceId = action.payload.request.workspaceId ?? this.currentWorkspace();
    const call = { action, workspaceId, callers: [caller] };
    for (const older of this.calls) {
      if (older.lapsed || !supersedes(action, older.action)) continue;
      older.lapsed = 'superseded';
      if (answersFor(call, older)) call.callers.unshift(...older.callers.splice(0));
    }
    this.calls.push(call);
    return call;
  }

  end(call: Call) {
    this.calls = this.calls.filter(running => running !== call);
  }

  /** Gives the types of those that the service may go on with. */
  signOut() {
    for (const call of this.calls) if (call.action.payload.request.belongsTo !== 'app') call.lapsed = 'signedOut';
    return this.calls.filter(call => call.isHandedOver).map(({ action }) => action.type);
  }

  /** Gives the calls that an action of this type drops. */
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

  hasNewerOfItsType(call: Call) {
    return this.calls.slice(this.calls.indexOf(call) + 1).some(newer => newer.action.type === call.action.type);
  }

  audienceOf({ action, workspaceId, lapsed }: Call): 'everybody' | 'caller' | 'nobody' {
    if (lapsed) return 'nobody';
    const { belongsTo = 'workspace', method } = action.payload.request;
    if (belongsTo !== 'workspace' || sameWorkspace(workspaceId, this.currentWorkspace())) return 'everybody';
    // A change has happened all the same, and the user is to learn how it went.
    return method === 'get' ? 'nobody' : 'caller';
  }
}
