import type { AccountType, PostState } from '@/foundation/records';

import type { Motif } from '../pictures';
import type { Db, PostRow, WorkspaceRow } from '../state/db';
import { linkOf } from '../state/posts';
import { showMedia } from '../state/show';
import { day, hour, iso } from '../state/time';
import { photosOf, storiesOf } from './stories';

/** The kinds of post that chance leaves out, and a reminder for each app that is opened in a way of its own. */
export function seedRarePosts(db: Db, workspace: WorkspaceRow) {
  const library = workspace.media.map(showMedia);
  const photos = (...motifs: Motif[]) => photosOf(workspace, ...motifs);
  const lake = storiesOf(workspace)
    .find(({ motif }) => motif === 'landscape')
    ?.photos.slice(0, 2);
  const video = (name: string) => library.filter(medium => medium.name === name);
  const inDays = (days: number) => iso(Math.floor(db.now() / hour) * hour + days * day);

  function add(state: PostState, type: AccountType, content: Partial<PostRow>) {
    const account = workspace.accounts.find(one => one.type === type);
    if (!account) return;
    const id = db.nextId();
    const isOut = state === 'published';
    workspace.posts.push({
      id,
      account_id: account.id,
      account_type: type,
      author: workspace.owner,
      state,
      type: content.media?.[0]?.type ?? 'status',
      details: {},
      scheduled_at: inDays(isOut ? -3 : 3),
      post_link: isOut ? linkOf(db, account, id) : undefined,
      labels: [],
      notes: [],
      ...content,
    });
  }

  const period = { start: inDays(4), end: inDays(18) };
  add('published', 'google', {
    text: 'Two weeks of reduced prices on all guided autumn tours.',
    media: photos('offer'),
    url: 'https://example.com/autumn',
    details: { type: 'offer', title: '15% off autumn tours', coupon: 'NORTH15', ...period },
  });
  add('published', 'google', {
    text: 'Pictures and stories from the far north, every evening in our store.',
    media: photos('aurora'),
    url: 'https://example.com/evenings',
    details: { type: 'event', title: 'Northern lights evenings', ...period },
  });
  add('scheduled', 'twitter', {
    text: 'Which hut would you walk another three hours for? #hiking',
    details: { type: 'post', community: { name: 'Hut to hut hiking' } },
  });
  const partner = { id: 'fjordline', name: 'Fjord Line', invitation: 'https://example.com/invitations/fjord-line' };
  add('published', 'fb_page', {
    text: 'By ferry to the trailhead, together with our friends on the water.',
    media: photos('ferry').map(photo => ({ ...photo, collaborator_tags: [partner] })),
  });
  add('published', 'tiktok', {
    text: 'The last ten metres to the summit ⛰️',
    media: video('summit.mp4'),
    details: { reminder: true },
    post_link: undefined,
  });

  const reminder = { reminder: true };
  const thread = (text: string) => ({ text, delay: { duration: 0, unit: 'Minute' }, language: 'en' });
  add('scheduled', 'ig_business', {
    text: 'Tonight’s view',
    media: photos('camp'),
    details: { ...reminder, type: 'story' },
  });
  add('scheduled', 'fb_profile', {
    text: 'Back from a week without signal.',
    media: photos('hut', 'coffee'),
    details: reminder,
  });
  add('scheduled', 'twitter', {
    text: 'Same lake, two mornings. Which one?',
    media: lake,
    details: reminder,
  });
  add('scheduled', 'youtube', {
    title: 'A day on the fjord',
    text: 'From the first ferry to the last light.',
    media: video('fjord.mp4'),
    details: { ...reminder, type: 'video' },
  });
  add('scheduled', 'threads', {
    text: 'Three things we never hike without 🧵',
    comments: [
      'A paper map. Batteries hate the cold.',
      'Dry socks, in a bag of their own.',
      'Twice the chocolate.',
    ].map(thread),
    details: reminder,
  });
}
