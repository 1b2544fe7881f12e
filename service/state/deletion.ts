import { stateOf, type Db, type UserRow, type WorkspaceRow } from './db';

const timeToUndo = 7 * 24 * 60 * 60_000;

/** The accounts whose deletion can still be undone, with the workspaces that are locked meanwhile. */
const deletedOf = stateOf((_db: Db) => new Map<UserRow, { until: number; workspaces: WorkspaceRow[] }>());

export function deleteUser(db: Db, user: UserRow) {
  const workspaces = db.workspaces.filter(({ owner }) => owner === user);
  deletedOf(db).set(user, { until: db.now() + timeToUndo, workspaces });
  db.workspaces = db.workspaces.filter(({ owner }) => owner !== user);
  db.sessions = db.sessions.filter(session => session.user !== user);
  user.pushTokens.clear();
  for (const other of db.users) {
    if (other !== user && workspaces.some(({ id }) => id === other.workspace)) other.workspace = null;
  }
}

export function undoDeletion(db: Db, user: UserRow) {
  db.workspaces.push(...(deletedOf(db).get(user)?.workspaces ?? []));
  deletedOf(db).delete(user);
}

export function eraseOverdueUsers(db: Db) {
  for (const [user, { until }] of deletedOf(db)) {
    if (until > db.now()) continue;
    deletedOf(db).delete(user);
    db.users = db.users.filter(other => other !== user);
    for (const workspace of db.workspaces) workspace.members = workspace.members.filter(one => one.user !== user);
  }
}
