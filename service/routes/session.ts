/*
 * Signs users in by password, mailed code or social network and keeps their sessions alive. The
 * password, verification and network paths end in signedIn, which opens the session and sends its
 * tokens as headers. Social sign-ins can take several requests, and what must be remembered
 * between them lies in socialOf with a time limit. A code from the login page leads to a session,
 * to the second factor, or to giving and confirming an address.
 */
import type { Release, SignInAnswer } from '@/foundation/records';

import { appLink, authorizationPage } from '../http/html';
import { is } from '../http/is';
import { refuse, Reply } from '../http/reply';
import { route, type Incoming } from '../http/route';
import { cast } from '../seed/users';
import { stateOf, type Db, type UserRow } from '../state/db';
import { undoDeletion } from '../state/deletion';
import { requiresTwoFactor } from '../state/rights';
import { openSession, randomToken, renewSession, tokenHeaders } from '../state/sessions';
import { isSavedDevice, passSecondFactor, saveDevice } from '../state/twoFactor';
import { addUser, sendConfirmationCode, userByEmail } from '../state/users';

/**
 * Shared with the change of password in the profile routes, so both places demand the same length:
 * seven characters are refused, eight pass.
 */
export const newPassword = is.where(is.filled, text => text.length >= 8, 'is too short (minimum is 8 characters)');

/**
 * Its keys have to cover the values of provider below, because the title of the sign-in page is
 * looked up here by the provider asked for.
 */
const socialNetworks = { facebook: 'Facebook', twitter: 'X', linkedin: 'LinkedIn', google: 'Google', apple: 'Apple' };
const provider = is.oneOf(['facebook', 'twitter', 'linkedin', 'google', 'apple']);

/** Who can be chosen on the played sign-in page of a network. */
const identities: { name: string; email?: string }[] = [
  cast.demo,
  cast.twoFactor,
  cast.unconfirmed,
  { name: 'Sam Rivera', email: 'sam@example.com' },
  { name: 'Kim Without-Address' },
];

/** The steps of social sign-ins under way. Each is good for a short time only. */
const socialOf = stateOf((_db: Db) => ({
  codes: new Map<string, { provider: string; name: string; email?: string; until: number }>(),
  withoutAddress: new Map<string, { user: UserRow; until: number }>(),
  beforeSecondFactor: new Map<UserRow, number>(),
}));
/**
 * Ten minutes from now by the service's own clock, which tests can move.
 */
const soon = (db: Db) => db.now() + 10 * 60_000;

/**
 * Since refuse does not return, the result is always text. Some handlers call this only for the
 * refusal and ignore the id.
 */
const deviceIdOf = (header: Incoming['header']) => header('x-device-id') ?? refuse(400, 'The device is not named.');

const unconfirmed = 'You have to confirm your email address before continuing.';

function signedIn(db: Db, user: UserRow) {
  undoDeletion(db, user);
  const answer: SignInAnswer = { has_2fa: Boolean(user.twoFactor), require_2fa: requiresTwoFactor(db, user) };
  // Without a workspace the record is empty, so the header is left out and not sent as the text
  // "undefined".
  const workspace: Record<string, string> = user.workspace ? { 'kavori-workspace-id': String(user.workspace) } : {};
  return new Reply(200, answer, { ...tokenHeaders(openSession(db, user)), ...workspace });
}

/**
 * The device id is demanded here only of users with a second factor, as the check stops at
 * twoFactor otherwise.
 */
const needsSecondFactor = ({ twoFactor }: UserRow, header: Incoming['header']) =>
  twoFactor && !isSavedDevice(twoFactor, deviceIdOf(header), header('mobile-user-agent'));

