import type { Account, Network, PostComment } from '@/foundation/records';

import { pictureUrl } from '../pictures';
import type { Db, WorkspaceRow } from '../state/db';
import { showMedia } from '../state/show';
import { hour, iso } from '../state/time';
import { cycle, randomFrom } from './random';

export interface CommentRow extends PostComment {
  replies: CommentRow[];
}

const visitors = ['Ingrid Solberg', 'Tomás Rivera', 'Aiko Tanaka', 'Felix Brandt', 'Noor El-Amin', 'Clara Fontaine'];
const questions = [
  'Is this doable with two kids in October?',
  'How many days would you plan for it?',
  'Do you ship the map abroad?',
];
const praise = ['We were there last summer and still talk about it 😍', 'That light! Saved for next year. #bucketlist'];

export const authorOf = ({ id, name, picture, provider }: Account) => ({ id, name, picture: picture ?? '', provider });

export function commentOn(
  db: Db,
  postId: string,
  account: PostComment['account'],
  content: Pick<CommentRow, 'text'> & Partial<CommentRow>,
): CommentRow {
  const id = db.nextId();
  const url = `${db.origin}/network/${account.provider}/${encodeURIComponent(postId)}#comment-${id}`;
  return { id, account, url, uri: `comment:${id}`, created_at: iso(db.now()), replies: [], ...content };
}

interface Place {
  workspace: WorkspaceRow;
  postId: string;
  provider: Network;
  /** The workspace's account that has published the post. It may delete what visitors write there. */
  publisher: Account | undefined;
}

/** A question with two replies, an edited comment and one with a picture. */
export function seedComments(db: Db, { workspace, postId, provider, publisher }: Place): CommentRow[] {
  const random = randomFrom(postId);
  const first = random.below(visitors.length);
  const photos = workspace.media.filter(({ type }) => type === 'photo');
  const hoursAgo = (hours: number) => iso(db.now() - hours * hour);

  const byVisitor = (index: number, hours: number, text: string, more?: Partial<CommentRow>) => {
    const name = cycle(visitors, first + index);
    const account = { id: `visitor-${first + index}`, name, picture: pictureUrl(db, 'person', name), provider };
    return commentOn(db, postId, account, {
      text,
      created_at: hoursAgo(hours),
      can_delete: Boolean(publisher),
      ...more,
    });
  };

  const answer = { text: 'All the details are at https://example.com/journal', created_at: hoursAgo(5) };
  const replies = [
    publisher
      ? commentOn(db, postId, authorOf(publisher), { ...answer, can_delete: true })
      : byVisitor(3, 5, answer.text),
    byVisitor(0, 4, 'Perfect, thank you!'),
  ];
  return [
    byVisitor(0, 6, random.pick(questions), { replies }),
    byVisitor(1, 3, random.pick(praise), { edited: true, can_delete: false }),
    byVisitor(2, 1, 'Same spot, last winter:', { media: photos.length > 0 ? showMedia(random.pick(photos)) : null }),
  ];
}
