import type { Note } from '@/foundation/records';
import { addNote } from '../actions/notes';
import { postNow } from '../actions/posts';
import { logOut } from '../actions/session';
import { playConnection } from '@/device/testing';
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

type Answer = 'lost' | 'empty' | 502 | 504 | Note[] | object;

/** Answers the calls that go out from now on, and gives the result with their lines. */
async function play<Result>(result: Promise<Result>, ...answers: Answer[]) {
  const lines: string[] = [];
  for (const answer of answers) {
    const call = await app.service.next();
    lines.push(call.line);
    if (answer === 'lost') await call.lose();
    else if (answer === 'empty') await call.answer('');
    else if (typeof answer === 'number') await call.answer('Bad gateway', { status: answer });
    else await call.answer(Array.isArray(answer) ? { 3: answer } : answer);
    await pass(3000);
  }
  expect(await app.service.untaken()).toEqual([]);
  return { lines, result: await result };
}

test.each<Answer>(['lost', 'empty', 502, 504])(
  'a note whose answer is %s has gone through once the service shows it',
  async noAnswer => {
    const someone = note(8, { user_id: 9 });
    const longer = note(9, { text: 'Thanks a lot' });
    const there = [older, someone, longer];
    const { lines, result } = await play(send([older]), noAnswer, there, [...there, note(4)]);
    expect(lines).toEqual([SEND, LOOK, LOOK]);
    expect(succeeded(result) && result.payload.data).toEqual(note(4));
  },
);

test('sent again while it is on its way, a note goes out once, and both callers hear of it', async () => {
  const { lines, result } = await play(Promise.all([send([older]), send([older])]), 'lost', [older, note(4)]);
  expect([lines, result.map(succeeded)]).toEqual([
    [SEND, LOOK],
    [true, true],
  ]);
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
  expect(firstError(first.result)).toMatch('may have gone through');

  expect(isUncertain((await play(send([older]), 'lost')).result)).toBe(true);
  // A repeat that can't be sent doesn't settle it either.
  playConnection(false);
  await play(send([older]), [older], 'lost');
  playConnection(true);
  const last = await play(send([older]), [older, note(4)]);
  expect([last.lines, succeeded(last.result)]).toEqual([[LOOK], true]);
});

describe('where the app does not hold the list', () => {
  test('the call leaves all the same', async () => {
    const result = send();
    const look = await app.service.next();
    await pass(400);
    const call = await app.service.next();
    expect([look.line, call.line]).toEqual([LOOK, SEND]);
    await call.answer(note(4));
    expect(succeeded(await result)).toBe(true);
    await look.lose();
  });

  test.each<[string, Answer[], 'success' | 'failure' | 'uncertain']>([
    ['shows up since', [[older], 'lost', [older], [older, note(4)]], 'success'],
    ['is no more than was there before', [[older], 'lost', ...Array(4).fill([older])], 'failure'],
    ['was perhaps there when nobody could look', ['lost', 'lost', ...Array(4).fill([older])], 'uncertain'],
    ['never shows up', [[], 'lost', ...Array(4).fill([])], 'failure'],
  ])('a note that %s', async (_name, answers, expected) => {
    const { result } = await play(send(), ...answers);
    expect(succeeded(result) ? 'success' : isUncertain(result) ? 'uncertain' : 'failure').toBe(expected);
  });

  test('a list that comes late may already hold the note', async () => {
    const result = send();
    const look = await app.service.next();
    await pass(400);
    await (await app.service.next()).lose();
    await look.answer({ 3: [older] });
    expect(isUncertain((await play(result, ...Array(4).fill([older]))).result)).toBe(true);
  });

  test('a repeat goes out only after its user could check what may be the first one', async () => {
    expect(isUncertain((await play(send(), ...Array(4).fill('lost'))).result)).toBe(true);
    const second = await play(send(), [older]);
    expect([second.lines, isUncertain(second.result)]).toEqual([[LOOK], true]);
    expect((await play(send(), [older], note(4))).lines).toEqual([LOOK, SEND]);
  });
});

test.each<[string, Answer[], boolean]>([
  ['a minute', [...Array<Answer>(20).fill('lost'), [note(4)]], true],
  ['more than a minute', Array(22).fill('lost'), false],
])('a connection that is gone for %s', async (_name, answers, isFound) => {
  const result = send([]);
  await (await app.service.next()).lose();
  playConnection(false);
  const last = await play(result, ...answers);
  expect([succeeded(last.result), isUncertain(last.result)]).toEqual([isFound, !isFound]);
});

test('the same words of the next day go out, after a warning where the app does not hold the list', async () => {
  await play(send(), [], 'lost', 'lost', 'lost');
  await pass(24 * 3_600_000);
  const warned = await play(send(), [note(4)]);
  expect([warned.lines, isUncertain(warned.result)]).toEqual([[LOOK], true]);
  expect((await play(send(), [note(4)], note(5))).lines).toEqual([LOOK, SEND]);

  await play(send([older]), 'lost', 'lost', 'lost');
  await pass(24 * 3_600_000);
  expect((await play(send([older, note(6)]), [older, note(6)], note(7))).lines).toEqual([LOOK, SEND]);
});

test('what was sent offline has certainly not gone out', async () => {
  playConnection(false);
  const { result } = await play(send([]), 'lost');
  expect([failed(result), isUncertain(result)]).toEqual([true, false]);
});

test("nor has what a hotel's login page has answered", async () => {
  const result = await exchange(app, send([]), '<html>Hotel</html>');
  expect([failed(result), isUncertain(result), await app.service.untaken()]).toEqual([true, false, []]);
});

test('nor has what was refused for its old token, while no new one can be had', async () => {
  const result = send([]);
  await (await app.service.next()).answer({}, { status: 401 });
  expect(isUncertain((await play(result, 'lost')).result)).toBe(false);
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

test('a post that was told to go out at once is found published, also when its video takes a while', async () => {
  const { lines, result } = await play(
    app.dispatch(postNow(3)),
    'lost',
    ...Array(8).fill({ id: 3, state: 'scheduled' }),
    { id: 3, state: 'published' },
  );
  expect(lines[0]).toBe('POST /api/v1/posts/3/publish_now');
  expect(succeeded(result) && result.payload.payload?.[0]?.post.state).toBe('published');
  // If the post was published before, that tells nothing.
  const again = await play(app.dispatch(postNow(3, 'published')), 'lost');
  expect(isUncertain(again.result)).toBe(true);
});
