// The free tools need no sign-in, and lie directly under the base address.
import type { AiChoices, AiResults } from '@/foundation/records';

import { is, isRecord } from '../http/is';
import { refuse, Reply } from '../http/reply';
import { route } from '../http/route';
import { pictureUrl, type Motif } from '../pictures';
import { aiForms, speaking, type Say } from '../seed/aiTools';
import { stateOf, type Db } from '../state/db';
import { startJob } from '../state/jobs';

const photo = (db: Db, name: string, motif: Motif) => ({
  type: 'photo',
  name,
  path: pictureUrl(db, motif, name, 1080, 1080),
});

/** What the downloader finds goes by a word in the address. Without any of them it is one photo. */
export const downloadSamples = {
  album: {
    gives: 'two photos and a video',
    items: (db: Db) => [
      photo(db, 'Harbour at dawn', 'harbour'),
      { type: 'video', name: 'Through the fjord', path: `${db.origin}/clips/fjord.mp4` },
      photo(db, 'Above the clouds', 'hikers'),
    ],
  },
  empty: { gives: 'nothing', items: () => [] },
  private: { gives: 'an error text', items: () => [{ error: 'This post is private, so its media can’t be read.' }] },
  gone: { gives: 'a file that is gone', items: (db: Db) => [{ type: 'photo', path: `${db.origin}/files/gone.png` }] },
  photo: { gives: 'one photo', items: (db: Db) => [photo(db, 'Northern lights', 'aurora')] },
};

const emojis = ['✨', '🌍', '🚀', '💡', '🎉', '🌿', '☀️'];
const suffixes = ['daily', 'studio', 'stories', 'world', 'club', 'notes', 'life'];

const inTurn = (entries: string[], turn: number) => entries[turn % entries.length] ?? '';

/** One result. `turn` counts up, so that each result differs. */
function write(type: string, subject: string, choices: AiChoices, say: Say, turn: number) {
  const words = subject.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? [];
  const handle = `${words.slice(0, 3).join('')}${inTurn(suffixes, turn)}${choices.numbers ? 10 + turn : ''}`;
  const extras = [choices.emojis && inTurn(emojis, turn), choices.hashtags && `#${handle}`].filter(Boolean);

  if (type === 'username_generator') return `@${handle}`;
  if (type === 'hashtag_generator') return `#${handle}`;
  if (type === 'emoji_translator') {
    return words
      .map((word, at) => `${choices.keep_words ? `${word} ` : ''}${inTurn(emojis, word.length + at + turn)}`)
      .join(' ');
  }
  const title = inTurn(say('titles').split('|'), turn).replace('%', () => subject);
  const ending = inTurn(say('endings').split('|'), turn);
  const texts: Record<string, string> = { title_generator: title, post_generator: `${title}\n\n${ending}` };
  return [texts[type] ?? `${subject}. ${ending}`, ...extras].join(' ');
}

const RESULTS = 3;
const turnsOf = stateOf((_db: Db) => ({ next: 0 }));

export const toolRoutes = [
  route.open('POST /tools/media', { body: { url: is.filled, macOS: is.flag } }, ({ db, body }) => {
    const sample = Object.entries(downloadSamples).find(([word]) => body.url.includes(word))?.[1];
    return startJob(db, undefined, () => ({ payload: (sample ?? downloadSamples.photo).items(db) }));
  }),

  route.open('GET /tools/ai_configs', {}, ({ header }) => aiForms(speaking(header('language')))),

  route.open('PUT /tools/ai', {}, ({ db, header, uncheckedBody }): AiResults | Reply => {
    const say = speaking(header('language'));
    const [type = '', choices] = Object.entries(isRecord(uncheckedBody) ? uncheckedBody : {})[0] ?? [];
    const form = aiForms(say)[type];
    if (!form || !isRecord(choices)) refuse(422, 'This tool is unknown.');

    const typed = Object.entries(form).flatMap(([name, field]) =>
      typeof field === 'object' && field.description === '' ? is.text(choices[name] ?? '', name).trim() || [] : [],
    );
    if (typed.length === 0) return new Reply(422, { error: say('blank') });
    const next = () => write(type, typed.join(' · '), choices as AiChoices, say, turnsOf(db).next++);
    return { text: Array.from({ length: RESULTS }, next) };
  }),
];
