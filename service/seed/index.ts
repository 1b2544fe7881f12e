import type { Db } from '../state/db';
import { newlyConnectedAccounts, seedAccounts } from './accounts';
import { seedDiscussedIdeas } from './ideas';
import { seedLibrary, seedMedia } from './media';
import { seedPostOptions } from './postOptions';
import { seedPosts } from './posts';
import { seedNotifications } from './notifications';
import { seedRarePosts } from './rarePosts';
import { seedUsers } from './users';
import { seededWorkspace, seedWorkspaces, workspaceNames } from './workspaces';

/** Runs before every test, so it has to stay quick. What only one area needs is made at first use (`stateOf`). */
export function seed(db: Db): Db {
  db.release = {
    latest: { ios: '1.0.0', android: '1.0.0', title: 'A fresh start', updates: ['Plan posts for all your accounts'] },
    minimum: { ios: '1.0.0', android: '1.0.0' },
  };
  seedUsers(db);
  seedWorkspaces(db);
  for (const workspace of db.workspaces.filter(({ accounts }) => accounts.length > 0)) {
    seedMedia(db, workspace);
    seedPosts(db, workspace, workspace.name === workspaceNames.main ? 'busy' : 'quiet');
    seedLibrary(db, workspace);
  }
  seedRarePosts(db, seededWorkspace(db, 'main'));
  seedDiscussedIdeas(db);
  seedNotifications(db);
  seedPostOptions(db, seededWorkspace(db, 'main'));
  seedAccounts(db, seededWorkspace(db, 'main'), newlyConnectedAccounts);
  return db;
}
