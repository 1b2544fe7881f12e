import type { AppDispatch } from '@/core/hooks';
import type { Account, Post } from '@/foundation/records';

/** What a row of the menu works with. */
export interface FlowContext {
  post: Post;
  /** The workspace's. */
  accounts: readonly Account[];
  dispatch: AppDispatch;
  /** After a wait the user may be elsewhere. */
  isFocused: () => boolean;
  /** Closes the screen that holds the menu, unless the user has left it. */
  goBack: () => void;
  dialogs: Record<'pickDate' | 'editLabels' | 'publish' | 'report', () => unknown>;
}

/** Runs when the sheet has closed, and shows its own failure. */
export type Flow = (context: FlowContext) => unknown;
