import type { Service } from '../../service';
import { seededWorkspace, type Where } from '../../service/seed/workspaces';

/** As a push message names it. A screen that is opened with an unknown id closes again. */
export const somePostId = ({ db }: Service, where: Where = 'main') =>
  String(seededWorkspace(db, where).posts.find(({ state }) => state === 'draft_public')?.id);
