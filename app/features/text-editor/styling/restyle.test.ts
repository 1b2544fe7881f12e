import { convertToUnicode, replaceSelection } from './restyle';
import { textConverter } from './textConverter';

test.each([
  ['Hello', 'BOLD', '𝗛𝗲𝗹𝗹𝗼'],
  ['𝗛𝗲𝗹𝗹𝗼', 'BOLD', 'Hello'],
  ['𝗛𝗲𝗹𝗹𝗼', 'ITALIC', '𝙃𝙚𝙡𝙡𝙤'],
  ['𝙃𝙚𝙡𝙡𝙤', 'BOLD', '𝘏𝘦𝘭𝘭𝘰'],
  ['"𝘏𝘦𝘭𝘭𝘰, 𝘋𝘥!"', 'ITALIC', '"Hello, Dd!"'],
  ['Hi 𝗪𝗼𝗿𝗹𝗱', 'BOLD', '𝗛𝗶 𝗪𝗼𝗿𝗹𝗱'],
  ['𝗛𝗲𝗹𝗹𝗼 W', 'BOLD', 'Hello 𝗪'],
  ['𝗰𝗮𝗳𝗲\u0301', 'BOLD', 'cafe\u0301'],
  ['\u{1d7e4}', 'BOLD', '\u{1d7e4}'],
  ['\u{1d41e}\u030c\u{1d41d}', 'BOLD', '\u{1d41e}\u030cđ'],
  ['\u{1d659}', 'ITALIC', '\u{1d5f1}'],
  ['👩‍👩‍👧 Ωд漢', 'BOLD', '👩‍👩‍👧 Ωд漢'],
  ['1️⃣ Go', 'BOLD', '1️⃣ 𝗚𝗼'],
  ['1️⃣ 𝗚𝗼', 'BOLD', '1️⃣ Go'],
] as const)('%s with %s is %s', (text, style, expected) => expect(textConverter(text, style)).toBe(expected));

test('only the selected plain stretches are styled, each by its own state', () => {
  const names = '@mention[Jo](1) @shortcode[{{a}}](a) #tag www.a.org';
  expect(convertToUnicode(`x 𝗛𝗶 ${names} there`, { start: 2, end: 33 }, 'BOLD')).toBe(`x Hi ${names} 𝘁𝗵ere`);
});

test('the selected word is met behind lines that were pasted from Windows', () => {
  expect(convertToUnicode('Open\r\n\r\non Friday', { start: 11, end: 17 }, 'BOLD')).toBe('Open\r\n\r\non 𝗙𝗿𝗶𝗱𝗮𝘆');
});

test('a rephrased selection leaves the mentions around it', () => {
  const value = '@mention[Jo](1) and @mention[Al](2) or @mention[Bo](3)';
  expect(replaceSelection(value, { start: 3, end: 8 }, 'with ')).toBe('@mention[Jo](1) with l or @mention[Bo](3)');
});
