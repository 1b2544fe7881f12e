import { launchSignedIn, pass } from '@/core/testing';
import { startWorkspace } from './actions';

test('a workspace that may have been made is looked for, since the user is told to check', async () => {
  const app = await launchSignedIn();
  void app.dispatch(startWorkspace('Bakery', 'Retail'));
  await (await app.service.next()).answer([]);
  for (let lost = 0; lost < 3; lost++) {
    await (await app.service.next()).lose();
    await pass(3000);
  }
  await (await app.service.next()).answer([{ id: 2, name: 'Bakery' }]);
  expect(app.state().workspaces).toMatchObject({ isOnboarded: true, workspaces: [{ id: 2 }] });
});
