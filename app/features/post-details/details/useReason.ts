import { useEffect } from 'react';
import type { Id } from '@/foundation/records';
import { useUnsent } from '../conversation/useUnsent';
import { noteWithReason } from './rules';

/**
 * The unsent reason for declining a post. It outlasts the dialog in which it is written, so that it is still there after
 * a refusal. Once the post can't be declined any more, the dialog is out of reach: the reason then moves into the unsent
 * note, from where the user can still send it.
 */
export function useReason(postId: Id, mayDecline: boolean) {
  const [reason, setReason] = useUnsent(['reason', postId], '');
  const [, setNote] = useUnsent(['note', postId], '');

  useEffect(() => {
    if (mayDecline || reason === '') return;
    setNote(note => noteWithReason(note, reason));
    setReason('');
  }, [mayDecline, reason, setNote, setReason]);

  return [reason, setReason] as const;
}
