import type { Db, UserRow } from './db';
import { isOneTimeCode } from './totp';

type TwoFactor = NonNullable<UserRow['twoFactor']>;

/** Whether this is the current code or a backup code, which is then used up. */
export function passSecondFactor(db: Db, twoFactor: TwoFactor, code: string) {
  const isBackup = twoFactor.backupCodes.includes(code);
  twoFactor.backupCodes = twoFactor.backupCodes.filter(unused => unused !== code);
  return isBackup || isOneTimeCode(twoFactor.secret, code, db.now());
}

/** A device is saved under its user agent when two-factor sign-in is turned on, but under its id at a sign-in. */
export const isSavedDevice = ({ devices }: TwoFactor, id: string, agent: string | undefined) =>
  devices.some(({ deviceId }) => deviceId === id || deviceId === agent);

export function saveDevice(db: Db, { devices }: TwoFactor, deviceId: string, agent = '') {
  if (devices.some(device => device.deviceId === deviceId)) return;
  const browser = /Chrome/.test(agent) ? 'Chrome' : 'Safari';
  const isApple = /iPhone|iPad/.test(agent);
  devices.push({
    id: db.nextId(),
    deviceId,
    browser: /Mobile/.test(agent) ? `${browser} Mobile` : browser,
    os: isApple ? 'iOS' : (/Android|Windows|Mac OS|Linux(?!; Android)/.exec(agent)?.[0] ?? 'Unknown'),
    created_at: new Date(db.now()).toISOString(),
    location: 'Berlin, Germany',
  });
}
