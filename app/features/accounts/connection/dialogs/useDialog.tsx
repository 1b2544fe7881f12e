import { Fragment, useState, type ReactNode } from 'react';
import type { Id } from '@/foundation/records';

export interface DialogProps {
  /** The workspace that has the account, or will get it. */
  workspaceId: Id | undefined;
  /** Called when the dialog has faded out. */
  onClosed: () => void;
}

type Render = (props: DialogProps) => ReactNode;

interface Opening {
  count: number;
  render?: Render;
  workspaceId?: Id;
}

/** The place of one connect dialog. It exists only while it is shown, so nothing that was typed outlives it. */
export function useDialog(workspaceId: Id | undefined) {
  const [{ count, render, ...opened }, setOpening] = useState<Opening>({ count: 0 });

  return {
    show: (next: Render) => setOpening(last => ({ count: last.count + 1, render: next, workspaceId })),
    // The key gives each dialog a fresh state, even while the last one is still fading out.
    element: (
      <Fragment key={count}>
        {render?.({ workspaceId: opened.workspaceId, onClosed: () => setOpening({ count }) })}
      </Fragment>
    ),
  };
}
