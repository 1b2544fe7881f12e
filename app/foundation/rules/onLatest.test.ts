import type { ChosenLabel } from '../records';
import { listOnLatest, onLatest } from './onLatest';

test('only what the user has changed replaces what others have saved since', () => {
  const shown = { name: 'Fjord', caption: 'A lake', tags: ['a'] };
  const edited = { ...shown, tags: ['a'], caption: 'A fjord' };
  const latest = { name: 'Fjord 2', caption: 'The lake', tags: ['b'] };
  expect(onLatest(shown, edited, latest)).toEqual({ name: 'Fjord 2', caption: 'A fjord', tags: ['b'] });
});

test('in a list, entries that either side has added stay, and those that either side has removed go', () => {
  const entry = (id: number, more?: object) => ({ id, name: `${id}`, color: '', ...more });
  const shown = [1, 2, 3, 4].map(id => entry(id));
  const typed: ChosenLabel = { name: 'typed', color: '' };
  const edited = [entry(1, { color: 'red' }), entry(2), typed];
  const latest = [entry(1, { name: 'One' }), entry(3), entry(5)];
  expect(listOnLatest(shown, edited, latest)).toEqual([entry(1, { name: 'One', color: 'red' }), typed, entry(5)]);
});
