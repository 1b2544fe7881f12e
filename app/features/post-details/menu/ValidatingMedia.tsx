import { useIsFocused } from '@react-navigation/native';
import { useAppSelector } from '@/core/hooks';
import { AppStrings, useTranslation } from '@/i18n';
import { PopUp, ProgressPopUp } from '@/kit';

/** Shows while the media of a post that is to be reused are checked. Screens underneath hold one too, and stay quiet. */
export function ValidatingMedia() {
  const { translate } = useTranslation();
  const isValidating = useAppSelector(state => Boolean(state.newPost.validateMediaLoading));
  const isFocused = useIsFocused();
  return (
    <PopUp isVisible={isValidating && isFocused} label={translate(AppStrings.POST_DETAILS_VALIDATING_MEDIA)}>
      <ProgressPopUp title={AppStrings.POST_DETAILS_VALIDATING_MEDIA} />
    </PopUp>
  );
}
