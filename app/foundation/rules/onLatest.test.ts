import type { ChosenLabel } from '../records';
import { onLatest, textOnLatest } from './onLatest';

test('only what the user has changed replaces what others have saved since', () => {
  const shown = { name: 'Fjord', caption: 'A lake', delay: { duration: 1, unit: 'Day' } };
  const edited = { ...shown, delay: { ...shown.delay }, caption: 'A fjord' };
  const latest = { name: 'Fjord 2', caption: 'The lake', delay: { duration: 2, unit: 'Hour' } };
  expect(onLatest([shown], edited, latest)).toEqual({ ...latest, caption: 'A fjord' });
});

const entry = (id: number, more?: object) => ({ id, name: `${id}`, color: '', ...more });

test('in a list, entries that either side has added stay, and those that either side has removed go', () => {
  const shown = { tags: ['a', 'b', 'c'], labels: [1, 2, 3, 4].map(id => entry(id)) };
  const typed: ChosenLabel = { name: 'typed', color: '' };
  const edited = { tags: ['a', 'b', 'mine'], labels: [entry(1, { color: 'red' }), entry(2), typed] };
  const latest = { tags: ['b', 'c', 'theirs'], labels: [entry(1, { name: 'One' }), entry(3), entry(5)] };
  expect(onLatest<{ tags: string[]; labels: ChosenLabel[] }>([shown], edited, latest)).toEqual({
    tags: ['b', 'mine', 'theirs'],
    labels: [entry(1, { name: 'One', color: 'red' }), typed, entry(5)],
  });
});

test('a list that the service leaves out or empty can be filled', () => {
  const shown = { include: null, exclude: undefined };
  const edited = { include: ['a'], exclude: ['b'] };
  expect(onLatest<object>([shown], edited, shown)).toEqual(edited);
});

test('what was sent without an answer can be taken back', () => {
  const typed: ChosenLabel = { name: 'typed', color: '' };
  const shown = { role: 'editor', email: 'a@b.c', labels: [entry(1), entry(2)] };
  const sent = { ...shown, role: 'admin', labels: [entry(2, { color: 'red' }), entry(3), typed] };
  // It has gone through, and a colleague has changed the record since.
  const latest = { role: 'admin', email: 'd@e.f', labels: [...sent.labels.slice(0, 2), entry(9, typed), entry(4)] };
  expect(onLatest<{ labels: ChosenLabel[] }>([shown, sent], shown, latest)).toEqual({
    role: 'editor',
    email: 'd@e.f',
    labels: [entry(1), entry(2), entry(4)],
  });
});

test('what was typed and sent without an answer is not made once more', () => {
  const typed: ChosenLabel = { name: 'typed', color: '' };
  const sent = { labels: [typed] };
  const latest = { labels: [entry(9, typed)] };
  expect(onLatest<{ labels: ChosenLabel[] }>([{ labels: [] }, sent], sent, latest)).toEqual(latest);
});

describe('in a text that both have corrected', () => {
  const shown = 'As of 06:15\n\nLevel: 6.20 m\nWater: open\nPower: open\n\nStay safe!';
  const theirs = shown.replace('06:15', '06:30').replace('Water: open', 'Water: boil it');

  test.each([
    ['another line', shown.replace('Power: open', 'Power: off'), theirs.replace('Power: open', 'Power: off')],
    ['the same line', shown.replace('06:15', '06:40'), theirs.replace('06:30', '06:40')],
    ['a new line', `Update!\n${shown}\nMore soon.`, `Update!\n${theirs}\nMore soon.`],
    ['a removed line', shown.replace('Level: 6.20 m\n', ''), theirs.replace('Level: 6.20 m\n', '')],
    ['nothing', shown, theirs],
    ['all of it', 'All is well.', 'All is well.'],
  ])('the user has %s', (_what, edited, expected) => {
    expect(textOnLatest([shown], edited, theirs)).toBe(expected);
    expect(textOnLatest([shown], edited, shown)).toBe(edited);
  });
});
