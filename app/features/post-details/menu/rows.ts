import type { IconName } from '@/foundation/icons';
import type { Post } from '@/foundation/records';
import { AppStrings, type TextKey } from '@/i18n';
import * as change from './changeFlows';
import * as composer from './composerFlows';
import type { Flow } from './flows';
import type { PostMenuKey } from './postMenu';

interface MenuRow {
  title: TextKey;
  icon: IconName;
  run: Flow;
  destructive?: boolean;
}

const pickDate: Flow = ({ dialogs }) => dialogs.pickDate();

/** Every row as it reads for this post. `listPostActions` says which of them it gets. */
export const rowsOf = ({ state, scheduled_at, post_link }: Post): Record<PostMenuKey, MenuRow> => ({
  use: { title: AppStrings.POST_ACTIONS_USE, icon: 'copy', run: composer.reuse },
  reuse: { title: AppStrings.POST_ACTIONS_REUSE, icon: 'copy', run: composer.reuse },
  reschedule: { title: AppStrings.POST_ACTIONS_RESCHEDULE, icon: 'calendarClock', run: pickDate },
  edit: { title: AppStrings.POST_ACTIONS_EDIT, icon: 'pencil', run: composer.edit },
  editLabel: { title: AppStrings.POST_ACTIONS_EDIT_LABEL, icon: 'tag', run: ({ dialogs }) => dialogs.editLabels() },
  delete: { title: AppStrings.POST_ACTIONS_DELETE, icon: 'trash', run: change.remove, destructive: true },
  postNow: { title: AppStrings.POST_ACTIONS_POST_NOW, icon: 'send', run: change.postNow },
  editDate: {
    title: scheduled_at ? AppStrings.POST_ACTIONS_EDIT_DATE : AppStrings.POST_ACTIONS_ADD_DATE,
    icon: 'calendar',
    run: pickDate,
  },
  draftToScheduled: {
    title: AppStrings.POST_ACTIONS_SCHEDULE_DRAFT,
    icon: 'calendarClock',
    run: change.draftToScheduled,
  },
  scheduledToDraft: { title: AppStrings.POST_ACTIONS_SWITCH_TO_DRAFT, icon: 'fileText', run: change.scheduledToDraft },
  editRecurringOptions: { title: AppStrings.POST_ACTIONS_SETTINGS, icon: 'settings', run: change.editRecurringOptions },
  editRecyclingOptions: { title: AppStrings.POST_ACTIONS_SETTINGS, icon: 'settings', run: change.editRecyclingOption },
  pauseRecyclingOptions: {
    title: state === 'recycling' ? AppStrings.POST_ACTIONS_PAUSE : AppStrings.POST_ACTIONS_RESUME,
    icon: state === 'recycling' ? 'pause' : 'refreshCw',
    run: change.pauseRecyclingOption,
  },
  resubmit: { title: AppStrings.POST_ACTIONS_RESUBMIT, icon: 'refreshCw', run: change.resubmit },
  share: { title: AppStrings.POST_ACTIONS_SHARE, icon: 'share2', run: composer.share },
  viewPost: {
    title:
      state === 'published' || post_link ? AppStrings.POST_ACTIONS_VIEW_POST : AppStrings.POST_ACTIONS_PREVIEW_POST,
    icon: 'eye',
    run: composer.viewPost,
  },
  markAsPosted: { title: AppStrings.POST_ACTIONS_MARK_AS_POSTED, icon: 'circleCheck', run: change.markAsPosted },
  markAsInappropriate: { title: AppStrings.POST_ACTIONS_BLOCK_USER, icon: 'ban', run: change.markAsInappropriate },
  reportContent: {
    title: AppStrings.POST_ACTIONS_REPORT_INAPPROPRIATE_CONTENT,
    icon: 'flag',
    run: ({ dialogs }) => dialogs.report(),
  },
});
