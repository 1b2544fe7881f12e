import type { NotificationRecord, PostState } from '@/foundation/records';

import type { Db, PostRow, WorkspaceRow } from '../state/db';
import { mentionDetails } from '../state/mentions';
import { accountOf, addNote, obstacleOf } from '../state/posts';
import { day, iso } from '../state/time';
import { seededUser } from './users';
import { seededWorkspace } from './workspaces';

type Entry = [reason: string, title: string, description: string, more?: Partial<NotificationRecord['details']>];

const productNews = [
  ['New: best times to post', 'See when your followers are online, hour by hour.'],
  ['Draft ideas have notes now', 'Talk an idea over with your team before it becomes a post.'],
  ['Bluesky is here', 'Connect an account and plan its posts with all the others.'],
  ['A new image editor', 'Crop, draw and add stickers without leaving your post.'],
  ['Follow-up comments', 'Put your links and hashtags into the first comment.'],
  ['Keep an eye on competitors', 'Compare their growth and their best posts with yours.'],
  ['Dark mode', 'Easier on the eyes when you plan late at night.'],
] as const;

/** The workspace's last post in a state: one that was seeded on purpose, with a date near today. */
function lastPost(workspace: WorkspaceRow, state: PostState, fits: (post: PostRow) => unknown = () => true) {
  const post = workspace.posts.findLast(other => other.state === state && fits(other));
  if (!post) throw new Error(`The seed has no ${state} post to tell about`);
  return post;
}

/** One for every place to which a notification can lead, the newest first. */
function recentEntries(db: Db): Entry[] {
  const main = seededWorkspace(db, 'main');
  const cafe = seededWorkspace(db, 'asAdmin');
  const demo = seededUser(db, 'demo');
  const to = (post: PostRow) => accountOf(main, post)?.name;
  const about = ({ id, media }: PostRow) => ({ post_id: id, workspace_id: main.id, thumbnail: media?.[0]?.thumbnail });
  const told = (reason: string, title: string, post: PostRow, text: (post: PostRow) => string): Entry => [
    reason,
    title,
    text(post),
    about(post),
  ];
  const mentioned = (workspace: WorkspaceRow, post: PostRow, text: string): Entry => {
    const note = addNote(db, post, seededUser(db, 'admin'), {
      text: `@mention[${demo.name}](${demo.id}) ${text}`,
      created_at: iso(db.now() - day / 8),
    });
    const { title, description, ...more } = mentionDetails(workspace, post, seededUser(db, 'admin'), note);
    return ['post_note', title, description, more];
  };
  const reminder = lastPost(main, 'published', post => post.details.reminder && !post.post_link);
  const pending = lastPost(main, 'scheduled_pending');
  const expired = main.accounts.find(account => !account.locked && obstacleOf(account));

  return [
    told(
      'post_failed',
      'A post could not be published',
      lastPost(main, 'failed'),
      post => `${to(post)}: ${post.error}`,
    ),
    [
      'post_pending_approval',
      'A post waits for your approval',
      `${pending.author.name} has scheduled a post for ${to(pending)}.`,
      about(pending),
    ],
    mentioned(
      main,
      lastPost(main, 'scheduled', post => post.type === 'photo' && !post.details.reminder),
      'is this the right picture for the weekend? 🤔',
    ),
    mentioned(cafe, lastPost(cafe, 'approved'), 'is this ready for the café’s page?'),
    told('post_reminder', 'Time to post', reminder, post => `Your post for ${to(post)} is due. Share it by hand.`),
    ['reauth', 'An account needs to be reauthorized', `The posts of ${expired?.name} are held back until then.`],
    [
      'insights_ready',
      'Your competitors’ figures are in',
      'See how last week went for them.',
      { from_competitor: true },
    ],
    told(
      'post_approved',
      'Post approved',
      lastPost(main, 'scheduled_approved'),
      post => `The post of ${post.author.name} for ${to(post)} will go out as planned.`,
    ),
    told(
      'post_declined',
      'Post declined',
      lastPost(main, 'scheduled_declined'),
      post => `The post of ${post.author.name} for ${to(post)} needs changes.`,
    ),
    ['rss_feed_failed', 'A feed could not be read', 'We will try again in an hour.'],
    ['new_member', 'A new member has joined', `${seededUser(db, 'client').name} is now a client in ${main.name}.`],
    told(
      'recycle_pending_approval',
      'A recycled post waits for your approval',
      lastPost(main, 'recycling_pending'),
      post => `${post.author.name} wants to repeat it on ${to(post)}.`,
    ),
    [
      'post_note',
      'Priya Raman left a note',
      'This one repeats last week’s post. I will delete it.',
      { post_id: db.nextId(), workspace_id: main.id },
    ],
    [
      'posts_sync_ready',
      'Your posts are in sync',
      `What ${main.accounts[0]?.name} has published elsewhere is in your calendar now.`,
    ],
    ['commission_approved', 'You have earned a commission', 'Somebody who joined through your link has chosen a plan.'],
    told(
      'recycle_failed',
      'A recycled post has failed',
      lastPost(main, 'recycling_failed'),
      post => `${to(post)}: ${post.error}`,
    ),
    ['post_failed', 'Several posts could not be published', 'A network was out of reach for an hour.'],
    ['empty_queue', 'Your queue is empty', 'Nothing is scheduled for the coming days.'],
    ['pdf_failed', 'A report could not be made', 'Please ask for it again.'],
    ['payout', 'Your payout is on its way', 'It should reach you within three working days.'],
  ];
}

/** More than two pages for the demo user, from minutes to over a year old. */
export function seedNotifications(db: Db) {
  const user = seededUser(db, 'demo');
  const routine = productNews.flatMap(([title, description]): Entry[] => [
    ['product_update', title, description, { url: `${db.origin}/product-updates` }],
    ['insights_ready', 'Your insights are ready', 'Last week’s figures are in.'],
    ['posts_sync_ready', 'Your posts are in sync', 'What you have published elsewhere is in your calendar now.'],
    ['commission_pending', 'Somebody has joined through your link', 'Your commission is due when their trial ends.'],
  ]);
  const entries = recentEntries(db);
  entries.splice(5, 0, ...routine.splice(0, 1));

  user.notifications = [...entries, ...routine].map(([reason, title, description, more], index) => ({
    id: db.nextId(),
    reason,
    created_at: iso(db.now() - Math.round(((index + 1) ** 3 * day) / 250)),
    details: { title, description, ...more },
  }));
  user.unread_notifications = 3;
}
