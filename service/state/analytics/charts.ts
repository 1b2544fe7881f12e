import type { Account, BestTimes, ChartData, ChartDefinition, ChartPoint } from '@/foundation/records';

import { randomFrom } from '../../seed/random';
import type { Db } from '../db';
import { addDays, day, hour, startOfDay } from '../time';
import { agesOf, followersOn, placesOf, type Page } from './audience';
import { competitorsOf } from './competitors';
import { groupBy } from './groupBy';
import { ownPosts, zoneOf, type Measured, type Period, type Question } from './measured';
import { engagementOf, rounded, sumOf, tooltipOf, totalsOf, weeklyRhythm } from './postFigures';

const explanations = {
  followers: 'The people who follow you, at the end of the period.<br>The badge tells how many have come or gone.',
  posts: 'The posts that were published in the period.',
  reach: 'The people who saw the posts of the period.',
  views: 'How often the posts of the period were shown, on the networks that count views.',
  video_views: 'How often videos were played for three seconds or longer.',
  engagement: 'Reactions, comments, shares and saves together.',
  engagement_rate: 'The share of the people reached who engaged.<br>Engagement ÷ reach × 100',
  likes: 'Likes and other reactions on the posts of the period.',
  comments: 'Comments on the posts of the period.',
  shares: 'How often the posts of the period were shared.',
  saves: 'How often the posts of the period were saved for later.',
  link_clicks: 'Clicks on the links in the posts of the period.',
  click_through_rate: 'The share of the people reached who clicked a link.<br>Link clicks ÷ reach × 100',
  talking: 'The people who mentioned your page or wrote on it.',
  profile_views: 'Visits to your profile.',
  website_clicks: 'Clicks on the web address in your profile.',
  calls: 'Calls that were started from your listing.',
  directions: 'How often somebody asked for the way to you.',
  bookings: 'Bookings that were made through your listing.',
  ages: 'Your followers by age and gender.<br>A bar shows a share of its age group.',
  countries: 'The countries in which your followers live.',
  growth_rate: 'How your audience has grown, compared with those of your competitors.',
};

type ChartId = keyof typeof explanations;

const engaging: ChartId[] = ['engagement', 'engagement_rate', 'likes', 'comments', 'shares'];
const audience: ChartId[] = ['ages', 'countries'];
const viewed: ChartId[] = ['followers', 'posts', 'views', ...engaging];

const chartsByKind: Partial<Record<string, ChartId[]>> = {
  home: ['followers', 'reach', 'engagement', 'engagement_rate'],
  workspace: ['reach', 'views', ...engaging, 'click_through_rate', 'followers', 'posts', ...audience],
  fb_page: ['reach', ...engaging, 'link_clicks', 'click_through_rate', 'followers', 'talking', ...audience],
  ig_business: ['followers', 'profile_views', 'reach', ...engaging, 'saves', 'website_clicks', ...audience],
  google: ['profile_views', 'reach', 'website_clicks', 'calls', 'directions', 'bookings'],
  youtube: [...viewed, ...audience],
  tiktok: [...viewed, 'countries'],
  threads: viewed,
  wordpress_oauth: viewed,
};

const groupOf = (id: ChartId): ChartDefinition['group_id'] => {
  if (audience.includes(id)) return 'demographics';
  return ['followers', 'posts', 'talking', 'profile_views', 'growth_rate'].includes(id) ? 'growth' : 'insights';
};

/** `kind` is an account's type, "workspace" or "home". */
export function definitionsOf(db: Db, kind: string, hasCompetitors = false): ChartDefinition[] {
  const ids: ChartId[] = chartsByKind[kind] ?? ['followers', 'posts', 'reach', ...engaging];
  const cities = { id: 'cities', tooltip: tooltipOf(db, 'The cities in which your followers live.') };
  return [...ids, ...(hasCompetitors ? (['growth_rate'] as const) : [])].map(id => ({
    id,
    group_id: groupOf(id),
    tooltip: tooltipOf(db, explanations[id]),
    swap: id === 'countries' ? cities : undefined,
  }));
}

const lengthOf = ({ from, to }: Period) => (Date.parse(to) - Date.parse(from)) / day + 1;
const daysOf = (period: Period) => Array.from({ length: lengthOf(period) }, (_, index) => addDays(period.from, index));
const followersOf = (pages: readonly Page[], date: string) => sumOf(pages, page => followersOn(page, date));

/** What happens on a page whether it posts or not, for each thousand followers and day. */
const visits: Partial<Record<string, number>> = {
  talking: 3,
  profile_views: 24,
  website_clicks: 4,
  calls: 1.6,
  directions: 5,
  bookings: 0.7,
};

