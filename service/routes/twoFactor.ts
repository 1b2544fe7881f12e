import { randomBytes } from 'node:crypto';

import type { SavedDevice } from '@/foundation/records';

import { is } from '../http/is';
import { find, refuse } from '../http/reply';
import { route } from '../http/route';
import { isOneTimeCode, randomSecret } from '../state/totp';
import { passSecondFactor, saveDevice } from '../state/twoFactor';

const wrongCode = 'The code is not valid.';

export const twoFactorRoutes = [
  route.user('GET /api/v1/users/two_factor_settings/new', {}, ({ user }) => {
    user.offeredSecret ??= randomSecret();
    return { otp_secret: user.offeredSecret };
  }),

  // Turns two-factor sign-in on. If it is on already, renews the backup codes.
  route.user(
    'POST /api/v1/users/two_factor_settings',
    { body: { otp_code: is.filled, remember_device: is.optional(is.nullable(is.flag)) } },
    ({ db, user, body, header }) => {
      const secret = user.twoFactor?.secret ?? user.offeredSecret;
      if (!secret || !isOneTimeCode(secret, body.otp_code, db.now())) refuse(422, wrongCode);
      const backupCodes = Array.from({ length: 10 }, () => randomBytes(5).toString('hex'));
      user.twoFactor = { devices: [], ...user.twoFactor, secret, backupCodes };
      user.offeredSecret = undefined;
      const agent = header('mobile-user-agent');
      if (body.remember_device && agent) saveDevice(db, user.twoFactor, agent, agent);
      return { backup_codes: backupCodes };
    },
  ),

  route.user('DELETE /api/v1/users/two_factor_settings', { body: { otp_code: is.filled } }, ({ db, user, body }) => {
    if (!user.twoFactor || !passSecondFactor(db, user.twoFactor, body.otp_code)) refuse(422, wrongCode);
    user.twoFactor = undefined;
  }),

  route.user('GET /api/v1/saved_devices', {}, ({ user }): SavedDevice[] =>
    (user.twoFactor?.devices ?? []).map(({ deviceId: _deviceId, ...device }) => device),
  ),

  route.user('DELETE /api/v1/saved_devices/:id', {}, ({ user, params }) => {
    const devices = user.twoFactor?.devices ?? [];
    devices.splice(devices.indexOf(find(devices, params.id, 'Device')), 1);
  }),
];
