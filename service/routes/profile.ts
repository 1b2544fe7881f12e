/*
 * Routes with which signed-in users change their own profile, settings, address and password, or
 * delete their account. Handlers write straight to the user's row, and several answer with
 * showProfile of the result. A new address takes two steps: it waits in unconfirmed_email until
 * the link with the newest token is opened, and until then the old address stays in force. The
 * route for that link is the one open route here.
 */
import { html, page } from '../http/html';
import { is } from '../http/is';
import { find, refuse } from '../http/reply';
import { route } from '../http/route';
import { stateOf, type Db, type UserRow } from '../state/db';
import { deleteUser } from '../state/deletion';
import { storeFile } from '../state/files';
import { demand, workspacesOf } from '../state/rights';
import { randomToken } from '../state/sessions';
import { showProfile } from '../state/show';
import { sendMail, userByEmail } from '../state/users';
import { newPassword } from './session';

/**
 * Path parameters are text, so the numeric id is turned into text before the comparison.
 */
const demandSelf = (user: UserRow, id: string) => demand(String(user.id) === id);

/** What the link in the newest mail about a new address holds. */
const emailChangeOf = stateOf((_user: UserRow): { token?: string } => ({}));

/** To the current address: whoever holds a forgotten phone must not be able to take the account away. */
function askToConfirmEmail(db: Db, user: UserRow) {
  // Each call overwrites the token, so of several mails only the link in the newest one can still
  // match.
  const token = randomToken();
  emailChangeOf(user).token = token;
  const link = `${db.origin}/users/confirmation/${token}`;
  // The text reads unconfirmed_email from the row, so callers must have set it before.
  sendMail(db, user.email, `To make ${user.unconfirmed_email} your address, open ${link}`);
}

