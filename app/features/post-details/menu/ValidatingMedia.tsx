import { useAppSelector } from '@/core/hooks';
import { AppStrings, useTranslation } from '@/i18n';
import { PopUp, ProgressPopUp } from '@/kit';

/** Shows while the media of a post that is to be reused are checked. */
export function ValidatingMedia() {
  const { translate } = useTranslation();
  const isValidating = useAppSelector(state => Boolean(state.newPost.validateMediaLoading));
  return (
    <PopUp isVisible={isValidating} label={translate(AppStrings.POST_DETAILS_VALIDATING_MEDIA)}>
      <ProgressPopUp title={AppStrings.POST_DETAILS_VALIDATING_MEDIA} />
    </PopUp>
  );
}
