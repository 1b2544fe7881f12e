import { pictureUrl } from '../pictures';
import type { Db, UserRow } from '../state/db';
import { day, iso } from '../state/time';
import { addUser, userByEmail } from '../state/users';
import demoAccount from './demo.json';

/** All seeded users have this password. */
export const { password } = demoAccount;

/** One user for each road through the app. */
export const cast = {
  demo: {
    name: 'Maya Lindqvist',
    email: demoAccount.email,
    road: 'Owns two workspaces, one of them empty; admin, editor and client in three more',
  },
  admin: { name: 'Jonas Becker', email: 'admin@example.com', road: 'Admin in the demo workspace' },
  editor: { name: 'Priya Raman', email: 'editor@example.com', road: 'Editor whose posts need approval' },
  client: { name: 'Tomás Ferreira', email: 'client@example.com', road: 'Client who may approve but not post' },
  newcomer: { name: 'Noah Williams', email: 'new@example.com', road: 'No workspace yet: onboarding' },
  undecided: { name: 'Amara Okafor', email: 'undecided@example.com', road: 'Two workspaces, none of them current' },
  unconfirmed: { name: 'Elif Yılmaz', email: 'unconfirmed@example.com', road: 'Has to confirm the address' },
  twoFactor: { name: '佐藤 美咲', email: 'twofactor@example.com', road: 'Signs in with a second factor' },
  forcedTwoFactor: {
    name: 'Maximiliane Freifrau von Hohenzollern-Sigmaringen',
    email: 'forced@example.com',
    road: 'Has to turn on two-factor sign-in',
  },
  stranger: { name: 'Victor Stone', email: 'stranger@example.com', road: 'Shares no workspace with the others' },
};

export type Who = keyof typeof cast;

export function seededUser(db: Db, who: Who): UserRow {
  const user = userByEmail(db, cast[who].email);
  if (!user) throw new Error(`The seeded user "${who}" is gone`);
  return user;
}

export function seedUsers(db: Db) {
  for (const { name, email } of Object.values(cast)) {
    const persona = { role: 'Marketing team', source: 'A friend', goal: 'Save time' };
    addUser(db, { name, email, password, persona, picture: pictureUrl(db, 'person', name) });
  }
  for (const who of ['newcomer', 'unconfirmed'] as const) {
    Object.assign(seededUser(db, who), { persona: null, picture: undefined });
  }
  seededUser(db, 'forcedTwoFactor').picture = undefined;
  seededUser(db, 'unconfirmed').confirmationCode = '482916';

  const device = (browser: string, os: string, location: string, daysAgo: number) => {
    const id = db.nextId();
    return { id, deviceId: `device-${id}`, browser, os, location, created_at: iso(db.now() - daysAgo * day) };
  };
  seededUser(db, 'twoFactor').twoFactor = {
    secret: 'KAVORIDEMOSECRET234567KAVORIDEMO',
    backupCodes: ['4f9a1c07be', '82d3e65a10', 'c71b0f94d2'],
    devices: [
      device('Safari Mobile', 'iOS', 'Kyoto, Japan', 3),
      device('Firefox', 'Windows', 'Zürich, Switzerland', 41),
    ],
  };
}
