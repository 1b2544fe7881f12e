import { useIsFocused } from '@react-navigation/native';
import { useAppSelector } from '@/core/hooks';
import { AppStrings, useTranslation, type TextKey } from '@/i18n';
import { PopUp, ProgressPopUp, useIsSlow } from '@/kit';

function Wait({ isRunning, title }: { isRunning: boolean | undefined; title: TextKey }) {
  const { translate } = useTranslation();
  const isFocused = useIsFocused();
  return (
    <PopUp isVisible={useIsSlow(Boolean(isRunning) && isFocused)} label={translate(title)}>
      <ProgressPopUp title={title} />
    </PopUp>
  );
}

interface Props {
  /** The screen itself is busy with something that the user must not leave halfway. */
  isBusy?: boolean;
}

/** What a menu row may have to wait for. Screens underneath contain this too, but only the focused one shows it. */
export function PostWaits({ isBusy }: Props) {
  const isLoading = useAppSelector(state => state.posts.postLoading);
  const isValidating = useAppSelector(state => state.newPost.validateMediaLoading);
  return (
    <>
      <Wait isRunning={isLoading || isBusy} title={AppStrings.APP_LOADING} />
      <Wait isRunning={isValidating} title={AppStrings.POST_DETAILS_VALIDATING_MEDIA} />
    </>
  );
}
