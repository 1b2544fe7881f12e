import { chosen, edit, keepMarkup, parse, splice, toMarkup } from './doc';

const anna = '@mention[anna](7)';

/** "|" marks the caret. */
const typed = (value: string, shown: string) =>
  toMarkup(edit(parse(value), shown.replace('|', ''), shown.indexOf('|')));

test.each([
  ['the same letter before it', anna, 'a|anna', `a${anna}`],
  ['the same letter behind it', anna, 'annaa|', `${anna}a`],
  ['the same letter deleted before it', `a${anna}`, '|anna', anna],
  ['a word corrected far from the caret', `teh ${anna} x`, 'the anna x|', `the ${anna} x`],
  ['an emoji swapped beside it', `😀${anna}`, '😁|anna', `😁${anna}`],
  ['a letter typed into it', anna, 'an-|na', 'an-na'],
  ['its last letter deleted', `${anna} ${anna}`, 'ann| anna', `ann ${anna}`],
])('a mention and %s', (_case, value, shown, expected) => expect(typed(value, shown)).toBe(expected));

test('no edit loses a mention that it has not touched', () => {
  let seed = 1;
  const random = (below: number) => (seed = (seed * 48_271) % 2_147_483_647) % below;
  for (let run = 0; run < 100; run++) {
    let doc = parse(Array.from({ length: 6 }, (_, id) => `@mention[anna](${id})${'a '.slice(random(3))}`).join(''));
    for (let step = 0; step < 12; step++) {
      const start = random(doc.text.length + 1);
      const end = random(2) ? start : Math.min(doc.text.length, start + 1 + random(3));
      const text = end > start ? '' : 'anna '.slice(random(5));
      const untouched = doc.spans.filter(span => (end === start && !text) || span.end <= start || span.start >= end);
      doc = edit(doc, doc.text.slice(0, start) + text + doc.text.slice(end), start + text.length);
      expect(doc.spans.map(span => span.markup)).toEqual(untouched.map(span => span.markup));
      expect(doc.spans.map(span => doc.text.slice(span.start, span.end))).toEqual(untouched.map(() => 'anna'));
    }
  }
});

test.each([
  ['mention', { id: 5, name: 'Shop [Official]' }, 'Hi @mention[Shop (Official)](5) !'],
  ['shortcode', { id: 'a(b)', name: '{{a(b)}}' }, 'Hi {{a(b)}} !'],
  ['mention', { id: 'x^y', name: 'Jane' }, 'Hi Jane !'],
] as const)('a chosen %s %j', (kind, suggestion, expected) => {
  expect(toMarkup(splice(parse('Hi @ab!'), { start: 3, end: 6 }, chosen(kind, suggestion)))).toBe(expected);
});

const code = '@shortcode[{{code}}](code)';

test.each([
  ['typed behind it', `Use ${code} `, 'Use {{code}} now', `Use ${code} now`],
  ['typed into it', `Use ${code} `, 'Use {{code} ', 'Use {{code} '],
  ['with markup of its own', `${code} `, `{{code}} or ${anna} `, `${code} or ${anna} `],
  ['with the same markup', `${code} `, `${code} now`, `${code} now`],
  ['written anew', code, 'Other words', 'Other words'],
])('the markup of an earlier text, and a text %s', (_case, earlier, value, expected) => {
  expect(keepMarkup(earlier, value)).toBe(expected);
});
