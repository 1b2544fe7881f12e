import {
  generateAIImages,
  generateAIText,
  resetAIImages,
  resetAITexts,
  setAIResultsCurrentIndex,
} from '@/core/actions/ai';
import { exchange, launchSignedIn } from '@/core/testing';

test('each new text is the one shown, and a failure changes nothing', async () => {
  const app = await launchSignedIn();
  const generate = (body: object, status = 200) =>
    exchange(app, app.dispatch(generateAIText('', [])), body, { status });
  await generate({ text: 'one' });
  await generate({ text: 'two' });
  app.dispatch(setAIResultsCurrentIndex(0));
  await generate({ text: 'three' });
  await generate({}, 500);
  expect(app.state().ai).toMatchObject({
    aiTexts: ['one', 'two', 'three'],
    aiTextsCurrentIndex: 2,
    generateTextLoading: false,
  });
  app.dispatch(resetAITexts());
  expect(app.state().ai).toMatchObject({ aiTexts: [], aiTextsCurrentIndex: 0 });
});

test('generated images take the place of the samples until a reset', async () => {
  const app = await launchSignedIn();
  const count = () => app.state().ai.aiImages.length;
  await exchange(app, app.dispatch(generateAIImages('fjord')), { media: [{ id: 1 }] });
  expect(count()).toBe(1);
  await exchange(app, app.dispatch(generateAIImages('fjord')), {}, { status: 500 });
  expect(count()).toBe(0);
  app.dispatch(resetAIImages());
  expect(count()).toBe(40);
});
