import type { NewsQuery } from '@/foundation/records';

import { cityByCountry, newsCategories, presses, type NewsCategory, type PressLanguage } from '../../seed/headlines';
import { cycle, randomFrom } from '../../seed/random';
import { motifAbout } from '../../seed/subjects';
import type { Db } from '../db';
import { day, hour } from '../time';
import { capitalized, mentions, writeArticle } from './articles';

const languages = Object.keys(presses) as PressLanguage[];

/** Newest first, each phrase once, from the papers in the reader's language. */
export function latestNews(db: Db, country: string, category: NewsCategory, language: string) {
  const { sources, phrases, subjects } = presses[languages.find(key => language.startsWith(key)) ?? 'en'];
  const city = cityByCountry.get(country);
  if (!city) return [];
  const topics = subjects[category].split(', ');
  const start = Math.floor(db.now() / day) * day - newsCategories.indexOf(category) * 0.5 * hour;

  return phrases.map((phrase, index) =>
    writeArticle(db, {
      title: capitalized(phrase.replace('%s', cycle(topics, index)).replace('%c', city)),
      source: randomFrom(`${country} ${category} ${index}`).pick(sources),
      motif: motifAbout(cycle(presses.en.subjects[category].split(', '), index)),
      section: country.toLowerCase(),
      time: start - index * 5 * hour,
    }),
  );
}

const isUnder = (url: string, domains: readonly string[]) =>
  domains.some(domain => `.${new URL(url).hostname}`.endsWith(`.${domain.toLowerCase()}`));

/** An article needs one of the keywords, and is the more relevant the more of them it has. */
export function searchNews(db: Db, query: Partial<NewsQuery>) {
  const { language, domains = [], exclude_domains = [], sort = 'publishedAt' } = query;
  const words = (query.keywords ?? '').split(/[\s,"]+/).filter(word => word && word !== 'OR' && word !== 'AND');
  const [from, to] = [query.date_from, query.date_to].map(time => time && new Date(time).toISOString().slice(0, 10));

  const found = languages
    .filter(key => !language || key === language)
    .flatMap(key => newsCategories.flatMap(category => latestNews(db, presses[key].country, category, key)))
    .filter(({ url }) => (domains.length === 0 || isUnder(url, domains)) && !isUnder(url, exclude_domains))
    .filter(({ published_at }) => (!from || published_at >= from) && (!to || published_at.slice(0, 10) <= to))
    .map(article => ({
      article,
      relevancy: words.filter(word => mentions(article.title, word)).length,
      publishedAt: Date.parse(article.published_at),
      popularity: randomFrom(article.url).below(10_000),
    }))
    .filter(({ relevancy }) => words.length === 0 || relevancy > 0);

  return found.sort((a, b) => b[sort] - a[sort] || b.publishedAt - a.publishedAt).map(({ article }) => article);
}
