import type { Account, Network, PostComment } from '@/foundation/records';

import { pictureUrl } from '../pictures';
import type { Db, WorkspaceRow } from '../state/db';
import { hour, iso } from '../state/time';
import { cycle, randomFrom } from './random';
import { storiesOf } from './stories';
import { topicOf, type Told } from './topics';

export interface CommentRow extends PostComment {
  replies: CommentRow[];
}

const visitors = [
  'Ingrid Solberg',
  'Tomás Rivera',
  'Aiko Tanaka',
  'Felix Brandt',
  'Noor El-Amin',
  'Clara Fontaine',
  'Mateo Silva',
  'Hannah Weiss',
  'Noah Lindgren',
  'Sofia Marino',
  'Jan Mulder',
  'Emma O’Brien',
];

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
  /** Undefined if the workspace doesn't hold the post, such as a trending one. */
  post: Told | undefined;
  provider: Network;
  /** The workspace's account that has published the post. It may delete what visitors write there. */
  publisher: Account | undefined;
}

/** A question with two replies, an edited comment and one with a picture. */
export function seedComments(db: Db, { workspace, postId, post = {}, provider, publisher }: Place): CommentRow[] {
  const random = randomFrom(`comments ${postId}`);
  const first = random.below(visitors.length);
  const { questions, praise, shared, motifs } = topicOf(post);
  const fitting = storiesOf(workspace).filter(({ motif }) => motifs.some(name => name === motif));
  const photos = fitting.flatMap(story => story.photos);
  const hoursAgo = (hours: number) => iso(db.now() - hours * hour);

  const byVisitor = (index: number, hours: number, text: string, more?: Partial<CommentRow>) => {
    const number = (first + index) % visitors.length;
    const name = cycle(visitors, number);
    const account = { id: `visitor-${number}`, name, picture: pictureUrl(db, 'person', name), provider };
    return commentOn(db, postId, account, {
      text,
      created_at: hoursAgo(hours),
      can_delete: Boolean(publisher),
      ...more,
    });
  };

  const [question, text] = random.pick(questions);
  const replies = [
    publisher
      ? commentOn(db, postId, authorOf(publisher), { text, created_at: hoursAgo(5), can_delete: true })
      : byVisitor(3, 5, text),
    byVisitor(0, 4, 'Perfect, thank you!'),
  ];
  return [
    byVisitor(0, 6, question, { replies }),
    byVisitor(1, 3, random.pick(praise), { edited: true, can_delete: false }),
    byVisitor(2, 1, random.pick(shared), { media: photos.length > 0 ? random.pick(photos) : null }),
  ];
}