export const sessionRoutes = [
  route.open('GET /api/v1/mobile/releases', {}, ({ db }): Release => db.release),

  route.open(
    'POST /api/v1/auth/mobile/sign_in',
    {
      body: {
        email: is.text,
        password: is.optional(is.nullable(is.text)),
        otp_attempt: is.optional(is.text),
        remember_device: is.optional(is.flag),
      },
    },
    ({ db, body, header }) => {
      const deviceId = deviceIdOf(header);
      const { beforeSecondFactor } = socialOf(db);
      const user = userByEmail(db, body.email);
      // Holds only if a one-time code is sent and the user passed a network within the last ten
      // minutes. A user without such a note counts as 0, which lies before any current time.
      const cameByNetwork = user && body.otp_attempt && (beforeSecondFactor.get(user) ?? 0) > db.now();
      // A password that is given decides alone, so a wrong one is not made good by an earlier
      // network sign-in. If it is missing, null or empty, the network counts.
      const passes = body.password ? body.password === user?.password : cameByNetwork;
      if (!user || !passes) refuse(401, 'Invalid email or password.');
      // Comes after the check of the password, so only somebody who passed it learns that the
      // address is unconfirmed.
      if (user.confirmationCode) refuse(423, unconfirmed);

      // A code that is sent is checked even on a saved device. Without one, the branch below asks
      // for it unless the device is known.
      if (user.twoFactor && body.otp_attempt !== undefined) {
        if (!passSecondFactor(db, user.twoFactor, body.otp_attempt)) refuse(401, 'The code is not valid.');
        if (body.remember_device) saveDevice(db, user.twoFactor, deviceId, header('mobile-user-agent'));
        // The network sign-in stands in for the password once. Any further sign-in without a
        // password has to go through the network again.
        beforeSecondFactor.delete(user);
      } else if (needsSecondFactor(user, header)) {
        return { '2fa': true };
      }
      return signedIn(db, user);
    },
  ),

  route.open('POST /api/v1/auth/mobile/token', {}, ({ db, header }) => {
    deviceIdOf(header);
    const session = renewSession(db, header('x-refresh-token'));
    // Checked at each renewal, so a session that is already open also learns that two-factor
    // sign-in has become required.
    const mustTurnOn = requiresTwoFactor(db, session.user) && !session.user.twoFactor;
    return new Reply(mustTurnOn ? 202 : 200, {}, tokenHeaders(session));
  }),

  route.open(
    'POST /api/v1/auth/mobile/sign_up',
    {
      body: {
        name: is.filled,
        email: is.email,
        password: newPassword,
        timezone: is.timeZone,
        marketing_consent: is.flag,
        language: is.optional(is.language),
        recaptcha: is.filled,
      },
    },
    ({ db, body: { name, email, password, timezone, language }, header }) => {
      deviceIdOf(header);
      const known = userByEmail(db, email);
      if (known?.confirmationCode) {
        // The code has to go out before refuse, which ends the handler. Somebody who lost the
        // first mail gets another by signing up again.
        sendConfirmationCode(db, known);
        refuse(423, unconfirmed);
      }
      if (known) refuse(422, 'Email has already been taken.');
      // Opens no session: the new user gets tokens only from the verify route, with the code from
      // this mail.
      sendConfirmationCode(db, addUser(db, { name, email, password }, { timezone, language }));
    },
  ),

  route.open('POST /api/v1/auth/mobile/verify', { body: { email: is.email, code: is.filled } }, ({ db, body }) => {
    const user = userByEmail(db, body.email);
    // Also refuses unknown addresses and users already confirmed: both yield undefined, which a
    // filled code never equals.
    if (user?.confirmationCode !== body.code) refuse(422, 'The code is not valid.');
    user.confirmationCode = undefined;
    return signedIn(db, user);
  }),

  route.open('POST /api/v1/auth/mobile/resend', { body: { email: is.email } }, ({ db, body }) => {
    const user = userByEmail(db, body.email);
    if (!user?.confirmationCode) refuse(422, 'This address does not wait for a confirmation.');
    sendConfirmationCode(db, user);
  }),

  route.open('GET /api/v1/oauth/login-url', { query: { provider } }, ({ db, query }) => {
    const choices = identities.map(({ name, email }) => {
      const code = randomToken();
      // A code is made for each identity when the page is built, and the one in the chosen link
      // tells the authenticate route who was picked.
      socialOf(db).codes.set(code, { ...query, name, email, until: soon(db) });
      return { label: `Continue as ${name}`, link: appLink('login', { code, ...query, extra: 'mobile' }) };
    });
    return authorizationPage(`Sign in with ${socialNetworks[query.provider]}`, choices);
  }),

  route.open(
    'POST /api/v1/oauth/authenticate',
    {
      body: {
        code: is.filled,
        provider,
        extra: is.optional(is.text),
        timezone: is.timeZone,
        language: is.optional(is.language),
      },
    },
    ({ db, body, header }) => {
      deviceIdOf(header);
      const social = socialOf(db);
      const granted = social.codes.get(body.code);
      // Removed before it is checked, so a code is used up even when the attempt is refused for
      // the wrong provider.
      social.codes.delete(body.code);
      // An unknown code gives undefined as provider and is refused by the first comparison, so
      // granted exists from here on.
      if (granted?.provider !== body.provider || granted.until < db.now()) refuse(422, 'The sign-in has expired.');

      const { name, email } = granted;
      // With an address, an existing user is found again. Without one there is nothing to search
      // by, so a new user with an empty address is added.
      const user = (email && userByEmail(db, email)) || addUser(db, { name, email: email ?? '' }, body);
      if (!email || user.confirmationCode) {
        const id = randomToken();
        // The id is the client's only handle on this user until an address is confirmed, and the
        // route for the address expects it back.
        social.withoutAddress.set(id, { user, until: soon(db) });
        return new Reply(423, { id, email, errors: [unconfirmed] });
      }
      if (!needsSecondFactor(user, header)) return signedIn(db, user);
      // Lets the sign-in route accept a one-time code without a password for the next ten minutes.
      social.beforeSecondFactor.set(user, soon(db));
      return { '2fa': true, email };
    },
  ),

  route.open(
    'PUT /api/v1/auth/mobile/email',
    { body: { id: is.filled, email: is.email, marketing_consent: is.flag } },
    ({ db, body }) => {
      const waiting = socialOf(db).withoutAddress.get(body.id);
      // Once the user has a confirmed address the id is worthless, even within its ten minutes, so
      // it cannot be used to change that address later.
      const stillWaits = waiting && waiting.until > db.now() && (!waiting.user.email || waiting.user.confirmationCode);
      if (!stillWaits) refuse(422, 'The sign-in has expired.');
      // A free address finds nobody and falls back to the waiting user, so it passes, as does the
      // user's own unconfirmed one. Only an address of somebody else differs.
      if ((userByEmail(db, body.email) ?? waiting.user) !== waiting.user) refuse(422, 'Email has already been taken.');
      // Must come before the code is sent, because sendConfirmationCode is given only the user and
      // no address.
      waiting.user.email = body.email;
      sendConfirmationCode(db, waiting.user);
    },
  ),

  route.user('PUT /api/v1/auth/mobile/fcm_token', { body: { token: is.filled } }, ({ user, body }) => {
    user.pushTokens.add(body.token);
  }),

  route.user('DELETE /api/v1/auth/mobile/fcm_token', { body: { token: is.filled } }, ({ user, body }) => {
    user.pushTokens.delete(body.token);
  }),
];
