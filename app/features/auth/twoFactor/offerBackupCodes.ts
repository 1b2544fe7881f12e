import { alert } from '@/foundation/dialogs';
import { copyWithBanner } from '@/foundation/utils/clipboard';
import { AppStrings, translate } from '@/i18n';

/** For whoever has left the screen that would show them. They come only once, so nothing but "Done" takes them away. */
export async function offerBackupCodes(codes: readonly string[]) {
  const ask = () =>
    alert(
      translate(AppStrings.SETTINGS_2FA_ENABLED),
      `${translate(AppStrings.SETTINGS_SAVE_OR_COPY_CODES)}\n\n${codes.join('\n')}`,
      [
        { text: translate(AppStrings.PLACEHOLDERS_DONE), style: 'cancel' },
        { text: translate(AppStrings.PLACEHOLDERS_COPY) },
      ],
    );
  while ((await ask()) === 1) await copyWithBanner(codes.join(' '), AppStrings.SETTINGS_CODES_COPIED);
}
