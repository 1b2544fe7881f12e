/*
 * Answers requests for AI texts and pictures without a model. The text route picks a writer by
 * mode, lets it build a few variants from the prompt and selects one by a counter kept in the
 * service's state. The image route derives a motif from the query and returns four pictures, each
 * in two sizes.
 */
import { is } from '../http/is';
import { route } from '../http/route';
import { pictureUrl } from '../pictures';
import { cycle } from '../seed/random';
import { motifAbout } from '../seed/subjects';
import { stateOf, type Db } from '../state/db';

const endings = [
  'Some places stay with you long after the trip is over. Where will you go next? ✨',
  'Pack light, leave early and let the day surprise you. #slowtravel',
  'We tried it ourselves, and we would do it all over again.',
];

/**
 * Each writer returns a list of variants. For complete, the prompt 'Hello' gets an ending with a
 * space in front, while 'Hello ' and an empty prompt get it without.
 */
const writers = {
  free: () => [
    'The best views come after the quietest roads. Find yours this weekend. #slowtravel #weekendtrip',
    'New season, new stories. Come and see what we have been working on! 🌄',
    'Three days, one backpack and no alarm clock. Who would you take along?',
  ],
  // The app appends it directly to the prompt.
  complete: (prompt: string) => endings.map(ending => (/\S$/.test(prompt) ? ` ${ending}` : ending)),
  reply: () => [
    'Thank you so much! We are glad you like it. 💙',
    'What a lovely thing to say. Tell us when you go!',
    'Good question! Send us a message and we will help you plan it.',
  ],
  rephrase: (prompt: string) => [`In other words: ${prompt}`, `Put simply: ${prompt}`, `Here is the thing: ${prompt}`],
  partial_rephrase: (prompt: string) => [`truly ${prompt}`, `${prompt} indeed`, `quite simply ${prompt}`],
};

/** Asking again gives something else, as a real model would. */
const turnsOf = stateOf((_db: Db) => ({ taken: 0 }));

export const aiRoutes = [
  route.workspace(
    'PUT /api/v1/ai/text',
    {
      body: {
        providers: is.list(is.filled),
        prompt: is.text,
        mode: is.optional(is.nullable(is.oneOf(['complete', 'reply', 'rephrase', 'partial_rephrase']))),
      },
    },
    ({ db, body }) => {
      // A mode that is missing or null becomes 'free', which a request cannot name itself because
      // the body check does not list it.
      const texts = writers[body.mode ?? 'free'](body.prompt);
      // The first request passes 0. The counter is shared by the modes, so a reply asked for
      // between two rephrasings moves the rephrasings on as well.
      return { text: cycle(texts, turnsOf(db).taken++) };
    },
  ),

  route.workspace(
    'PUT /api/v1/ai/image',
    { query: { query: is.optional(is.text), page: is.count } },
    ({ db, query }) => ({
      media: Array.from({ length: 4 }, () => {
        const id = db.nextId();
        // Array.from splits by code points, so the cut at 40 does not halve an emoji. The id sets
        // pictures of the same query apart.
        const name = `${Array.from(query.query ?? '')
          .slice(0, 40)
          .join('')} ${id}`;
        const motif = motifAbout(name);
        return { id, url: pictureUrl(db, motif, name, 1024), thumbnail: pictureUrl(db, motif, name, 320) };
      }),
    }),
  ),
];
