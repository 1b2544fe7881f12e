import { ageGroups, placeCount } from './scales';

test.each([
  [
    'shares of their group',
    [
      [30, 70],
      [0, 0, 0],
    ],
    [
      [30, 70],
      [0, 0, 0],
    ],
  ],
  [
    'shares of everybody where no gender is known',
    [
      [0, 0, 10],
      [0, 0, 30],
    ],
    [
      [0, 0, 25],
      [0, 0, 75],
    ],
  ],
  ['flat for nobody at all', [[0, 0, 0]], [[0, 0, 0]]],
])('age bars are %s', (_name, counts, heights) => {
  const data = counts.map(values => ({ label: '', values: values.map(value => ({ value })) }));
  expect(ageGroups({ data }).map(({ bars }) => bars.map(({ height }) => height))).toEqual(heights);
});

test.each([
  ['12%', 12],
  ['1, 234', 1234],
  ['1 234 567', 1234567],
  ['n/a', 0],
])('a place with %j counts %d', (value, count) => {
  expect(placeCount({ label: 'Italy', value })).toBe(count);
});