export const profileRoutes = [
  route.user('GET /api/v1/users/me', {}, ({ db, user }) => showProfile(db, user)),

  route.user(
    'PUT /api/v1/users/:id',
    { body: { persona: is.record({ role: is.filled, source: is.filled, goal: is.filled }) } },
    ({ db, user, params, body }) => {
      demandSelf(user, params.id);
      return showProfile(db, Object.assign(user, body));
    },
  ),

  route.user(
    'PUT /api/v1/users/:id/default_workspace',
    { body: { workspace_id: is.id } },
    ({ db, user, params, body }) => {
      demandSelf(user, params.id);
      // The search covers only the user's own workspaces, so the id of a stranger's workspace is
      // answered with 404 and the old choice stays.
      user.workspace = find(workspacesOf(db, user), body.workspace_id, 'Workspace').id;
      return { workspace_id: user.workspace };
    },
  ),

  route.user(
    'PUT /api/v1/users/update_profile',
    {
      body: {
        name: is.optional(is.upTo(100)),
        referred_by: is.optional(is.matching(/^[\w.-]+$/, 'names nobody we know')),
        open_ai_key: is.optional(is.where(is.text, key => key === '' || key.startsWith('sk-'), 'is invalid')),
        picture: is.optional(is.picture),
      },
    },
    ({ db, user, body: { picture, ...fields } }) => {
      // Stands before the first write, so a refused request changes neither the picture nor any
      // other field.
      if (fields.referred_by && user.referred_by) refuse(422, 'You have already named who referred you.');
      // A missing picture keeps the stored one, an empty value removes it, and a file replaces it.
      // It is split from the other fields so that Object.assign below does not write the upload
      // itself over the stored file.
      if (picture !== undefined) user.picture = picture ? storeFile(db, picture) : undefined;
      return showProfile(db, Object.assign(user, fields));
    },
  ),

  route.user(
    'PUT /api/v1/settings',
    {
      body: {
        language: is.optional(is.language),
        timezone: is.optional(is.timeZone),
        is_military: is.optional(is.flag),
        week_starts_on_monday: is.optional(is.flag),
        start_day_at: is.optional(is.nullable(is.matching(/^([01]\d|2[0-3]):[0-5]\d$/))),
      },
      refusesWith: 'message',
    },
    ({ db, user, body: { start_day_at, ...settings } }) => {
      // Object.assign skips a source that is null or undefined, so '07:30' is written, while null
      // passes the check above but leaves the stored start of the day as it is.
      Object.assign(user.settings, settings, start_day_at && { start_day_at });
      return showProfile(db, user);
    },
  ),

  route.user(
    'PATCH /api/v1/users/update_user_settings',
    {
      body: {
        user: is.record({
          unconfirmed_email: is.optional(is.email),
          current_password: is.optional(is.text),
          password: is.optional(newPassword),
          password_confirmation: is.optional(is.text),
        }),
      },
      refusesWith: 'message',
    },
    ({ db, user, body: { user: change } }) => {
      // An address takes precedence: password fields in the same request are not looked at.
      if (change.unconfirmed_email) {
        if (userByEmail(db, change.unconfirmed_email)) refuse(422, 'Email has already been taken.');
        user.unconfirmed_email = change.unconfirmed_email;
        return askToConfirmEmail(db, user);
      }
      if (!change.password) refuse(422, "Password can't be blank.");
      // A user who came from a social network may have no password. Without the first test,
      // leaving out current_password would compare undefined with undefined and pass.
      if (!user.password || change.current_password !== user.password) refuse(422, 'Current password is invalid.');
      if (change.password_confirmation !== change.password) refuse(422, "Password confirmation doesn't match.");
      user.password = change.password;
    },
  ),

  route.user('POST /api/v1/users/cancel_email_change', {}, ({ user }) => {
    // The token stays, but its link is void, because the confirmation route also needs a pending
    // address.
    user.unconfirmed_email = undefined;
  }),

  route.user('POST /api/v1/users/reconfirm_email', {}, ({ db, user }) => {
    if (!user.unconfirmed_email) refuse(422, 'No change of address is pending.');
    askToConfirmEmail(db, user);
  }),

  route.open('GET /users/confirmation/:token', {}, ({ db, params }) => {
    // A user who never asked for a change has an undefined token, which no path parameter can
    // equal.
    const user = db.users.find(one => emailChangeOf(one).token === params.token);
    const email = user?.unconfirmed_email;
    // The address is checked again, since somebody else may have taken it after the mail was sent.
    // A link that was already used ends here too, as the pending address is cleared below.
    if (!email || userByEmail(db, email)) return page('This link has expired', html`<p>Nothing has changed.</p>`);
    Object.assign(user, { email, unconfirmed_email: undefined });
    return page('Address confirmed', html`<p>From now on you sign in as <b>${email}</b>.</p>`);
  }),

  route.user('PATCH /api/v1/users/reset_password', {}, ({ db, user }) => {
    sendMail(db, user.email, 'Somebody asked for a new password for your account.');
    return { message: 'You will receive an email with instructions on how to reset your password in a few minutes.' };
  }),

  route.user('DELETE /api/v1/users', { body: { password: is.text, reason: is.text, details: is.text } }, call => {
    const { db, user, body } = call;
    // The app asks for no password and sends an empty one.
    if (body.password && body.password !== user.password) refuse(422, 'Password is invalid.');
    // Signing in again reverses this, through undoDeletion in signedIn of the session routes.
    deleteUser(db, user);
    return { message: 'Your account has been deleted. Sign in within 7 days to undo that.' };
  }),

  route.user(
    'PUT /api/v1/settings/bonus/feedback',
    {
      body: {
        stars: is.between(1, 5),
        source: is.text,
        best_thing: is.text,
        worst_thing: is.text,
        killer_feature: is.text,
        payment: is.text,
        comment: is.text,
      },
    },
    ({ user: { settings } }) => {
      // Only the state of the feedback bonus changes. The other bonuses and the other fields of
      // this one are copied over, and spreading an undefined value adds nothing when there are
      // none yet.
      settings.bonuses = { ...settings.bonuses, feedback: { ...settings.bonuses?.feedback, state: 'pending' } };
    },
  ),
];
