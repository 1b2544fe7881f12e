import { titleAndRest } from './titleAndRest';

const x = (count: number) => 'x'.repeat(count);
const mention = '@mention[Dr. Ada Lovelace](12)';

test.each([
  ['no text', undefined, '', ''],
  ['two sentences and a second line', 'Big news! We ship today.\nSee more', 'Big news!', ' We ship today.\nSee more'],
  ['one sentence', ' Hello world. ', 'Hello world.', '\n'],
  ['points within a word', 'e.g.test\nNext', 'e.g.test', '\nNext'],
  ['exactly the longest title', x(70), x(70), '\n'],
  ['a long line', `${x(69)} ${x(30)}\nNext`, `${x(69)}...`, '\nNext'],
  ['a long first sentence', `${x(79)}. More.`, `${x(70)}...`, '\nMore.\n'],
  ['a mark within a mention', `Ask ${mention} today; soon`, `Ask ${mention} today;`, ' soon\n'],
  ['a mention across the cut', `${x(60)} ${mention}`, `${x(60)}...`, '\n'],
  ['nothing but a long mention', `@mention[${x(80)}](1)`, `@mention[${x(80)}](1)`, '\n'],
  ['an emoji across the cut', `${x(69)}😀`, `${x(69)}...`, '\n'],
])('the title and the rest of %s', (_name, text, title, rest) => {
  expect(titleAndRest(text)).toEqual({ title, rest });
});
