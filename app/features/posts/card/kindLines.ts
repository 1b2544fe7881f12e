import type { IconName } from '@/foundation/icons';
import type { Post } from '@/foundation/records';
import { AppStrings, type TextKey } from '@/i18n';

/** What a card says about the kind of its post, where the picture doesn't. */
export function kindLines({ type, details, media }: Post) {
  const lines: { text: TextKey; icon?: IconName }[] = [];
  const hasSeveral = (media?.length ?? 0) > 1;

  if (details?.type === 'document') {
    lines.push({ text: AppStrings.POST_DETAILS_PDF_DOCUMENT, icon: hasSeveral ? 'images' : undefined });
  } else if (type === 'photo' && hasSeveral) {
    lines.push({ text: AppStrings.POST_DETAILS_MULTIPLE_PHOTOS, icon: 'images' });
  }
  if (details?.text_format_preset_id) lines.push({ text: AppStrings.POST_DETAILS_BACKGROUND, icon: 'images' });
  if (type === 'poll') lines.push({ text: AppStrings.POST_DETAILS_POLL, icon: 'chartBar' });
  if (type === 'carousel') lines.push({ text: AppStrings.POST_DETAILS_CAROUSEL, icon: 'galleryHorizontal' });
  if (details?.type === 'story') lines.push({ text: AppStrings.POST_DETAILS_STORY, icon: 'circleFadingPlus' });
  return lines;
}
