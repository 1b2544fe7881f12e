import { copyWithBanner } from '@/foundation/utils/clipboard';
import { AppStrings } from '@/i18n';

export const copyText = (text: string) => copyWithBanner(text, AppStrings.POST_DETAILS_TEXT_COPIED_TO_CLIPBOARD);
