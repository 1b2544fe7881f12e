import { useEffect, useEffectEvent, useId } from 'react';
import { tusService, type UploadOwner } from '@/core/tusService';
import type { Id, VersionMedia } from '@/foundation/records';
import { isUploading } from '@/foundation/rules/mediaItems';
import type { CommentContent } from '../actions';
import { useSending } from '../conversation/EditorBar';
import { useUnsent } from '../conversation/useUnsent';

/** The comment that is being written under `subject`. `onSend` tells whether it went out. */
export function useCommentDraft(subject: readonly Id[], onSend: (content: CommentContent) => Promise<boolean>) {
  const owner: UploadOwner = `comment ${useId()}`;
  const [text, setText] = useUnsent(['text', ...subject], '');
  const [media, setMedia] = useUnsent<VersionMedia | undefined>(['media', ...subject], undefined);
  const arrived = media && !isUploading(media) ? media : undefined;

  const removeMedia = () => {
    tusService.abortUploadsOf(owner);
    setMedia(undefined);
  };

  const leave = useEffectEvent(() => {
    tusService.abortUploadsOf(owner);
    setMedia(now => (now && isUploading(now) ? undefined : now));
  });
  useEffect(() => () => leave(), []);

  // The editor is emptied at once. A comment that the service refuses comes back, in front of what was typed since.
  const sending = useSending(async () => {
    setText('');
    removeMedia();
    if (await onSend({ text, media: arrived ?? null })) return true;
    setText(since => [text, since].filter(Boolean).join(' '));
    setMedia(media);
    return false;
  });

  return {
    owner,
    text,
    setText,
    append: (more: string) => setText(now => now + more),
    media,
    setMedia,
    removeMedia,
    canSend: media ? arrived !== undefined : text !== '',
    ...sending,
  };
}
