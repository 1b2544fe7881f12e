import type { Id } from '@/foundation/records';
import { sameId } from '@/foundation/rules/ids';
import { encodeQuery } from './address';
import type { RequestAction, RequestRecord } from './types';

export interface Call {
  readonly action: RequestAction;
  /** The workspace that was current when the call began. Repeats and polls stay in it. */
  readonly workspaceId: Id | undefined;
  lapsed?: 'signedOut' | 'superseded';
}

const listOf = ({ url, params }: RequestRecord) => `${url}?${encodeQuery({ ...params, page: undefined })}`;

const isLaterPage = (newer: RequestRecord, older: RequestRecord) =>
  Number(newer.params?.page) > Number(older.params?.page) && listOf(newer) === listOf(older);

function supersedes({ type, payload: { request: newer } }: RequestAction, running: RequestAction) {
  const older = running.payload.request;
  const sameKind = type === running.type && newer.onlyNewest !== undefined && newer.onlyNewest === older.onlyNewest;
  return sameKind && !isLaterPage(newer, older);
}

/** Knows the calls under way, and who is still to hear of their answers. */
export class RunningCalls {
  /** Oldest first. */
  private calls: Call[] = [];

  constructor(private readonly currentWorkspace: () => Id | undefined) {}

  begin(action: RequestAction): Call {
    for (const older of this.calls) if (supersedes(action, older.action)) older.lapsed ??= 'superseded';
    const call = { action, workspaceId: action.payload.request.workspaceId ?? this.currentWorkspace() };
    this.calls.push(call);
    return call;
  }

  end(call: Call) {
    this.calls = this.calls.filter(running => running !== call);
  }

  signOut() {
    for (const call of this.calls) if (call.action.payload.request.belongsTo !== 'app') call.lapsed = 'signedOut';
  }

  hasNewerOfItsType(call: Call) {
    return this.calls.slice(this.calls.indexOf(call) + 1).some(newer => newer.action.type === call.action.type);
  }

  audienceOf({ action, workspaceId, lapsed }: Call): 'everybody' | 'caller' | 'nobody' {
    if (lapsed) return 'nobody';
    const { belongsTo = 'workspace', method } = action.payload.request;
    const current = this.currentWorkspace();
    if (belongsTo !== 'workspace' || workspaceId === current || sameId(workspaceId, current)) return 'everybody';
    // A change has happened all the same, and the user is to learn how it went.
    return method === 'get' ? 'nobody' : 'caller';
  }
}
