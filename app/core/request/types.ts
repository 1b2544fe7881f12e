import type { LocalFile } from '@/device/types';
import type { Id } from '@/foundation/records';
import type { LocalType, RequestType } from '../actionTypes';
import type { QueryParams } from './address';

type HttpMethod = 'get' | 'post' | 'put' | 'delete' | 'patch';

/** A file is given by its address, on the device or on the web, and read only when the request goes out. */
export type FormFields = Record<string, string | LocalFile | undefined>;

export interface RequestRecord {
  /** From `endpoints`. */
  url: string;
  method: HttpMethod;
  params?: QueryParams;
  /** A blank in the query is written "+" in place of "%20". */
  plusForBlank?: true;
  /** A body that is sent as JSON. */
  data?: object;
  /** A body that is sent as a multipart form, in the order of its fields. */
  form?: FormFields;
  /** A header without a value is not sent. */
  headers?: Record<string, string | undefined>;
  /**
   * What the body of a success is. Anything else is a failure, which no reducer stores. "map" is a record by ids, which
   * the service may send as an empty list when there is nothing in it.
   */
  answer?: 'list' | 'record' | 'map';
  /** The service answers with a job, or at once with what the job would bring. Set by `jobRequest`. */
  isJob?: true;
  /** A silent load: it raises no loading flag. */
  isInitial?: boolean;
  /**
   * How long the answer counts.
   * - "workspace", the default: while the workspace in which the call began is the current one. After a switch no
   *   reducer sees the answer. The caller of a GET without a `workspaceId` gets nothing, any other gets its result.
   *   Without a session the call is dropped at once.
   * - "user": until the user signs out.
   * - "app": always.
   */
  belongsTo?: 'workspace' | 'user' | 'app';
  /** The workspace to use in place of the current one: for a call that continues what was begun before a switch. */
  workspaceId?: Id;
  /**
   * Only the newest call of this type counts; the older ones are dropped. A later `page` of otherwise equal `params`
   * continues a list and drops nothing. Where one type fills several lists, name the list in place of `true`.
   */
  onlyNewest?: true | string;
  /**
   * For a list that many load again, each after a change of their own. Only the newest call of this type counts, and
   * whoever awaits an older one for the same list gets the newest one's result.
   */
  sharesNewest?: true;
  /**
   * For a load of records that the app changes: the paths of their changes. If one goes through while the load is on
   * its way, the answer may still hold the old records, and the load is sent once more.
   */
  outdatedBy?: readonly string[];
  /** Action types that make the answer useless. Any of them drops the call at once. */
  droppedBy?: readonly LocalType[];
  /** For what must not be made twice. */
  trace?: Trace;
  /**
   * Whether sending the call twice does the same as sending it once. By default, that is true for GET and PUT. If no
   * answer comes to a call that isn't repeatable, the failure says that it may have gone through.
   */
  isRepeatable?: boolean;
}

/** Where to see what a call has made, when its own answer is lost. */
export interface Trace<Made extends { id: Id } = { id: Id }> {
  /** The list that would hold it. */
  list: RequestRecord;
  /** The records in that list's body that look like what is sent. */
  find(body: unknown): readonly Made[];
  /**
   * The records that were in the list before the call, if the app knows them all, including what it has just added
   * itself. Give an empty list if nothing but such a call can make what `find` looks for.
   */
  known?: readonly { id: Id }[];
  /** For a deletion whose `list` is the record itself: what counts as found if the service answers 404. */
  gone?: readonly Made[];
  /** The service fetches, converts or publishes something for it, which may take half a minute. */
  isSlow?: boolean;
  /**
   * What the call is made for, such as the number of the open post. A call with the same content counts as a repeat
   * only if its `occasion` is the same too.
   */
  occasion?: number;
  /**
   * Puts the lost answer together from the records that are new in the list. Gives nothing if they may not be the
   * call's work, or while more of them may still come; at the last look, it makes do with those that are there.
   */
  answer(made: readonly Made[], isLastLook: boolean): Partial<HttpAnswer & JobAnswer> | undefined;
}

/** A request whose answer is `Data`. Only a body that may be absent, or is never read, goes unchecked. */
export type RequestFor<Data> = RequestRecord &
  (undefined extends Data
    ? { answer?: never }
    : {
        answer: [Data] extends [readonly unknown[]]
          ? 'list'
          : Data extends readonly unknown[]
            ? never
            : 'record' | 'map';
      });

declare const answerType: unique symbol;

/** `Extra` is what the reducers need to know about the request; it travels with the call and is never sent. */
export type RequestAction<Answer = unknown, Extra = unknown> = {
  type: RequestType;
  payload: { request: RequestRecord; additionalParameters: Extra };
  /** Only for the compiler: never set. */
  [answerType]?: Answer;
};

export interface HttpAnswer<Data = unknown> {
  data: Data;
  status: number;
  /** The names are in lower case. */
  headers: Record<string, string | undefined>;
}

/** The last status of a server job. */
export interface JobAnswer<Payload = unknown, Data = unknown> {
  status: string;
  payload?: Payload;
  data: Data;
}

/** The body of a refusal. Show it through `firstError`. */
export interface ErrorBody {
  error?: string;
  errors?: string[];
  message?: string;
  /** With status 423: the account that waits for its e-mail address to be confirmed. */
  id?: Id;
  email?: string;
}

export interface Refusal {
  /** The HTTP status, or the status of a job that went wrong. */
  status: number | string;
  data?: ErrorBody;
  /** What a job that went wrong has made. */
  payload?: unknown;
}

export type Answered<Answer, Extra> = Answer & {
  config: RequestRecord & { sourceAction: RequestAction<unknown, Extra> };
};

type SuccessAction<Answer = unknown, Extra = unknown> = {
  type: `${string}_SUCCESS`;
  payload: Answered<Answer, Extra>;
  meta: { sourceAction: RequestAction<unknown, Extra> };
};

export type FailAction<Extra = unknown> = {
  type: `${string}_FAIL`;
  /** Absent when no answer came. */
  payload?: Answered<Refusal, Extra>;
  meta: { sourceAction: RequestAction<unknown, Extra> };
};

/** What dispatching a request resolves with: nothing for a dropped call. It never rejects. */
export type Result<Answer = unknown, Extra = unknown> = SuccessAction<Answer, Extra> | FailAction<Extra> | undefined;

/** For example `ResultOf<ReturnType<typeof getPost>>`. */
export type ResultOf<Action> = Action extends RequestAction<infer Answer, infer Extra> ? Result<Answer, Extra> : never;

/** How a token renewal ended. "unreachable" keeps the session: try again later. */
export type Renewal = 'renewed' | 'unreachable' | 'signedOut';

/** How a call ended, before it becomes an action with this payload. */
export interface Outcome {
  ok: boolean;
  payload?: HttpAnswer | JobAnswer;
}
