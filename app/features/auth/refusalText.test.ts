import { signIn } from '@/core/actions/session';
import { credentials, exchange, launch } from '@/core/testing';
import { AppStrings } from '@/i18n';
import { refusalText } from './refusalText';

const GENERAL = 'Something went wrong. Please try again.';

test.each([
  [401, {}, 'The code you pasted is not correct!'],
  [422, { errors: ['No'] }, 'The code you pasted is not correct!'],
  [429, { errors: ['Too many attempts. Wait a minute.'] }, 'Too many attempts. Wait a minute.'],
  [429, { error: 'Too Many Requests' }, GENERAL],
  [408, {}, GENERAL],
  [503, {}, GENERAL],
])('a sign-in answered %d with %j reads %j', async (status, body, text) => {
  const app = await launch();
  const result = await exchange(app, app.dispatch(signIn(credentials)), body, { status });
  expect(refusalText(result, AppStrings.AUTHENTICATION_INCORRECT_CODE)).toBe(text);
});
