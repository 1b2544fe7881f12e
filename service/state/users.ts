import { randomInt } from 'node:crypto';

import type { Id, NotificationRecord, Role, UserSettings } from '@/foundation/records';

import type { Db, MemberRow, UserRow, WorkspaceRow } from './db';
import { eraseOverdueUsers } from './deletion';

type NewUser = Pick<UserRow, 'name' | 'email'> & Partial<Omit<UserRow, 'settings'>>;

export function addUser(db: Db, fields: NewUser, settings: Partial<UserSettings> = {}): UserRow {
  const user: UserRow = {
    id: db.nextId(),
    workspace: null,
    persona: null,
    unread_notifications: 0,
    pushTokens: new Set(),
    notifications: [],
    ...fields,
    settings: {
      timezone: settings.timezone ?? 'Europe/Berlin',
      language: settings.language ?? 'en_US',
      is_military: false,
      week_starts_on_monday: true,
      start_day_at: '08:00',
      bonuses: {
        feedback: { state: null, discount: 0.05 },
        blog: { state: null, discount: 0.1 },
        trustpilot: { state: 'approved', discount: 0.1 },
        capterra: { state: 'pending', discount: 0.1 },
        linkedin: { state: 'declined', discount: 0.02 },
        facebook: { state: null, discount: 0.07 },
        google: { state: null, discount: 0 },
        softwarereviews: { state: null, discount: 0 },
      },
    },
  };
  db.users.push(user);
  return user;
}

export function userByEmail(db: Db, email: string) {
  // No timer erases users whose time is over. So it is done here: every way into an account begins with its address.
  eraseOverdueUsers(db);
  return db.users.find(user => user.email.toLowerCase() === email.toLowerCase());
}

export function addMember(workspace: WorkspaceRow, user: UserRow, role: Role, more: Partial<MemberRow> = {}) {
  const member: MemberRow = { user, role, pending_invitation: false, access: new Map(), ...more };
  workspace.members.push(member);
  return member;
}

export function addWorkspace(db: Db, fields: Pick<WorkspaceRow, 'name' | 'picture' | 'industry' | 'owner'>) {
  const empty = { members: [], accounts: [], groups: [], labels: [], media: [], posts: [] };
  const workspace: WorkspaceRow = { id: db.nextId(), ...fields, ...empty };
  addMember(workspace, fields.owner, 'owner');
  db.workspaces.push(workspace);
  return workspace;
}

export function sendMail(db: Db, to: string, text: string) {
  db.mails.push({ to, text });
  db.onMail?.({ to, text });
}

export function sendConfirmationCode(db: Db, user: UserRow) {
  user.confirmationCode = String(randomInt(100_000, 1_000_000));
  sendMail(db, user.email, `Your confirmation code is ${user.confirmationCode}.`);
}

/** Stores a notification and sends it over the real-time channel. */
export function notify(
  db: Db,
  user: UserRow,
  reason: string,
  details: NotificationRecord['details'],
  id: Id = db.nextId(),
) {
  const notification = { id, reason, created_at: new Date(db.now()).toISOString(), details };
  user.notifications.unshift(notification);
  user.unread_notifications += 1;
  db.broadcast(user.id, notification);
  return notification;
}
