/*
 * Takes requests to sync insights and to export a report, and hands the outcome to a job that
 * notifies the user. Names, titles and the question are worked out while the request is handled,
 * and the job uses them afterwards. An exported page is kept in reportsOf under a random id, which
 * is also the end of its address.
 */
import { is } from '../http/is';
import { refuse } from '../http/reply';
import { route } from '../http/route';
import { sortQuery } from '../state/analytics/lists';
import { findAccount, periodQuery, questionOf } from '../state/analytics/measured';
import { reportPage, reportsOf, reportTabs } from '../state/analytics/reports';
import { later } from '../state/jobs';
import { randomToken } from '../state/sessions';
import { notify } from '../state/users';

const account_id = is.optional(is.id);
/**
 * The accepted values are the keys of reportTabs, so a tab added there can be exported without a
 * change here.
 */
const tab = is.oneOf(Object.keys(reportTabs) as (keyof typeof reportTabs)[]);

export const reportRoutes = [
  route.workspace('PUT /api/v1/analytics/sync', { body: { account_id, date: is.instant } }, call => {
    const { db, user, workspace, body } = call;
    // Allows for a device whose clock runs slightly ahead: 30 seconds in the future passes, two
    // minutes is refused.
    if (Date.parse(body.date) > db.now() + 60_000) refuse(422, 'Please choose a date in the past.');
    const { name } = body.account_id === undefined ? workspace : findAccount(call, body.account_id);
    const details = { title: 'Your insights are ready', description: `The posts of ${name} have been synced.` };
    later(db, () => notify(db, user, 'insights_ready', { ...details, workspace_id: workspace.id }));
  }),

  route.workspace(
    'PUT /api/v1/analytics/export',
    { body: { ...periodQuery, ...sortQuery, account_id, tab, format: is.oneOf(['pdf', 'csv']) } },
    call => {
      const { db, user, workspace, body } = call;
      const question = questionOf(call, body, body.account_id);
      const title = `Your ${body.format.toUpperCase()} report is ready`;
      later(db, () => {
        // The page opens outside the app, without a token, so its address must not be guessable.
        const id = randomToken();
        // The page is stored before the notification goes out, and both use the same id, so the
        // link already leads somewhere when it arrives.
        reportsOf(db).set(id, reportPage(`Report: ${body.tab}`, question, reportTabs[body.tab](question, body)));
        const details = { title, description: `${body.from} to ${body.to}`, workspace_id: workspace.id };
        // The kind is pdf_ready or csv_ready, so another format would need a notification kind of
        // its own.
        notify(db, user, `${body.format}_ready`, { ...details, url: `${db.origin}/notifications/${id}` }, id);
      });
    },
  ),
];
