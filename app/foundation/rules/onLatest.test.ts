import type { ChosenLabel } from '../records';
import { onLatest } from './onLatest';

test('only what the user has changed replaces what others have saved since', () => {
  const shown = { name: 'Fjord', caption: 'A lake', delay: { duration: 1, unit: 'Day' } };
  const edited = { ...shown, delay: { ...shown.delay }, caption: 'A fjord' };
  const latest = { name: 'Fjord 2', caption: 'The lake', delay: { duration: 2, unit: 'Hour' } };
  expect(onLatest(shown, edited, latest)).toEqual({ ...latest, caption: 'A fjord' });
});

const entry = (id: number, more?: object) => ({ id, name: `${id}`, color: '', ...more });

test('in a list, entries that either side has added stay, and those that either side has removed go', () => {
  const shown = { tags: ['a', 'b', 'c'], days: [0, 6], labels: [1, 2, 3, 4].map(id => entry(id)) };
  const typed: ChosenLabel = { name: 'typed', color: '' };
  const edited = { tags: ['a', 'b', 'mine'], days: [0], labels: [entry(1, { color: 'red' }), entry(2), typed] };
  const latest = { tags: ['b', 'c', 'theirs'], days: [0, 6], labels: [entry(1, { name: 'One' }), entry(3), entry(5)] };
  expect(onLatest<{ tags: string[]; days: number[]; labels: ChosenLabel[] }>(shown, edited, latest)).toEqual({
    tags: ['b', 'mine', 'theirs'],
    days: [0],
    labels: [entry(1, { color: 'red' }), typed, entry(5)],
  });
});

test('a list that the service leaves out or empty can be filled', () => {
  const shown = { include: null, exclude: undefined };
  const edited = { include: ['a'], exclude: ['b'] };
  expect(onLatest<object>(shown, edited, shown)).toEqual(edited);
});

test('an entry that was added and sent without an answer can still be corrected', () => {
  const [added, corrected] = [entry(1), entry(1, { color: 'red' })];
  expect(onLatest({ labels: [] as object[] }, { labels: [corrected] }, { labels: [added] })).toEqual({
    labels: [corrected],
  });
});

test('a label that was typed and sent without an answer is not made once more', () => {
  const typed: ChosenLabel = { name: 'typed', color: '' };
  const latest = { labels: [entry(9, typed)] };
  expect(onLatest<{ labels: ChosenLabel[] }>({ labels: [] }, { labels: [typed] }, latest)).toEqual(latest);
});
