import { type Doc, parse } from '@/foundation/text/doc';
import { measureText } from './measure';
import { paint, type Painting } from './paint';
import { triggerAt } from './trigger';

const anna = '@mention[anna](7)';

test.each([
  ['Hi @', undefined],
  ['Hi @j', 'j'],
  ['@Jane D', 'Jane D'],
  ['@Jane Doe and', undefined],
  ['@one @two', 'two'],
  ['@jane@fjord.org', 'jane@fjord.org'],
  ['mail@example', undefined],
  ['https://a.org/@jane', undefined],
  ['📸@jane', 'jane'],
  ['.@jane', 'jane'],
  ['写真は@jane', 'jane'],
  ['niñ@s', undefined],
  ['@mention[@jane](jane) 📸@bob', 'bob'],
  ['@jane\nnext', undefined],
  ['@mention[@jane](jane) ', undefined],
  ['{{', undefined],
  ['Use:{{pro', 'pro'],
  ['{{promo}} x', undefined],
])('the keyword at the end of %j is %j', (value, keyword) => {
  const doc = parse(value);
  expect(triggerAt(doc, doc.text.length)?.keyword).toBe(keyword);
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
