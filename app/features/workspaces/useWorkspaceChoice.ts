import { useRef, useState } from 'react';
import type { Id } from '@/foundation/records';

/** One choice at a time: if two crossed, the service and the app might end up in different workspaces. */
export function useWorkspaceChoice(enter: (workspaceId: Id) => Promise<void>) {
  const [pendingId, setPendingId] = useState<Id>();
  const isRunning = useRef(false);

  async function choose(workspaceId: Id) {
    if (isRunning.current) return;
    isRunning.current = true;
    setPendingId(workspaceId);
    await enter(workspaceId);
    isRunning.current = false;
    setPendingId(undefined);
  }

  return { pendingId, choose };
}
