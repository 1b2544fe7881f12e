import type { Network } from '@/foundation/records';

import { signaturesOf, watermarksOf } from '../state/accountOffers';
import type { Db, WorkspaceRow } from '../state/db';
import { addDays, dateIn, instantAt, iso } from '../state/time';
import { photosOf } from './stories';

/** The defaults of some accounts, and one scheduled post that uses every option. */
export function seedPostOptions(db: Db, workspace: WorkspaceRow) {
  const accountOn = (network: Network) => workspace.accounts.find(({ provider }) => provider === network)!;
  const [page, board] = [accountOn('facebook'), accountOn('pinterest')];
  page.signature = signaturesOf(page)[0]!.id;
  page.watermark = { id: watermarksOf(page)[0]!.id };
  page.album_id = page.albums?.[0]?.id;
  accountOn('google').add_to_google_photos = 'true';
  for (const post of workspace.posts) if (post.account_id === board.id) post.album_id = board.default_board;

  const { timezone } = workspace.owner.settings;
  workspace.posts.push({
    id: db.nextId(),
    account_id: page.id,
    account_type: page.type,
    author: workspace.owner,
    state: 'scheduled',
    scheduled_at: iso(instantAt(addDays(dateIn(timezone, db.now()), 2), '08:15', timezone)),
    type: 'photo',
    text: 'Three days only: 15 % off every hut tour in Jotunheimen.',
    media: photosOf(workspace, 'hut'),
    details: {},
    labels: [],
    notes: [],
    signature: page.signature,
    watermark: page.watermark,
    album_id: page.albums?.[1]?.id,
    location: page.location,
    share: {
      account_ids: [accountOn('twitter').id, accountOn('linkedin').id],
      after: { duration: 2, unit: 'Hour' },
      delay: { duration: 15, unit: 'Minute' },
      text: 'Our huts are on offer this week.',
    },
    delete: { delay: { duration: 3, unit: 'Day' }, hide: true },
    comments: [
      { text: 'Book with the code NORTH15.', media: [], delay: { duration: 0, unit: 'Minute' }, language: 'en' },
      {
        text: 'This is the view from the last hut.',
        media: photosOf(workspace, 'landscape')[0],
        delay: { duration: 1, unit: 'Hour' },
        language: 'en',
      },
    ],
  });
}
