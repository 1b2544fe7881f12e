import { exchange, launchSignedIn } from '@/core/testing';
import { changeNotificationSettings, getNotificationSettings } from './actions';

test('a load that left before a change asks again, and takes no switch back', async () => {
  const app = await launchSignedIn();
  const load = app.dispatch(getNotificationSettings('push'));
  const early = await app.service.next();
  await exchange(app, app.dispatch(changeNotificationSettings('push', { reauth: false })), { reauth: false });
  await early.answer({ reauth: true });
  await exchange(app, load, { reauth: false });
  expect(app.state().accountSettings.notificationsSettings).toEqual({ reauth: false });
});
