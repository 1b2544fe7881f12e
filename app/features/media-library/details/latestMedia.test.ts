import { exchange, launchSignedIn, switchWorkspace } from '@/core/testing';
import { inWorkspace } from '@/core/whichWorkspace';
import type { LibraryMedia } from '@/foundation/records';
import { getLatestMedia } from './latestMedia';

const shown: LibraryMedia = { id: 4, type: 'photo', path: 'https://cdn.test/4.png', name: 'Fjord' };
const renamed = { id: 4, name: 'Lake' };

test.each([
  [[[renamed]], 'Lake'],
  [
    [
      [{ id: 4, validity: {} }],
      [
        { id: 5, name: 'Fjord 2' },
        { id: 4, name: 'Fjord', caption: 'Dawn' },
      ],
    ],
    'Fjord',
  ],
  [[[], []], 'Fjord'],
])('of an item that the service describes with %j, the latest name is %s', async (answers, name) => {
  const { dispatch, service } = await launchSignedIn();
  const latest = getLatestMedia(shown, dispatch);
  for (const media of answers) await (await service.next()).answer({ media });
  expect(await latest).toEqual({ ...shown, ...answers.at(-1)?.find(({ id }) => id === 4), name });
  expect(await service.untaken()).toEqual([]);
});

test('an item that was opened before a tapped reminder of another workspace is still looked for in its own', async () => {
  const app = await launchSignedIn();
  await switchWorkspace(app, 2);
  const search = getLatestMedia(shown, request => app.dispatch(inWorkspace(1, request)));
  const latest = await exchange(app, search, { media: [renamed] });
  expect(latest?.name).toBe('Lake');
});
