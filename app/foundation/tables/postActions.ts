/** How the composer submits a post. */
export const postActions = {
  publish: 'publish',
  schedule: 'schedule',
  draft: 'draft',
  draft_public: 'draft_public',
  draft_private: 'draft_private',
  cancel: 'cancel',
  postNow: 'postNow',
  autoSchedule: 'auto_schedule',
  recurring: 'recurring',
  recycling: 'recycling',
} as const;

export type PostAction = (typeof postActions)[keyof typeof postActions];

/** What the menu of a saved post can do. */
export const editPostActions = {
  reuse: 'reuse',
  reschedule: 'reschedule',
  edit: 'edit',
  editLabel: 'editLabel',
  delete: 'delete',
  postNow: 'postNow',
  editDate: 'editDate',
  draftToScheduled: 'draftToScheduled',
  scheduledToDraft: 'scheduledToDraft',
  editRecurringOptions: 'editRecurringOptions',
  editRecyclingOption: 'editRecyclingOption',
  pauseRecyclingOption: 'pauseRecyclingOption',
  resubmit: 'resubmit',
  share: 'share',
  viewPost: 'viewPost',
  markAsPosted: 'markAsPosted',
  switchDraftState: 'switchDraftState',
  markAsInappropriate: 'markAsInappropriate',
  reportContent: 'reportContent',
} as const;
