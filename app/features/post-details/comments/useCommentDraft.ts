import { useEffect, useId, useState } from 'react';
import { tusService, type UploadOwner } from '@/core/tusService';
import type { VersionMedia } from '@/foundation/records';
import { usePressLock } from '@/kit';
import type { CommentContent } from '../actions';

/** The comment that is being written. `onSend` tells whether it went out. */
export function useCommentDraft(onSend: (content: CommentContent) => Promise<boolean>) {
  const owner: UploadOwner = `comment ${useId()}`;
  const [text, setText] = useState('');
  const [media, setMedia] = useState<VersionMedia>();
  const isUploading = media !== undefined && media.id === undefined;

  useEffect(() => () => tusService.abortUploadsOf(owner), [owner]);

  const removeMedia = () => {
    tusService.abortUploadsOf(owner);
    setMedia(undefined);
  };

  // It is emptied at once. What the service refuses comes back, in front of what was typed since.
  const { press: send, isLocked: isSending } = usePressLock(async () => {
    setText('');
    removeMedia();
    if (await onSend({ text, media: media?.id === undefined ? null : media })) return;
    setText(since => [text, since].filter(Boolean).join(' '));
    setMedia(media);
  });

  return {
    owner,
    text,
    setText,
    append: (more: string) => setText(now => now + more),
    media,
    setMedia,
    removeMedia,
    canSend: !isUploading && (text !== '' || media !== undefined),
    isSending,
    send,
  };
}
