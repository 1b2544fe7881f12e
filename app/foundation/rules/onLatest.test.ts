import type { ChosenLabel } from '../records';
import { onLatest } from './onLatest';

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
