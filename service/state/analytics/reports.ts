import { html, page } from '../../http/html';
import type { Reply } from '../../http/reply';
import { stateOf, type Db } from '../db';
import { chartDataOf, definitionsOf } from './charts';
import { listCompetitors, listHashtags, listPosts, type Order } from './lists';
import { ownPosts, type Question } from './measured';
import { totalsOf } from './postFigures';

/** Each report by the id of the notification that announces it. */
export const reportsOf = stateOf((_db: Db) => new Map<string, Reply>());

type Line = Record<string, unknown>;

function overview(question: Question): Line[] {
  const definitions = definitionsOf(question.db, question.account?.type ?? 'workspace');
  const ids = definitions.filter(({ group_id }) => group_id !== 'demographics').map(({ id }) => id);
  return Object.entries(chartDataOf(question, ids).current).map(([metric, series]) => {
    const last = Array.isArray(series) ? series.at(-1) : undefined;
    return { metric, total: last && 'total_value' in last ? last.total_value : undefined };
  });
}

export const reportTabs = {
  overview,
  'post-insights': (question, order) =>
    listPosts(ownPosts(question), order).map(({ date, page: { name }, post, counts }) => ({
      date,
      account: name,
      text: post.text || post.excerpt,
      ...totalsOf([counts]),
    })),
  'hashtag-analysis': (question, order) =>
    listHashtags(question, order).map(({ recent_posts: _recent, ...figures }) => figures),
  'competitor-analysis': (question, order) =>
    listCompetitors(question, order).map(({ id: _id, account_id: _accountId, account, ...figures }) => ({
      page: account.name,
      network: account.provider,
      ...figures,
    })),
} satisfies Record<string, (question: Question, order: Order) => Line[]>;

/** Stands in for the file: a page with the tab's figures as a table. */
export function reportPage(title: string, { from, to, account, workspace }: Question, lines: readonly Line[]) {
  const columns = [...new Set(lines.flatMap(Object.keys))];
  const cell = (value: unknown) =>
    html`<td>${typeof value === 'string' || typeof value === 'number' ? value : '-'}</td>`;
  return page(
    title,
    html`<p>${(account ?? workspace).name}, ${from} to ${to}</p>
      <table>
        <tr>
          ${columns.map(column => html`<th>${column.replaceAll('_', ' ')}</th>`)}
        </tr>
        ${lines.map(
          line =>
            html`<tr>
              ${columns.map(column => cell(line[column]))}
            </tr>`,
        )}
      </table>`,
  );
}
