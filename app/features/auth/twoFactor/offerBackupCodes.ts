import { alert } from '@/foundation/dialogs';
import { copyWithBanner } from '@/foundation/utils/clipboard';
import { AppStrings, translate } from '@/i18n';

/** For a user who has left the screen that shows the codes. They come only once, so nothing but "Done" closes them. */
export async function offerBackupCodes(codes: readonly string[]) {
  const ask = () =>
    alert(
      translate(AppStrings.SETTINGS_2FA_ENABLED),
      `${translate(AppStrings.SETTINGS_SAVE_OR_COPY_CODES)}\n\n${codes.join('\n')}`,
      // None of them is a "cancel" button, which the phone's back button would press.
      [{ text: translate(AppStrings.PLACEHOLDERS_DONE) }, { text: translate(AppStrings.PLACEHOLDERS_COPY) }],
    );
  while ((await ask()) === 1) await copyWithBanner(codes.join(' '), AppStrings.SETTINGS_CODES_COPIED);
}
