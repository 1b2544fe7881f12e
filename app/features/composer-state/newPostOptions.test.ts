import { generateAIImages } from '@/core/actions/ai';
import { getLocations } from '@/core/actions/locations';
import type { RequestAction } from '@/core/request';
import { exchange, launchSignedIn, switchWorkspace, type TestApp } from '@/core/testing';
import { getHashtags, getMediaOptions, getSignatures } from './actions/optionLists';

let app: TestApp;
const options = () => app.state().newPostOptions;

beforeEach(async () => {
  app = await launchSignedIn();
  await switchWorkspace(app, 2);
});

test.each<[string, () => Promise<unknown>, string]>([
  ['hashtags', () => app.dispatch(getHashtags('', null)), 'hashtags?text='],
  ['signatures', () => app.dispatch(getSignatures([4, 5])), 'workspaces/2/signatures?accounts[]=4&accounts[]=5'],
  ['mediaOptions', () => app.dispatch(getMediaOptions([4])), 'workspaces/2/media_options?accounts[]=4'],
  ['locations', () => app.dispatch(getLocations('threads', 'Oslo', 4)), 'locations/threads?q=Oslo'],
])('the list of %s is loaded, and emptied by a failure', async (list, load, address) => {
  void load();
  const call = await app.service.next();
  expect(decodeURI(call.line)).toBe(`GET /api/v1/${address}`);
  expect(options()).toHaveProperty(`${list}Loading`, true);

  await call.answer([{ id: 1, value: '#fjord' }]);
  expect(options()).toHaveProperty(list, [{ id: 1, value: '#fjord' }]);

  await exchange(app, load(), {}, { status: 500 });
  expect(options()).toMatchObject({ [list]: [], [`${list}Loading`]: false });
});

test.each([
  ['hashtags', getHashtags],
  ['pictures by the AI', generateAIImages],
])('%s for a long text are asked for with an address that servers take', async (_what, ask) => {
  void app.dispatch<RequestAction>(ask('漢'.repeat(5000)));
  expect((await app.service.next()).line.length).toBeLessThan(8000);
});

test('the places are those of the field that searched last', async () => {
  void app.dispatch(getLocations('facebook', 'Ber', 4));
  const older = await app.service.next();
  await exchange(app, app.dispatch(getLocations('threads', 'Oslo', 'threads')), [{ name: 'Oslo' }]);
  await older.answer([{ name: 'Berlin' }]);

  expect(options()).toEqual({
    locations: [{ name: 'Oslo' }],
    searchingLocationFor: 'threads',
    locationsLoading: false,
  });
});
