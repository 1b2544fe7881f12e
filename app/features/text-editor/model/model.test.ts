import { chosen, type Doc, edit, parse, splice, toMarkup } from './doc';
import { measureText } from './measure';
import { paint, type Painting } from './paint';
import { triggerAt } from './trigger';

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
  ['Hi @', undefined],
  ['Hi @j', 'j'],
  ['@Jane D', 'Jane D'],
  ['@Jane Doe and', undefined],
  ['@one @two', 'two'],
  ['@jane@fjord.org', 'jane@fjord.org'],
  ['mail@example', undefined],
  ['@jane\nnext', undefined],
  ['@mention[@jane](jane) ', undefined],
  ['{{', undefined],
  ['Use:{{pro', 'pro'],
  ['{{promo}} x', undefined],
])('the keyword at the end of %j is %j', (value, keyword) => {
  const doc = parse(value);
  expect(triggerAt(doc, doc.text.length)?.keyword).toBe(keyword);
});

test.each([
  ['mention', { id: 5, name: 'Shop [Official]' }, 'Hi @mention[Shop (Official)](5) !'],
  ['shortcode', { id: 'a(b)', name: '{{a(b)}}' }, 'Hi {{a(b)}} !'],
  ['mention', { id: 'x^y', name: 'Jane' }, 'Hi Jane !'],
] as const)('a chosen %s %j', (kind, suggestion, expected) => {
  expect(toMarkup(splice(parse('Hi @ab!'), { start: 3, end: 6 }, chosen(kind, suggestion)))).toBe(expected);
});

describe('colours', () => {
  const runs = (doc: Doc, more: Partial<Painting> = {}, text = doc.text) =>
    paint(text, { doc, ...more }).map(({ ink, start, end }) => `${ink} ${text.slice(start, end)}`);

  test('a later kind takes only what the earlier ones left', () => {
    const doc = parse(`Buy (now) $5. #sale ${anna} @shortcode[{{a}}](a) #no1 #yes www.a.org/#x #late\n😀`);
    expect(runs(doc, { aiTexts: ['', '(now) $5. #sale', 'a.n'], excess: 11 })).toEqual([
      'ai (now) $5. #sale',
      'mention anna',
      'shortcode {{a}}',
      'hashtag #yes',
      'link www.a.org/#x',
      'excess  #late\n😀',
    ]);
  });

  test('a phone that is a key ahead moves the mentions and the tail along', () => {
    expect(runs(parse(`${anna} abc`), { excess: 0 }, 'x anna abc')).toEqual(['mention anna', 'excess bc']);
  });

  test('the tail never splits an emoji, and a note has only mentions', () => {
    expect(runs(parse('a😀'), { excess: 1 })).toEqual(['excess 😀']);
    expect(runs(parse(`#a ${anna}`), { onlyMentions: true })).toEqual(['mention anna']);
  });
});

test("the count takes a link card and Mastodon's server names only from its own text", () => {
  const remote = parse('Hi @mention[@jan@fjord.org](jan@fjord.org)');
  const link = { url: 'https://a.org', original_url: 'a.org' };
  expect(measureText(remote, 'mastodon', undefined).count).toBe(7);
  expect(measureText(parse('Hi'), 'twitter', link).count).toBe(26);
  expect(measureText(parse(`Hi ${anna}`), 'facebook', link)).toEqual({ count: 7, measure: 20 });
});
