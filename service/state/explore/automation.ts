// What a feed makes of a new article.
import type { Account, ContentFields, PostLink, RssFeed } from '@/foundation/records';

import type { Db, MemberRow, PostRow, WorkspaceRow } from '../db';
import { scheduleOf, slotsBetween } from '../postingSchedule';
import { millisecondsOf } from '../postOptions';
import { publish, schedule } from '../posts';
import { day, iso } from '../time';
import { articleCardsOf } from './articles';
import type { StoredArticle } from './feeds';

interface Call {
  db: Db;
  workspace: WorkspaceRow;
  member: MemberRow;
}

/** An article without a picture goes out as a link, whatever the feed says. */
function contentOf(db: Db, feed: RssFeed, link: PostLink): ContentFields {
  const caption = [feed.title_as_caption && link.title, feed.description_as_caption && link.description];
  const text = caption.filter(Boolean).join('\n\n');
  const path = feed.post_as_photo ? link.images?.[0] : undefined;
  return path
    ? { type: 'photo', text, details: {}, media: [{ id: db.nextId(), type: 'photo', path, thumbnail: path }] }
    : { type: 'link', text, details: {}, link };
}

function nextFreeSlot(
  { db, workspace, member }: Call,
  account: Account,
  { type }: ContentFields,
  label: string | undefined,
) {
  const taken = new Set(workspace.posts.filter(post => post.account_id === account.id).map(post => post.scheduled_at));
  const span = { start: db.now(), end: db.now() + 180 * day };
  return slotsBetween(scheduleOf(workspace, account), member.user.settings.timezone, span).find(
    slot =>
      ['any', type].includes(slot.type) && (!label || slot.label?.name === label) && !taken.has(iso(slot.instant)),
  )?.instant;
}

export function automate(call: Call, feed: RssFeed, article: StoredArticle) {
  const { db, workspace, member } = call;
  const link = articleCardsOf(db).get(article.url);
  if (feed.action === 'none' || !link) return;

  feed.accounts.forEach(({ id, label }, position) => {
    const account = workspace.accounts.find(candidate => candidate.id === id);
    if (!account) return;
    const content = contentOf(db, feed, link);
    const delay = position * millisecondsOf(feed.delay);
    const time = feed.action === 'post_now' ? db.now() + delay : nextFreeSlot(call, account, content, label);
    if (time === undefined) return;

    const post: PostRow = {
      ...content,
      id: db.nextId(),
      author: member.user,
      state: 'scheduled',
      account_id: account.id,
      account_type: account.type,
      scheduled_at: iso(time),
      labels: [],
      notes: [],
    };
    if (feed.action === 'post_now' && delay === 0) publish(db, account, post);
    else schedule(account, member, post);
    workspace.posts.push(post);
    article.used = true;
  });
}
