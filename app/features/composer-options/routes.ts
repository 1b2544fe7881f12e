import type { Bulk, Post, Recurring, Recycling, SelectedAccount } from '@/foundation/records';
import type { PostAction } from '@/foundation/tables/postActions';

/** In the app's root stack. */
export type ComposerOptionsRoutes = {
  AutoScheduleScreen: { createPost: (bulk: Bulk, action: PostAction) => void };
  AutoShareScreen: undefined;
  RecyclingScreen: {
    onScheduleRecycling: (choice: {
      accounts: (SelectedAccount & { labelsToSend: string[] })[];
      recycling: Recycling;
    }) => void;
    editMode?: boolean;
    /** The saved post that is edited. */
    recycling?: Post;
  };
  FollowUpCommentsScreen: undefined;
  RecurringScreen: { onScheduleRecurring: (recurring: Recurring) => void; editMode?: boolean; recurring?: Recurring };
};
