import type { AccountGroup, HomeWidget, Id } from '@/foundation/records';

import { is } from '../http/is';
import { route } from '../http/route';
import { toDoIn } from '../seed/toDos';
import { storeFile } from '../state/files';
import { accountsOf, postsOf, workspacesOf } from '../state/rights';
import { showWorkspace } from '../state/show';
import { addDays, dateIn, spanOf } from '../state/time';
import { addWorkspace } from '../state/users';

export const workspaceRoutes = [
  route.user('GET /api/v1/workspaces', {}, ({ db, user }) => workspacesOf(db, user).map(showWorkspace)),

  route.user(
    'POST /api/v1/workspaces',
    { body: { name: is.upTo(60), industry: is.filled, picture: is.picture } },
    ({ db, user, body }) => {
      const picture = body.picture ? storeFile(db, body.picture) : undefined;
      const workspace = addWorkspace(db, { ...body, picture, owner: user });
      user.workspace = workspace.id;
      return showWorkspace(workspace);
    },
  ),

  route.workspace('GET /api/v1/groups', {}, ({ workspace, member }): AccountGroup[] => {
    const reached = new Set<Id>(accountsOf(workspace, member).map(({ id }) => id));
    return workspace.groups
      .map(group => ({ ...group, accounts: group.accounts.filter(id => reached.has(id)) }))
      .filter(({ accounts }) => accounts.length > 0);
  }),

  route.workspace('GET /api/v1/workspaces/home_widgets', {}, ({ db, user, workspace, member }) => {
    const { timezone, language } = user.settings;
    const times = postsOf(workspace, member).map(post => Date.parse(post.scheduled_at ?? ''));
    const hasPostIn = (days: number) => {
      const date = addDays(dateIn(timezone, db.now()), days);
      const { start, end } = spanOf(date, date, timezone);
      return times.some(time => time >= start && time < end);
    };
    // `enabled` means done: such an item ignores taps.
    const widgets: HomeWidget[] = [
      {
        id: 'schedule_post_today',
        ...toDoIn(language, 'today'),
        color: '#4CB782',
        enabled: hasPostIn(0),
        caption: '',
      },
      {
        id: 'schedule_post_tomorrow',
        ...toDoIn(language, 'tomorrow'),
        color: '#4AA8E8',
        enabled: hasPostIn(1),
        caption: '',
      },
      {
        id: 'share_affiliate_link',
        ...toDoIn(language, 'affiliate'),
        color: '#F5B942',
        enabled: false,
        caption: `I plan all my posts with Kavori. Try it: https://example.com/invite/${user.id}`,
      },
      {
        id: 'join_ambassador_program',
        ...toDoIn(language, 'ambassador'),
        color: '#8E7CF0',
        enabled: false,
        caption: '',
      },
    ];
    return { widgets };
  }),
];
