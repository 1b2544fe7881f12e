import { displayConvertedText, letterTable } from '.';

const range = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => String.fromCodePoint(from + index));

test('both tables hold the accented letters of Latin-1, Central Europe, Turkish and Vietnamese', () => {
  const accented = [
    ...range(0xc0, 0xff).filter(letter => letter.normalize('NFD') !== letter),
    ...Array.from('ĀāĂăĄąĆćČčĎďĐđĒēĖėĘęĚěĞğĨĩĪīĮįİŃńŇňŌōŐőŘřŚśŞşŠšŤťŨũŪūŮůŰűŸŹźŻżŽžƠơƯưȘșȚț'),
    ...range(0x1ea0, 0x1ef9),
  ];
  const tables = [letterTable('BOLD'), letterTable('ITALIC')];
  expect(accented.filter(letter => tables.some(table => !table.has(letter)))).toEqual([]);
  expect(tables.map(table => table.size)).toEqual([329, 330]);
});

test.each([
  ['Az7', '\u{1d5d4}\u{1d607}\u{1d7f3}', '\u{1d608}\u{1d63b}\u{1d7e9}'],
  ['ệ', '\u{1d5f2}\u0323\u0302', '\u{1d626}\u0323\u0302'],
  ['İ', '\u{1d5dc}\u0307', '\u{1d610}\u0307'],
  ['ř', '\u{1d42b}\u030c', '\u{1d45f}\u030c'],
  ['Đđ', '\u{1d5d7}\u{1d41d}', '\u{1d60b}\u{1d625}'],
  ['\u{1d5d4}\u{1d608}\u{1d41d}', '\u{1d5d4}\u{1d63c}\u{1d41d}', '\u{1d63c}\u{1d608}\u{1d659}'],
  ['ß ł, 👩‍💻 Ж 1️⃣', 'ß ł, 👩‍💻 Ж 1️⃣', 'ß ł, 👩‍💻 Ж 1️⃣'],
])('%s in bold and in italic', (text, bold, italic) => {
  expect(displayConvertedText(text, 'BOLD')).toBe(bold);
  expect(displayConvertedText(text, 'ITALIC')).toBe(italic);
});
