import type { Note } from '@/foundation/records';
import { addNote } from '../actions/notes';
import { postNow } from '../actions/posts';
import { logOut } from '../actions/session';
import { exchange, launchSignedIn, pass, type TestApp } from '../testing';
import { failed, firstError, isUncertain, succeeded } from '.';

const SEND = 'POST /api/v1/posts/3/notes';
const LOOK = 'GET /api/v1/notes/?post_ids[]=3';

const note = (id: number, more?: Partial<Note>): Note => ({
  id,
  user_id: 7,
  text: 'Thanks',
  created_at: '2026-03-11T09:00:00Z',
  ...more,
});
const older = note(1);

let app: TestApp;
beforeEach(async () => {
  app = await launchSignedIn();
});

const send = (known?: Note[]) => app.dispatch(addNote(3, ' Thanks ', 7, known));

/** Every call that goes out from now on, until the result is there. */
async function play<Result>(result: Promise<Result>, ...answers: ('lost' | Note[] | object)[]) {
  const lines: string[] = [];
  for (const answer of answers) {
    const call = await app.service.next();
    lines.push(call.line);
    if (answer === 'lost') await call.lose();
    else await call.answer(Array.isArray(answer) ? { 3: answer } : answer);
    await pass(3000);
  }
  expect(await app.service.untaken()).toEqual([]);
  return { lines, result: await result };
}

test('a note whose answer is lost has gone through once the service shows it', async () => {
  const someone = note(8, { user_id: 9 });
  const { lines, result } = await play(send([older]), 'lost', [older, someone], [older, someone, note(4)]);
  expect(lines).toEqual([SEND, LOOK, LOOK]);
  expect(succeeded(result) && result.payload.data).toEqual(note(4));
});

test('an older note of the same words is not taken for it, and sending again looks first', async () => {
  const first = await play(send([older]), 'lost', ...Array(4).fill([older]));
  expect([failed(first.result), isUncertain(first.result)]).toEqual([true, false]);

  const second = await play(send([older]), [older], note(4));
  expect([second.lines, succeeded(second.result)]).toEqual([[LOOK, SEND], true]);
  // That one is settled: the same words again are a new note.
  expect((await play(send([older, note(4)]), note(5))).lines).toEqual([SEND]);
});

test('while nobody can tell, the failure says so, and what has gone through is not sent again', async () => {
  const first = await play(send([older]), 'lost', 'lost', 'lost');
  expect(isUncertain(first.result)).toBe(true);
  expect(firstError(first.result)).toMatch('may have gone out');

  expect(isUncertain((await play(send([older]), 'lost')).result)).toBe(true);
  const last = await play(send([older]), [older, note(4)]);
  expect([last.lines, succeeded(last.result)]).toEqual([[LOOK], true]);
});

test('without the list, what is there is asked before, and nothing goes out without a connection', async () => {
  expect(await play(send(), 'lost')).toMatchObject({ lines: [LOOK], result: { payload: undefined } });
  const { lines, result } = await play(send(), [older], 'lost', [older, note(4)]);
  expect([lines, succeeded(result) && result.payload.data.id]).toEqual([[LOOK, SEND, LOOK], 4]);
});

test('where what was there cannot be read, a note of the same words proves nothing', async () => {
  const result = send();
  await (await app.service.next()).answer({ errors: ['No'] }, { status: 500 });
  expect(isUncertain((await play(result, 'lost', [older])).result)).toBe(true);
});

test('a refusal is final', async () => {
  const result = await exchange(app, send([]), { errors: ['Too long'] }, { status: 422 });
  expect([firstError(result), await app.service.untaken()]).toEqual(['Too long', []]);
});

test('silence ends after a minute, since the service tells what has become of the call', async () => {
  const result = send([]);
  await app.service.next();
  await pass(60_000);
  expect(succeeded((await play(result, [note(4)])).result)).toBe(true);
});

test('a sign-out ends the search', async () => {
  const result = send([]);
  await (await app.service.next()).lose();
  await (await app.service.next()).answer({ 3: [] });
  app.dispatch(logOut());
  await pass(10_000);
  expect([await result, await app.service.untaken()]).toEqual([undefined, []]);
});

test('a post that was told to go out at once is found published', async () => {
  const { lines, result } = await play(
    app.dispatch(postNow(3)),
    { id: 3, state: 'scheduled' },
    'lost',
    { id: 3, state: 'scheduled' },
    { id: 3, state: 'published' },
  );
  expect(lines[1]).toBe('POST /api/v1/posts/3/publish_now');
  expect(succeeded(result) && result.payload.payload?.[0]?.post.state).toBe('published');
});
