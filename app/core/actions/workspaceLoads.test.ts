import { launchSignedIn } from '../testing';
import { loadMissing } from './workspaceLoads';

test('what a load has failed to bring is asked for again, and nothing else', async () => {
  const { dispatch, service } = await launchSignedIn();
  dispatch(loadMissing());
  dispatch(loadMissing());
  expect(await service.untaken()).toEqual([
    'GET /api/v1/groups',
    'GET /api/v1/labels',
    'GET /api/v1/workspaces/1/members',
  ]);
  await (await service.next()).answer({}, { status: 500 });
  await (await service.next()).answer({ data: [] });
  await (await service.next()).answer({ members: [] });

  dispatch(loadMissing());
  expect(await service.untaken()).toEqual(['GET /api/v1/groups']);
});
