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
  /** With something of the screen's own, which must not be left alone. */
  isBusy?: boolean;
}

/** What a row of a post's menu may have to wait for. Screens underneath hold this too, and stay quiet. */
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