const visitsOn = (date: string, accounts: readonly Account[], id: string) =>
  sumOf(accounts, account => {
    const luck = randomFrom(`${id} ${account.name} ${date}`).between(0.7, 1.3);
    return Math.round((followersOn(account, date) / 1000) * (visits[id] ?? 0) * weeklyRhythm(date) * luck);
  });

/** Gives a function that returns a metric's value for each day. */
function seriesFor(question: Question) {
  const days = daysOf(question);
  const posts = ownPosts(question);
  const figuresOf = (some: Measured[]): Partial<Record<string, number | null>> => ({
    ...totalsOf(some.map(({ counts }) => counts)),
    posts: some.length,
  });
  const byDay = groupBy(posts, ({ date }) => date);
  const daily = days.map(date => figuresOf(byDay.get(date) ?? []));
  const whole = figuresOf(posts);

  return (id: string): ChartPoint[] => {
    let total = 0;
    return days.map((date, index) => {
      if (id === 'followers') {
        const count = followersOf(question.accounts, date);
        const value = count - followersOf(question.accounts, addDays(date, -1));
        return { date, value, total_value: count, last_value: count };
      }
      const value = id in visits ? visitsOn(date, question.accounts, id) : (daily[index]?.[id] ?? 0);
      total += value;
      // Rates don't add up.
      return { date, value, total_value: id.endsWith('_rate') ? (whole[id] ?? 0) : total };
    });
  };
}

const changeOf = (before = 0, now = 0) => (before > 0 ? rounded(((now - before) / before) * 100, 1) : 0);

/** By how many per cent the own followers have grown faster than the competitors'. */
function leadOverCompetitors(question: Question) {
  const growthOf = (pages: readonly Page[]) =>
    (followersOf(pages, question.to) / (followersOf(pages, question.from) || 1) - 1) * 100;
  const theirs = growthOf(competitorsOf(question, question.accounts));
  // Against competitors that stand still, any growth would be boundless.
  return rounded(((growthOf(question.accounts) - theirs) / Math.max(Math.abs(theirs), 0.2)) * 100);
}

export function chartDataOf(question: Question, ids: readonly string[]): Required<ChartData> {
  const { from, to, accounts, account, workspace } = question;
  const charts: Required<ChartData> = { current: {}, previous: {} };
  if (accounts.length === 0) return charts;

  const current = seriesFor(question);
  const former = seriesFor({ ...question, from: addDays(from, -lengthOf(question)), to: addDays(from, -1) });
  const audienceKey = (account ?? workspace).name;
  for (const id of ids) {
    if (id === 'ages') charts.current[id] = agesOf(followersOf(accounts, to), audienceKey);
    else if (id === 'countries' || id === 'cities') charts.current[id] = placesOf(id, audienceKey);
    else if (id === 'growth_rate')
      charts.current[id] = [{ date: to, value: 0, total_value: leadOverCompetitors(question) }];
    else if (Object.hasOwn(explanations, id)) {
      const series = current(id);
      charts.current[id] = series;
      charts.previous[id] = { percentage: changeOf(former(id).at(-1)?.total_value, series.at(-1)?.total_value) };
    }
  }
  return charts;
}

const near = (distance: number, width: number) => Math.exp(-((distance / width) ** 2));

/** When the audience is online, with peaks where posts did well. The weekdays are named in the user's language. */
export function bestTimesOf(question: Question, posts: readonly Measured[]): BestTimes {
  const best = Math.max(0, ...posts.map(({ counts }) => engagementOf(counts)));
  if (best === 0) return [];
  const locale = question.member.user.settings.language.replace('_', '-');
  const byWeekday = groupBy(posts, ({ date }) => new Date(date).getUTCDay());

  const entries = daysOf({ from: '2024-01-01', to: '2024-01-07' }).map(date => {
    const peaks = (byWeekday.get(new Date(date).getUTCDay()) ?? []).map(post => ({
      at: (post.time - startOfDay(post.date, zoneOf(question))) / hour,
      height: Math.sqrt(engagementOf(post.counts) / best),
    }));
    const scores = Array.from({ length: 24 }, (_, at) => {
      const about = (0.5 * near(at - 8, 1.8) + 0.6 * near(at - 12.5, 2.5) + near(at - 19.5, 3)) * weeklyRhythm(date);
      return Math.round(40 * about + 50 * Math.max(0, ...peaks.map(peak => peak.height * near(at - peak.at, 1.3))));
    });
    const name = new Date(date).toLocaleDateString(locale, { weekday: 'long', timeZone: 'UTC' });
    return [name.charAt(0).toUpperCase() + name.slice(1), scores] as const;
  });
  return Object.fromEntries(entries);
}
