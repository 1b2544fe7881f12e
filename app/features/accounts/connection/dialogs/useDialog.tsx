import { Fragment, useState, type ReactNode } from 'react';
import type { Id } from '@/foundation/records';

export interface DialogProps {
  /** Where the account is, or is to come. */
  workspaceId: Id | undefined;
  /** Called when the dialog has faded out. */
  onClosed: () => void;
}

type Render = (props: DialogProps) => ReactNode;

/** The place of one connect dialog. It exists only while it is shown, so nothing that was typed outlives it. */
export function useDialog(workspaceId: Id | undefined) {
  const [{ count, render }, setOpening] = useState<{ count: number; render?: Render }>({ count: 0 });

  return {
    show: (next: Render) => setOpening(last => ({ count: last.count + 1, render: next })),
    // The key starts it afresh also while the last one still fades.
    element: <Fragment key={count}>{render?.({ workspaceId, onClosed: () => setOpening({ count }) })}</Fragment>,
  };
}
