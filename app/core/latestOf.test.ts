import { getLabels } from './actions/labels';
import { latestOf } from './latestOf';
import { launchSignedIn, pass, type PlayedCall } from './testing';

const [latest, atHand] = [{ data: [{ id: 1, name: 'Easter', color: '' }] }, 'at hand'];

test.each<[string, (call: PlayedCall) => Promise<void>, unknown]>([
  ['a slow answer', call => pass(30_000).then(() => call.answer(latest)), latest],
  ['a refusal', call => call.answer({}, { status: 403 }), atHand],
  ['a broken connection', call => call.lose(), atHand],
  ['no answer', () => pass(60_000), atHand],
])('after %s a save goes on', async (_name, end, expected) => {
  const { dispatch, service } = await launchSignedIn();
  const result = jest.fn();
  void latestOf(dispatch(getLabels()), atHand).then(result);
  await end(await service.next());
  expect(result.mock.calls).toEqual([[expected]]);
});
