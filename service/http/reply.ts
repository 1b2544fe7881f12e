/** An answer with a status or headers of its own. Anything else that a handler returns goes out as JSON with 200. */
export class Reply {
  constructor(
    readonly status: number,
    /** Bytes go out as they are, any other value as JSON. */
    readonly body?: unknown,
    readonly headers: Record<string, string> = {},
  ) {}
}

export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

/** Ends the request with `{ errors: [message] }`. Never use 401 for a wrong value: the app would renew its token. */
export function refuse(status: number, message: string): never {
  throw new Refusal(status, message);
}

/** The record with this id, or 404. Given a workspace's own list, this is what keeps foreign ids out. */
export function find<Row extends { id: number | string }>(
  rows: readonly Row[],
  id: number | string,
  what: string,
): Row {
  return rows.find(row => String(row.id) === String(id)) ?? refuse(404, `${what} not found.`);
}
