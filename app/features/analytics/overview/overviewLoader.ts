import { nanoid } from '@reduxjs/toolkit';
import type { AppDispatch } from '@/core/hooks';
import { firstError, type Result, succeeded } from '@/core/request';
import { showError } from '@/foundation/banners';
import type { AccountType } from '@/foundation/records';
import { observable } from '@/foundation/utils/observable';
import { getAnalyticsCharts, getAnalyticsMembersData, getBestTimesData, getChartData } from '../actions/charts';
import { getHashtagData } from '../actions/hashtags';
import { getPostInsightsDataForOverview } from '../actions/posts';
import type { Question } from '../actions/question';
import { chartGroups } from '../figures/chartFigures';

/** How a request has ended. One that is under way has no outcome. */
export type Outcome = 'done' | { failure: string };

export type Card = 'bestTimes' | 'members' | 'posts' | 'hashtags';

export interface OverviewState {
  definitions?: Outcome;
  groups: { group: string; ids: string[]; outcome?: Outcome }[];
  cards: Partial<Record<Card, Outcome>>;
}

const cardNames: Card[] = ['bestTimes', 'members', 'posts', 'hashtags'];

const outcomeOf = (result: Result): Outcome => (succeeded(result) ? 'done' : { failure: firstError(result) });

/**
 * Loads the overview. The slice holds the figures, and this tells which of them answer the newest question (account,
 * dates, member): until a request is "done", the slice may still hold another account's figures.
 */
export function overviewLoader(dispatch: AppDispatch) {
  const state = observable<OverviewState>({ groups: [], cards: {} });
  const update = (changes: Partial<OverviewState>) => state.set({ ...state.get(), ...changes });
  let newest: string | undefined;

  /** Figures that are on screen stay there when they could not be renewed. */
  function settleCard(card: Card, outcome: Outcome) {
    const { cards } = state.get();
    if (outcome !== 'done' && cards[card] === 'done') showError(outcome.failure);
    else update({ cards: { ...cards, [card]: outcome } });
  }

  function failDefinitions(outcome: { failure: string }) {
    const { definitions, groups, cards } = state.get();
    if (definitions !== 'done') return update({ definitions: outcome });
    showError(outcome.failure);
    // Whatever the previous load was still waiting for no longer counts, and so has failed too.
    update({
      groups: groups.map(group => ({ ...group, outcome: group.outcome ?? outcome })),
      cards: Object.fromEntries(cardNames.map(card => [card, cards[card] ?? outcome])),
    });
  }

  async function getAllData(question: Question, accountType: AccountType | undefined) {
    const load = (newest = nanoid());
    const follow = async (asked: Promise<Result>, settle: (outcome: Outcome) => void) => {
      const result = await asked;
      if (load === newest) settle(outcomeOf(result));
    };

    const definitions = await dispatch(getAnalyticsCharts(accountType, load));
    if (load !== newest) return;
    if (!succeeded(definitions)) return failDefinitions({ failure: firstError(definitions) });

    const groups = chartGroups(definitions.payload.data);
    const kept = Object.entries(state.get().cards).filter(([, outcome]) => outcome === 'done');
    update({ definitions: 'done', groups, cards: Object.fromEntries(kept) });

    const firstPage = { ...question, page: 0 };
    const asked: Record<Card, Promise<Result>> = {
      bestTimes: dispatch(getBestTimesData(question)),
      members: dispatch(getAnalyticsMembersData(question)),
      posts: dispatch(getPostInsightsDataForOverview(firstPage)),
      hashtags: dispatch(getHashtagData(firstPage)),
    };
    await Promise.all([
      ...cardNames.map(card => follow(asked[card], outcome => settleCard(card, outcome))),
      ...groups.map(({ group, ids }) =>
        follow(dispatch(getChartData(question, ids, load)), outcome =>
          update({ groups: state.get().groups.map(one => (one.group === group ? { ...one, outcome } : one)) }),
        ),
      ),
    ]);
  }

  return { state, getAllData, stop: () => void (newest = undefined) };
}
