import type { Db, PostRow } from '../state/db';
import { addNote } from '../state/posts';
import { hour, iso } from '../state/time';
import { photosOf } from './stories';
import { seededUser, type Who } from './users';
import { seededWorkspace } from './workspaces';

/** The demo workspace's newest draft ideas, which its team is discussing. */
export function seedDiscussedIdeas(db: Db) {
  const workspace = seededWorkspace(db, 'main');
  const mention = (who: Who) => `@mention[${seededUser(db, who).name}](${seededUser(db, who).id})`;

  function add(author: Who, content: Pick<PostRow, 'type' | 'text' | 'media'>, notes: [Who, string][]) {
    const fields = {
      state: 'draft_public' as const,
      author: seededUser(db, author),
      labels: [],
      notes: [],
      details: {},
    };
    const idea: PostRow = { id: db.nextId(), ...fields, ...content };
    workspace.posts.push(idea);
    notes.forEach(([who, text], index) =>
      addNote(db, idea, seededUser(db, who), { text, created_at: iso(db.now() - (notes.length - index) * 9 * hour) }),
    );
  }

  add(
    'admin',
    { type: 'status', text: 'Ask the guides! A live hour in which they answer all that beginners never dare to ask.' },
    [['editor', 'I can collect the questions in a story the week before.']],
  );
  add(
    'editor',
    {
      type: 'photo',
      text: 'Postcards from our guests 💌\nOne photo and one sentence from each tour, every Sunday. #northlight',
      media: photosOf(workspace, 'guests', 'hikers'),
    },
    [],
  );
  add(
    'demo',
    {
      type: 'photo',
      text: 'Chasing the northern lights. A five-part diary from Tromsø, with the camera settings of every shot.',
      media: photosOf(workspace, 'aurora'),
    },
    [
      ['admin', `Love it. ${mention('editor')} do we still have the pictures from February?`],
      ['editor', 'Yes, about forty. I will put the best ones into the library.'],
      ['demo', 'Perfect, then let us start with the first snow ❄️'],
    ],
  );
}
