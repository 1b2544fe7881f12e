// Plays the example of the README, so that it stays true.
import type { Network } from '@/foundation/records';
import * as composer from '.';
import { initialState, type NewPostState } from './newPost/state';
import { after, instagram, linkedin, video, x } from './testing';

const readme: string = jest.requireActual('node:fs').readFileSync('app/features/composer-state/README.md', 'utf8');
const [example = ''] = readme.split('\n## An example\n')[1]?.split('\n## ') ?? [];
const [head = [], , ...steps] = example
  .split('\n')
  .filter(line => line.startsWith('|'))
  .map(line => line.split('|').map(cell => cell.trim()));

const names = { ...composer, instagram, x, linkedin, film: video(1, { id: 'film', validity: { twitter: false } }) };
const run = (code: string) => jest.requireActual('node:vm').runInNewContext(`(${code})`, names);
const codesIn = (cell = '') => Array.from(cell.matchAll(/`(.+?)`/g), ([, code = '']) => code);

/** The network's version as the table shows it. */
function cellOf({ customizations, setAside }: NewPostState, network: Network) {
  const version = customizations[network];
  const { text, media = [], details } = version ?? setAside[network] ?? {};
  const kind = details?.type === 'post' ? undefined : details?.type;
  const content = [text, ...media.map(({ id }) => id), kind].filter(Boolean).join(', ');
  return version ? content : `(${content})`;
}

test('the example in the README', () => {
  expect(steps).not.toEqual([]);
  const networks = head.flatMap(codesIn) as Network[];
  let state = initialState;
  for (const [, step, ...cells] of steps) {
    state = after(state, codesIn(step).map(run));
    expect([step, ...networks.map(network => cellOf(state, network))]).toEqual([step, ...cells.slice(0, -2)]);
    // Code in the last column names fields of the state.
    for (const fields of codesIn(cells.at(-2))) expect(state).toMatchObject(run(`{ ${fields} }`));
  }
});
