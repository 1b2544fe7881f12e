import { textOnLatest } from './textOnLatest';

const shown = 'Level: 6.20 m\nWater: open\nPower: open\n\nStay safe!';

test.each([
  [
    'each has changed a line',
    ['open\nPower', 'boil it\nPower'],
    ['Power: open', 'Power: off'],
    'Level: 6.20 m\nWater: boil it\nPower: off\n\nStay safe!',
  ],
  [
    'the user has changed an earlier line',
    ['safe!', 'home!'],
    ['6.20', '6.40'],
    'Level: 6.40 m\nWater: open\nPower: open\n\nStay home!',
  ],
  [
    'both have added a line at the end',
    ['safe!', 'safe!\nBuses: off'],
    ['safe!', 'safe!\nTrains: off'],
    `${shown}\nTrains: off\nBuses: off`,
  ],
  [
    'one has removed what the other has left alone',
    ['Level: 6.20 m\n', ''],
    ['\nPower: open', ''],
    'Water: open\n\nStay safe!',
  ],
  ['both have done the same', ['6.20', '6.40'], ['6.20', '6.40'], shown.replace('6.20', '6.40')],
  ['both have changed one line', ['6.20', '6.30'], ['6.20', '6.40'], shown.replace('6.20', '6.40')],
  [
    'a colleague has written all anew',
    [shown, 'All is well.\n\nThank you!'],
    ['6.20', '6.40'],
    shown.replace('6.20', '6.40'),
  ],
  [
    'both have added the same line in different places',
    ['Level', 'Buses: off\nLevel'],
    ['safe!', 'safe!\nBuses: off'],
    `${shown}\nBuses: off`,
  ],
  [
    'each has removed one half',
    ['Level: 6.20 m\nWater: open\n', ''],
    ['\nPower: open\n\nStay safe!', ''],
    'Level: 6.20 m\nWater: open',
  ],
  ['a colleague has emptied it', [shown, ''], ['safe!', 'safe!\nBuses: off'], `${shown}\nBuses: off`],
  ['the user has emptied it', ['safe!', 'safe!\nBuses: off'], [shown, ''], ''],
  ['the user has changed nothing', ['6.20', '6.30'], ['', ''], shown.replace('6.20', '6.30')],
])('a text when %s', (_what, theirs, mine, expected) => {
  const changed = ([before = '', after = '']: string[]) => shown.replace(before, after);
  expect(textOnLatest([shown], changed(mine), changed(theirs))).toBe(expected);
});

test('a line that stood there twice stays once when each has removed one of the two', () => {
  const edited = 'Boil your water!\nPower: off';
  expect(textOnLatest([`${edited}\nBoil your water!`], edited, 'Power: off\nBoil your water!')).toBe(edited);
});

test('a text that was sent without an answer is not joined with itself', () => {
  const sent = `${shown}\nMore soon.`;
  expect(textOnLatest([shown, sent], `${sent}\nTonight.`, sent)).toBe(`${sent}\nTonight.`);
});
