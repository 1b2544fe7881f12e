import type { UnicodeType } from '../tables/composer';

/** From one code point to its styled form, which may end in combining marks. Plain letters come first. */
type LetterTable = ReadonlyMap<string, string>;

const DIGITS = '0123456789';
const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz';
const ACCENTED = 'àáâäãåāăąạảắằẳẵặấầẩẫậçćčèéêëēėęẹẻẽềếểễệğîïíīįìĩỉịñńôöòóōõőọỏốồổỗộơớờởỡợşśšșțûüùúūűũụủưứừửữựÿỳỵỷỹžźż';
const ACCENTED_WITH_SERIFS = 'ďěňřťůý';

// Where each alphabet starts among Unicode's mathematical symbols.
const BOLD_ITALIC = 0x1d63c;
const alphabets = {
  BOLD: { digits: 0x1d7ec, letters: 0x1d5d4, serifs: 0x1d400, otherStyle: 0x1d608 },
  ITALIC: { digits: 0x1d7e2, letters: 0x1d608, serifs: 0x1d434, otherStyle: 0x1d5d4 },
};

const inAlphabet = (start: number, letter: string) => String.fromCodePoint(start + LETTERS.indexOf(letter));
const withCapitals = (letters: string) => letters + letters.toUpperCase();

function makeTable(style: UnicodeType): LetterTable {
  const { digits, letters, serifs, otherStyle } = alphabets[style];
  const table = new Map<string, string>();
  const addAccented = (sources: string, start: number) => {
    for (const source of sources) {
      const parts = source.normalize('NFD');
      table.set(source, inAlphabet(start, parts.charAt(0)) + parts.slice(1));
    }
  };

  for (const digit of DIGITS) table.set(digit, String.fromCodePoint(digits + Number(digit)));
  for (const letter of LETTERS) table.set(letter, inAlphabet(letters, letter));
  for (const letter of LETTERS) table.set(inAlphabet(otherStyle, letter), inAlphabet(BOLD_ITALIC, letter));
  addAccented(`${withCapitals(ACCENTED)}İ`, letters);
  addAccented(withCapitals(ACCENTED_WITH_SERIFS), serifs);

  // A stroke is no combining mark, so "đ" loses it. In bold, serifs tell it from a "d" when the style is taken off.
  const boldStrokedD = inAlphabet(alphabets.BOLD.serifs, 'd');
  table.set('Đ', inAlphabet(letters, 'D'));
  table.set('đ', style === 'BOLD' ? boldStrokedD : inAlphabet(letters, 'd'));
  if (style === 'ITALIC') table.set(boldStrokedD, inAlphabet(BOLD_ITALIC, 'd'));
  return table;
}

const made: Partial<Record<UnicodeType, LetterTable>> = {};

export const letterTable = (style: UnicodeType): LetterTable => (made[style] ??= makeTable(style));

/** An emoji such as 1️⃣, which a styled digit would break. */
export const keycap = /\d\ufe0f?\u20e3/g;
/** The units that are styled one by one: each code point, but a keycap as a whole. */
export const eachSign = new RegExp(`${keycap.source}|.`, 'gsu');

/** Puts the style on, and never takes it off. What has no such form stays as it is. */
export function displayConvertedText(text: string, style: UnicodeType): string {
  const table = letterTable(style);
  return text.replace(eachSign, sign => table.get(sign) ?? sign);
}
