import type { Db } from '../state/db';
import { memberOf } from '../state/rights';
import { authenticate } from '../state/sessions';
import { is, type Checked, type Shape } from './is';
import { find, Refusal, refuse, Reply } from './reply';

type Name = `${'GET' | 'HEAD' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'} /${string}`;

type ParamsOf<Path> = Path extends `${string}:${infer Rest}`
  ? Rest extends `${infer Param}/${infer Further}`
    ? Param | ParamsOf<Further>
    : Rest
  : never;

/** A request as it came, before any check. */
export interface Incoming {
  db: Db;
  params: Record<string, string>;
  query: Record<string, unknown>;
  body: unknown;
  bytes: Buffer;
  header(name: string): string | undefined;
}

interface Takes<Query, Body> {
  query?: Query;
  /** JSON or a multipart form. */
  body?: Body;
  /** A few requests are refused with `{ message }` in place of `{ errors }`. */
  refusesWith?: 'message';
}

interface Call<N, Query extends Shape, Body extends Shape> extends Pick<Incoming, 'db' | 'bytes' | 'header'> {
  params: Record<ParamsOf<N>, string>;
  query: Checked<Query>;
  body: Checked<Body>;
  /** For a body that comes in two forms: the handler checks it. */
  uncheckedBody: unknown;
}

export interface Route<N extends string = string> {
  name: N;
  answer(incoming: Incoming): unknown;
}

type Nothing = Record<never, never>;

const admitting =
  <Caller>(admit: (incoming: Incoming) => Caller) =>
  <N extends Name, Query extends Shape = Nothing, Body extends Shape = Nothing>(
    name: N,
    takes: Takes<Query, Body>,
    handle: (call: Call<N, Query, Body> & Caller) => unknown,
  ): Route<N> => ({
    name,
    answer(incoming) {
      const caller = admit(incoming);
      try {
        const query = is.record(takes.query ?? ({} as Query))(incoming.query, 'query');
        const body = is.record(takes.body ?? ({} as Body))(incoming.body ?? {}, 'body');
        return handle({ ...incoming, ...caller, query, body, uncheckedBody: incoming.body });
      } catch (error) {
        if (error instanceof Refusal && takes.refusesWith) return new Reply(error.status, { message: error.message });
        throw error;
      }
    },
  });

const signedIn = ({ db, header }: Incoming) => ({ user: authenticate(db, header('authorization')) });

function inWorkspace(incoming: Incoming) {
  const { user } = signedIn(incoming);
  const id = incoming.params.workspaceId ?? incoming.header('kavori-workspace-id');
  const workspace = find(incoming.db.workspaces, id ?? refuse(400, 'Choose a workspace first.'), 'Workspace');
  const member = memberOf(workspace, user) ?? refuse(403, 'You have no access to this workspace.');
  return { user, workspace, member };
}

/**
 * Declares a request: who may send it, what it takes and how it is answered. The handler gets only requests that
 * fit the declaration, which also gives `params`, `query` and `body` their types.
 */
export const route = {
  open: admitting(() => ({})),
  /** Adds `user`. */
  user: admitting(signedIn),
  /** Adds `user`, `workspace` (named by `:workspaceId`, else by the header) and the user's place in it, `member`. */
  workspace: admitting(inWorkspace),
};
