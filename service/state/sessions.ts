import { randomBytes } from 'node:crypto';

import { refuse } from '../http/reply';
import type { Db, Session, UserRow } from './db';

const accessTime = 15 * 60_000;

export const randomToken = () => randomBytes(18).toString('base64url');

const freshTokens = (db: Db) => ({
  accessToken: `Bearer ${randomToken()}`,
  expiresAt: db.now() + accessTime,
  refreshToken: randomToken(),
});

export function openSession(db: Db, user: UserRow): Session {
  const session = { user, ...freshTokens(db) };
  db.sessions.push(session);
  return session;
}

export function renewSession(db: Db, token: string | undefined): Session {
  const session = db.sessions.find(one => token && (one.refreshToken === token || one.formerRefreshToken === token));
  if (!session) refuse(401, 'Your session has ended. Please sign in again.');
  return Object.assign(session, freshTokens(db), { formerRefreshToken: token });
}

export function authenticate(db: Db, token: string | undefined): UserRow {
  const session = db.sessions.find(({ accessToken }) => accessToken === token);
  if (!session || session.expiresAt <= db.now()) refuse(401, 'You need to sign in before continuing.');
  session.formerRefreshToken = undefined;
  return session.user;
}

export const tokenHeaders = ({ accessToken, refreshToken }: Session) => ({
  authorization: accessToken,
  'x-refresh-token': refreshToken,
});

/** For a restart of the service. It seeds the same users again, and their email addresses tell whose session it is. */
export const savedSessions = (db: Db) => db.sessions.map(({ user, ...tokens }) => ({ ...tokens, email: user.email }));

export function restoreSessions(db: Db, saved: ReturnType<typeof savedSessions>) {
  db.sessions = saved.flatMap(({ email, ...tokens }) => {
    const user = db.users.find(seeded => seeded.email === email);
    return user ? { user, ...tokens } : [];
  });
}
