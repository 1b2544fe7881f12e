import type { Post } from '@/foundation/records';

import { motifIn, type Motif } from '../pictures';

interface Topic {
  motifs: Motif[];
  hashtags: string;
  /** What people want to know, and what the page answers. */
  questions: [question: string, answer: string][];
  praise: string[];
  /** What somebody writes under a picture of their own. */
  shared: string[];
}

const topics = {
  mountains: {
    motifs: ['landscape', 'hikers', 'hut'],
    hashtags: 'hiking mountains hutlife trailnotes alps',
    questions: [
      [
        'Is this doable with two kids in October?',
        'With a six-year-old, yes: we would skip stage three and take the bus.',
      ],
      ['How steep is it, honestly?', 'About 700 metres up a day. We stop for cake in the middle.'],
      ['Do I have to book the huts myself?', 'No, the beds are part of the trip. You only bring a sleeping-bag liner.'],
    ],
    praise: [
      'We were there last summer and still talk about it 😍',
      'My knees said no, my heart has just booked.',
      'That light!',
    ],
    shared: ['Same spot, last winter:', 'This was our view on day four:'],
  },
  coast: {
    motifs: ['harbour', 'ferry'],
    hashtags: 'fjords islandhopping coastalwalks harbourlife nordic',
    questions: [
      [
        'I get seasick just from reading this. Any hope for me?',
        'Sit at the back, look at the horizon, eat a waffle. It works.',
      ],
      ['Do the ferries take bicycles?', 'They do, for about five euros.'],
      ['Which month is the quietest?', 'September. The light is best then, too.'],
    ],
    praise: ['I can smell the salt from here.', 'The yellow house is mine. I have decided. 💛', 'Pure calm 🌊'],
    shared: ['From our trip in June:', 'We had the same weather!'],
  },
  night: {
    motifs: ['aurora', 'camp'],
    hashtags: 'aurora wildcamping campfire nightsky winterlight',
    questions: [
      ['How cold does it get in the tent?', 'About five degrees in spring. We bring the warm sleeping bags.'],
      ['Can I photograph this with my phone?', 'Yes! Night mode, three seconds, and lean it against a mug.'],
    ],
    praise: [
      'Goosebumps. And not from the cold.',
      'Top of my list since I was nine ✨',
      'Marshmallows for me, please.',
    ],
    shared: ['Ours, from last March:', 'Not as good as yours, but I was there:'],
  },
  journey: {
    motifs: ['train', 'van'],
    hashtags: 'slowtravel ontheroad windowseat flightfree',
    questions: [
      ['How long does it take?', 'Nine hours, with a long stop for lunch. Nobody has ever asked to hurry.'],
      ['Can we bring the dog?', 'Of course. Dogs under 10 kilos even travel for free.'],
    ],
    praise: ['Best sleep I have had in months, on that very trip.', 'Window seat, always.', 'Sold! 🧭'],
    shared: ['Seen from my seat:', 'Our ride last year:'],
  },
  food: {
    motifs: ['soup', 'buns', 'coffee', 'cake', 'tea'],
    hashtags: 'localfood fika recipes coffeetime homemade',
    questions: [
      ['Is there a version without milk?', 'Yes, with oats. Some of us like it even better.'],
      ['Can I have the recipe? Asking for my entire family.', 'It is in Friday’s newsletter. Bring a large bowl.'],
    ],
    praise: ['I am on my way. Save me one!', 'Now I am hungry. Thanks a lot 😋', 'Had it last week. Can confirm.'],
    shared: ['My attempt at home:', 'Look what I had this morning:'],
  },
  gear: {
    motifs: ['backpack', 'boots', 'jacket', 'packing'],
    hashtags: 'packinglist outdoorgear repairdontreplace gearcheck',
    questions: [
      ['Does it come in a smaller size?', 'It does, from the end of the month. We will put one aside for you.'],
      ['How long does a repair take?', 'Ten days at the moment. You get a pair on loan until then.'],
    ],
    praise: [
      'Mine is eight years old and has seen more than I have.',
      'Finally pockets that make sense!',
      'Survived Scotland. Enough said.',
    ],
    shared: ['Mine, after 900 kilometres:', 'Packed and ready:'],
  },
  people: {
    motifs: ['guests', 'guide'],
    hashtags: 'smallgroups meettheteam travelfriends',
    questions: [
      ['How many people are in a group?', 'Eight at most, so that everybody fits around one table.'],
      ['Is she leading the tour in May as well?', 'Yes, both weeks. See you there?'],
    ],
    praise: [
      'The best week of our year, thanks to you 🧡',
      'She once carried my backpack AND my bad mood.',
      'I know that smile!',
    ],
    shared: ['The four of us, on the last day:', 'Still friends, one year on:'],
  },
  advice: {
    motifs: ['map', 'checklist', 'chart', 'offer'],
    hashtags: 'traveltips planahead offseason weekendaway',
    questions: [
      ['Is there a printable version?', 'There is, in the journal. Black and white, to be kind to your printer.'],
      ['Does this include the trips in autumn?', 'Yes, everything that leaves before the end of November.'],
    ],
    praise: ['Saved. Sent to my sister. Twice.', 'More of this, please! 👏', 'Number three got me.'],
    shared: ['Put to the test right away:', 'It worked, here is the proof:'],
  },
  german: {
    motifs: [],
    hashtags: 'bergliebe wandern garmisch',
    questions: [
      ['Kann man auch ohne Mitgliedschaft mit?', 'Na klar, einfach zum Treffpunkt kommen.'],
      ['Fährt jemand ab Murnau?', 'Ja, Steffi hat noch zwei Plätze frei.'],
    ],
    praise: ['Schee war’s! 🏔️', 'Bin dabei.', 'Danke an alle, die das möglich machen.'],
    shared: ['Von der letzten Tour:'],
  },
  japanese: {
    motifs: [],
    hashtags: '京都 旅館 温泉',
    questions: [['日帰りでも大丈夫ですか？', 'はい、お待ちしております。']],
    praise: ['また伺います。', '素敵ですね😊'],
    shared: ['先月の写真です。'],
  },
} satisfies Record<string, Topic>;

export const topicAbout = (motif?: string) =>
  Object.values<Topic>(topics).find(({ motifs }) => motifs.some(name => name === motif)) ?? topics.mountains;

/** The parts of a post that tell its topic. */
export type Told = Partial<Pick<Post, 'text' | 'title' | 'media' | 'link' | 'featured_media'>>;

/** A post is about what its first picture shows. */
export function topicOf({ text = '', title, media, link, featured_media }: Told): Topic {
  const words = `${text}${title ?? ''}`;
  if (/[\u3040-\u30ff]/.test(words)) return topics.japanese;
  if (/\b(der|die|das|und)\b/.test(words)) return topics.german;
  const picture = (media?.[0] ?? featured_media)?.path ?? link?.images?.[0] ?? '';
  return topicAbout(motifIn(picture));
}
