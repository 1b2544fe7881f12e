import { textOnLatest } from './textOnLatest';

describe('in a text that both have corrected', () => {
  const shown = 'As of 06:15\n\nLevel: 6.20 m\nWater: open\nPower: open\n\nStay safe!';
  const theirs = `${shown.replace('06:15', '06:30').replace('Water: open', 'Water: boil it')}\nShelter: the school.`;

  test.each([
    ['changed another line', ['Power: open', 'Power: off'], theirs.replace('Power: open', 'Power: off')],
    ['changed the same line', ['06:15', '06:40'], theirs.replace('06:30', '06:40')],
    [
      'added a line in another place',
      ['Level', 'Roads: closed\nLevel'],
      theirs.replace('06:30', '06:15').replace('Level', 'Roads: closed\nLevel'),
    ],
    ['added a line in the same place', ['safe!', 'safe!\nMore soon.'], theirs.replace('safe!', 'safe!\nMore soon.')],
    [
      'removed a line beside a changed one',
      ['Level: 6.20 m\n', ''],
      `${shown.replace('Level: 6.20 m\n', '')}\nShelter: the school.`,
    ],
    ['changed nothing', ['', ''], theirs],
    ['written it anew', [shown, 'All is well.\n\nThank you!'], 'All is well.\n\nThank you!'],
  ])('the user has %s', (_what, [before = '', after = ''], expected) => {
    const edited = shown.replace(before, after);
    expect(textOnLatest([shown], edited, theirs)).toBe(expected);
    expect(textOnLatest([shown], edited, shown)).toBe(edited);
    // The answer was lost, and the user presses Save once more.
    expect(textOnLatest([shown, edited], edited, expected)).toBe(expected);
  });

  test('a colleague has written it anew, which no line of the user fits into', () => {
    const edited = shown.replace('Power: open', 'Power: off');
    expect(textOnLatest([shown], edited, 'a\n\nb\nc\nd\n\ne')).toBe(edited);
  });

  test.each([
    [
      'moved the line that the user has corrected',
      'Ferries\nWater: open',
      'Ferries\nWater: boil it',
      'Water: open\nFerries',
    ],
    ['added the same line in another place', 'Ferries\nTrains', 'Ferries\nTrains\nBuses', 'Buses\nFerries\nTrains'],
    [
      'written all anew but the dots between',
      'Today\n.\nRain\n.\nWind',
      'Today\n.\nSnow\n.\nWind',
      'Off\n.\nSorry\n.\nBye',
    ],
  ])('the text stays as the user has it if a colleague has %s', (_what, before, edited, latest) => {
    expect(textOnLatest([before], edited, latest)).toBe(edited);
  });

  test('lines are the same with the line ends of Windows', () => {
    expect(textOnLatest(['a\r\nb\r\nc'], 'A\r\nb\r\nc', 'a\nb\nC')).toBe('A\nb\nC');
  });

  test('what was sent without an answer and changed since is not taken for the text of a colleague', () => {
    const sent = `${shown}\nMore soon.`;
    expect(textOnLatest([shown, sent], `${sent}\nTonight.`, sent)).toBe(`${sent}\nTonight.`);
  });
});
