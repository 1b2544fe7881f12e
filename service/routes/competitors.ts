import type { CompetitorsPage } from '@/foundation/records';

import { is } from '../http/is';
import { find, refuse } from '../http/reply';
import { route } from '../http/route';
import {
  competitorRows,
  competitorsOf,
  hasCompetitors,
  newCompetitor,
  pagesOn,
  showCompetitor,
} from '../state/analytics/competitors';
import { listCompetitors, listQuery, matches, pageOf } from '../state/analytics/lists';
import { type Asker, findAccount } from '../state/analytics/measured';
import { later } from '../state/jobs';
import { accountsOf, demand, mayPost } from '../state/rights';
import { notify } from '../state/users';
import { aboutEither } from './analytics';

const MOST_PER_ACCOUNT = 10;

type Call = Asker & { params: { accountId?: string } };

function followed(call: Call) {
  const { accountId } = call.params;
  return competitorsOf(call, accountId ? [findAccount(call, accountId)] : accountsOf(call.workspace, call.member));
}

function comparedAccount(call: Asker, id: string) {
  const account = findAccount(call, id);
  return hasCompetitors(account) ? account : refuse(422, 'This network does not tell about other pages.');
}

function remove(call: Call & { params: { id: string } }) {
  const competitor = find(followed(call), call.params.id, 'Competitor');
  demand(mayPost(call.member));
  const rows = competitorRows(call.workspace, call.db);
  rows.splice(rows.indexOf(competitor), 1);
}

export const competitorRoutes = [
  route.workspace('GET /api/v1/competitors', {}, call => followed(call).map(showCompetitor)),
  route.workspace('GET /api/v1/competitors/:accountId', {}, call => followed(call).map(showCompetitor)),

  ...aboutEither('competitors', 'analytics', listQuery, (question, query): CompetitorsPage => {
    const competitors = listCompetitors(question, query);
    return { insights: pageOf(competitors, query.page), total: competitors.length };
  }),

  route.workspace('GET /api/v1/competitors/:accountId/new', { query: { q: is.text } }, call => {
    const { provider } = comparedAccount(call, call.params.accountId);
    return pagesOn(call.db, provider).filter(({ name }) => matches(name, call.query.q));
  }),

  route.workspace(
    'POST /api/v1/competitors/:accountId',
    { body: { account: is.record({ social_id: is.filled }) } },
    call => {
      const { db, user, workspace } = call;
      const account = comparedAccount(call, call.params.accountId);
      demand(mayPost(call.member));
      const page = find(pagesOn(db, account.provider), call.body.account.social_id, 'Page');
      const others = followed(call);
      if (others.some(({ social_id }) => social_id === page.id))
        refuse(422, `${page.name} is already one of your competitors.`);
      if (others.length >= MOST_PER_ACCOUNT) refuse(422, `An account can have up to ${MOST_PER_ACCOUNT} competitors.`);

      const competitor = { ...newCompetitor(db, workspace, account, page), competitor_sync_in_queue: true };
      competitorRows(workspace, db).push(competitor);
      later(db, () => {
        competitor.competitor_sync_in_queue = false;
        const details = {
          title: 'Your competitor’s insights are ready',
          description: `See how ${page.name} is doing.`,
        };
        notify(db, user, 'insights_ready', { ...details, workspace_id: workspace.id, from_competitor: true });
      });
    },
  ),

  route.workspace('DELETE /api/v1/competitors/remove/:id', {}, remove),
  route.workspace('DELETE /api/v1/competitors/:accountId/remove/:id', {}, remove),
];
