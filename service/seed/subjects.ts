import type { Motif } from '../pictures';

/** What the picture for a subject of the news or of a trend shows. The first fitting line counts. */
const pictured: [words: RegExp, motif: Motif][] = [
  [/train|rail/, 'train'],
  [/road|cars|claims/, 'van'],
  [/bike|cycling/, 'bicycle'],
  [/football|women/, 'ball'],
  [/running|walks|volunteer/, 'boots'],
  [/winter|storm|mountain|huts/, 'hut'],
  [/travel cover/, 'backpack'],
  [/travel/, 'hikers'],
  [/hotel|housing|home repairs/, 'harbour'],
  [/island|deep-sea|beach/, 'ferry'],
  [/northern lights/, 'aurora'],
  [/theatre|glacier/, 'camp'],
  [/election|open data/, 'ballot'],
  [/film|live shows/, 'film'],
  [/music|audiobook|podcast/, 'headphones'],
  [/book|librar|study|school gardens|courses/, 'book'],
  [/sourdough|packag|refill/, 'buns'],
  [/brew|remote|routines|workshop/, 'coffee'],
  [/food|meal/, 'soup'],
  [/shop|store|second hand|loyalty|launches|fundrais/, 'shop'],
  [/sleep/, 'moon'],
  [/fever|bees|plants/, 'flower'],
  [/clinic|aid|care|vaccines|trials|lab|apprentice/, 'guide'],
  [/social|automation|campaign/, 'phone'],
  [/intelligence|printing|open source|factory/, 'robot'],
  [/solar/, 'solar'],
  [/privacy|accessib/, 'lock'],
  [/rates|funds|saving|budget|pricing/, 'chart'],
  [/brand|pitch|side projects|strategy/, 'checklist'],
];

export const motifAbout = (subject: string): Motif =>
  pictured.find(([words]) => words.test(subject.toLowerCase()))?.[1] ?? 'skyline';
