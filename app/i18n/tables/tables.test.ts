/*
 * Compares the five language tables with the English one, text by text. Nested tables are first
 * flattened to pairs of path and text, so that keys, marks and blanks can be checked with plain
 * lists. Intended differences must be listed in `ownMarks`, or the comparison fails.
 */
import type { TextTable } from '.';
import { type Language, languages } from '../languages';
import de from './de.json';
import en from './en.json';
import es from './es.json';
import fr from './fr.json';
import it from './it.json';

/**
 * Keeps the order of the file, which the test for sorted keys relies on: `{ a: { b: 'x' } }` gives
 * `[['a.b', 'x']]`.
 */
const flatten = (table: TextTable, prefix = ''): [string, string][] =>
  Object.entries(table).flatMap(([level, entry]) =>
    typeof entry === 'string' ? [[prefix + level, entry]] : flatten(entry, `${prefix}${level}.`),
  );

const tables = { en, it, es, fr, de };

/** Placeholders, tags and line breaks, in no order: a translation may move them. */
const marksOf = (text: string): string[] => (text.match(/\{\{\w+\}\}|<\/?\w+>|\n/g) ?? []).sort();

/**
 * Lists of marks are compared with the sorted result of `marksOf`, so they must be sorted too. A
 * slash sorts before letters, which puts the closing tags first.
 */
const blued = ['</blued>', '<blued>'];
const twoPolicyLinks = ['</branded>', '</music>', '<branded>', '<music>'];

/** Where a translation has other marks than the English text, on purpose: all the marks that it has. */
const ownMarks: Record<string, Partial<Record<Language, string[]>>> = {
  'new_post.branded_conent_policy_and_music_usage': {
    it: twoPolicyLinks,
    es: twoPolicyLinks,
    fr: [...twoPolicyLinks, '<grayed>', '{{and}}', '</grayed>'].sort(),
  },
  'new_post.username_bsky_social': { es: ['{{blueskyDomain}}'], fr: ['{{blueskyDomain}}'] },
  'settings.generate_new_codes_description': { de: [] },
  'settings.instagram_with_facebook_pro_2': { it: blued, es: blued },
  'settings.instagram_without_facebook_con_2': { it: blued, es: blued },
  'settings.instagram_without_facebook_pro_1': { it: blued, es: blued, de: blued },
  // With the bot's name it doesn't fit its field on a small phone.
  'social_accounts.telegram_username_or_invite_link': { it: [], es: [], fr: [], de: [] },
};

const english = flatten(en);

describe.each(languages)('the table %s', language => {
  const texts = flatten(tables[language]);

  test('has the English keys, sorted', () => {
    // Only the expected side is sorted, so a key out of place in a table fails just like a missing
    // one. English is held to the same order.
    expect(texts.map(([key]) => key)).toEqual(english.map(([key]) => key).sort());
  });

  test('has the English placeholders, tags and line breaks', () => {
    // An entry in `ownMarks` replaces the English marks altogether, and an empty list demands a
    // text without marks.
    const expected = english.map(([key, text]) => [key, ownMarks[key]?.[language] ?? marksOf(text)]);
    expect(Object.fromEntries(texts.map(([key, text]) => [key, marksOf(text)]))).toEqual(Object.fromEntries(expected));
  });

  test('has no blank text, and no broken, empty or nested mark', () => {
    // Well-formed marks are removed in a single pass, so any bracket left over shows a fault. From
    // `<a><b>x</b></a>` only the inner pair goes, and `<a></a>` stays because a tag must enclose
    // at least one character.
    const withoutMarks = (text: string) => text.replace(/<(\w+)>[^<>]+<\/\1>|\{\{\w+\}\}/g, '');
    // The key "empty" is the one text that may be blank.
    expect(texts.filter(([, text]) => !text.trim() || /[<>{}]/.test(withoutMarks(text)))).toEqual([['empty', '']]);
  });

  // These texts are set directly beside others, so trimming them would run words together.
  test('keeps the blanks by which a text is joined to its neighbours', () => {
    expect(Object.fromEntries(texts)).toMatchObject({
      'members.pending_invitation': expect.stringMatching(/^ \S/),
      'new_post.gifs_are_not_allowed': expect.stringMatching(/: $/),
      'post_details.edited': expect.stringMatching(/^ \S/),
      'settings.near': expect.stringMatching(/^ .+ $/),
    });
  });
});

test('French has no breaking blank before a punctuation mark', () => {
  // The lookahead lets a blank stand before a colon that is followed by an opening bracket. The
  // last alternative covers the blank after an opening quotation mark.
  expect(flatten(fr).filter(([, text]) => / (:(?!\()|[;?!»])|« /.test(text))).toEqual([]);
});
