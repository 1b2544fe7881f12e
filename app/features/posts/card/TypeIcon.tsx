import { Icon, type IconName } from '@/foundation/icons';

const typeIcon: Partial<Record<string, IconName>> = {
  status: 'type',
  link: 'link',
  carousel: 'galleryHorizontal',
  photo: 'image',
  gif: 'imagePlay',
  video: 'video',
  reel: 'clapperboard',
};

/** Draws nothing for a kind of post that has no icon. */
export function TypeIcon({ type, size }: { type: string; size: number }) {
  const name = typeIcon[type];
  return name ? <Icon name={name} size={size} color="textMuted" strokeWidth={1.6} /> : null;
}
