import {
  generateAIImages,
  generateAIText,
  resetAIImages,
  resetAITexts,
  setAIResultsCurrentIndex,
} from '@/core/actions/ai';
import { exchange, launchSignedIn } from '@/core/testing';
import { newPostClear, newPostClearContent } from '@/features/composer-state';

test('each new text is the one shown, a failure changes nothing, and all go with the post', async () => {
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
  for (const end of [resetAITexts, newPostClearContent]) {
    await generate({ text: 'last' });
    app.dispatch(end());
    expect(app.state().ai).toMatchObject({ aiTexts: [], aiTextsCurrentIndex: 0 });
  }
});

test.each([
  ['discarded', newPostClear],
  ['sent or replaced', newPostClearContent],
])('a text for a post that was %s locks nothing, and never arrives', async (_how, clear) => {
  const app = await launchSignedIn();
  const old = app.dispatch(generateAIText('old', []));
  const oldCall = await app.service.next();
  app.dispatch(clear());
  expect(app.state().ai.generateTextLoading).toBe(false);

  void app.dispatch(generateAIText('next', []));
  await oldCall.answer({ text: 'late' });
  expect(await old).toBeUndefined();
  expect(app.state().ai).toMatchObject({ aiTexts: [], generateTextLoading: true });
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
