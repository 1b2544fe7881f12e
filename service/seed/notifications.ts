import type { PostState } from '@/foundation/records';

import type { Db } from '../state/db';
import { day, iso } from '../state/time';
import { seededUser } from './users';
import { seededWorkspace } from './workspaces';

/** With a state, it is about a post in that state. */
const kinds: [reason: string, title: string, description: string, state?: PostState][] = [
  [
    'post_failed',
    'A post could not be published',
    'The network refused the picture. Edit the post and try again.',
    'failed',
  ],
  ['post_pending_approval', 'A post waits for your approval', 'Priya Raman has scheduled a post.', 'scheduled_pending'],
  ['reauth', 'An account needs to be reauthorized', 'Its posts are held back until then.'],
  ['post_note', 'Jonas Becker left a note', 'Shall we use the sunset picture here? 🌅', 'scheduled'],
  ['product_update', 'New: best times to post', 'See when your followers are online, hour by hour.'],
  ['insights_ready', 'Your insights are ready', 'Last week’s figures are in.'],
  ['empty_queue', 'Your queue is empty', 'Nothing is scheduled for the coming days.'],
];

/** More than two pages for the demo user, from minutes to over a year old. */
export function seedNotifications(db: Db) {
  const user = seededUser(db, 'demo');
  const workspace = seededWorkspace(db, 'main');
  const rounds = Array.from({ length: 7 }, () => kinds).flat();

  user.notifications = rounds.map(([reason, title, description, state], index) => ({
    id: db.nextId(),
    reason,
    created_at: iso(db.now() - Math.round(((index + 1) ** 3 * day) / 250)),
    details: {
      title,
      description,
      workspace_id: workspace.id,
      post_id: state && workspace.posts.find(post => post.state === state)?.id,
      url: reason === 'product_update' ? `${db.origin}/blog` : undefined,
    },
  }));
  user.unread_notifications = 3;
}
